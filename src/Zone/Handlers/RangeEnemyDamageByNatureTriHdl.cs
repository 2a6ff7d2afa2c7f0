/*
 * Hurts each enemy around the owner by one amount, which the constructor works out from
 * "range:nature:growth:ratio" and Handle only deals out.
 */
namespace ZoneServerLib;

/// <summary>By a share of what an attribute of the owner was when the trigger came.</summary>
public sealed class RangeEnemyDamageByNatureTriHdl : BaseTriHdl
{
    readonly float range;
    readonly int damage;

    public RangeEnemyDamageByNatureTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 4);
        range = fields.Float();
        var nature = (NatureType)fields.Int();
        var (growth, baseRatio) = (fields.Float(), fields.Float());
        // The attribute is read once, here, so later changes to it do not count. A grown ratio of
        // 2500 and an attribute of 810 give 202.5, cut to 202.
        if (fields.Finish("init RangeEnemyDamageByNatureTriHdl tri hdl failed, invalid handler param {0}") && Owner != null)
            damage = (int)(Grow(growth, baseRatio) * Ratio.Unit * Owner.GetNatureValue(nature));
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        foreach (var enemy in EnemiesInRange(owner, owner.Position, range))
            enemy.DoSpecDamage(owner, DamageType.Skill, damage, null);
    }
}
