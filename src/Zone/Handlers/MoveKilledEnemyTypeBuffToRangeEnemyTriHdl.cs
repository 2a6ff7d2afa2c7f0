/*
 * Gives the enemies around a dead object the buffs of one type that it bore, each still in the
 * name of its own caster.
 */
namespace ZoneServerLib;

/// <summary>The buffs of a type that the dead bore pass on to the owner's enemies around.</summary>
public sealed class MoveKilledEnemyTypeBuffToRangeEnemyTriHdl : BaseTriHdl
{
    readonly float range;
    readonly int buffType;

    public MoveKilledEnemyTypeBuffToRangeEnemyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        range = fields.Float();
        buffType = fields.Int();
        fields.Finish("init MoveTypeBuffToRangeEnemyTriHdl tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        if (GetParam<FieldObject>(TriggerParamKey.FieldObjectDead) is not { } dead || Owner is not { } owner
            || !FirstThisFps())
            return;
        // Without a buff manager the list is empty, and the loops give out nothing.
        var buffs = dead.BuffManager?.GetBuffsByType((BuffType)buffType) ?? [];
        // The range is measured from the dead, but whose enemies count is decided by the owner.
        foreach (var enemy in EnemiesInRange(owner, dead.Position, range))
            foreach (var buff in buffs)
                GiveBuff(enemy, buff.Id, buff.Caster);
    }
}
