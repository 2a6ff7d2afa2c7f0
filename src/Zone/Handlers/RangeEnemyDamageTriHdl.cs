/*
 * Hurts each enemy around the owner's current position by a fixed amount; the parameter is
 * "range:growth:damage".
 */
namespace ZoneServerLib;

public sealed class RangeEnemyDamageTriHdl : BaseTriHdl
{
    readonly float range;
    readonly int damage;

    public RangeEnemyDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        range = fields.Float();
        var (growth, baseDamage) = (fields.Float(), fields.Float());
        // Grown once for the life of the handler and cut to a whole number; if a field is missing
        // or no number, it stays 0.
        if (fields.Finish("init range enemy add damage tri hdl failed, invalid handler param {0}"))
            damage = (int)Grow(growth, baseDamage);
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        foreach (var enemy in EnemiesInRange(owner, owner.Position, range))
            enemy.DoSpecDamage(owner, DamageType.Skill, damage, null);
    }
}
