/*
 * Takes a noted death as the signal to do skill damage, in the owner's name, to the living enemies
 * in a circle.
 */
namespace ZoneServerLib;

/// <summary>Hurts the enemies around the owner, wherever somebody died.</summary>
public sealed class DeadFieldObjectRangeEnemyDoDamageTriHdl : MarkingTriHdl
{
    readonly float range;
    /// <summary>
    /// Growth 1.5 at level growth 3 plus damage 20 makes 24.5, truncated to 24 for each enemy.
    /// </summary>
    readonly float growth;
    readonly int damage;

    public DeadFieldObjectRangeEnemyDoDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        range = fields.Float();
        growth = fields.Float();
        damage = fields.Int();
        fields.Finish("init RangeEnemyDoDamageTriHdl tri hdl failed, invalid handler param {0}");
    }

    protected override bool Act()
    {
        // The dead fighter is only a condition; nothing is read from it.
        if (GetParam<FieldObject>(TriggerParamKey.FieldObjectDead) == null || Owner is not { } owner) return false;
        foreach (var enemy in EnemiesInRange(owner, owner.Position, range))
            enemy.DoSpecDamage(owner, DamageType.Skill, (int)Grow(growth, damage), null);
        return true;
    }
}
