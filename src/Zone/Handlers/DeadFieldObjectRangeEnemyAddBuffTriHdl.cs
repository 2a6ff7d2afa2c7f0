/*
 * Gives a buff to the living enemies in a circle around the place of a noted death.
 */
namespace ZoneServerLib;

public sealed class DeadFieldObjectRangeEnemyAddBuffTriHdl : MarkingTriHdl
{
    readonly float range;
    readonly int buffId;

    public DeadFieldObjectRangeEnemyAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        range = fields.Float();
        buffId = fields.Int();
        fields.Finish("init KillEnemyRangeEnemyAddBuffTriHdl tri hdl failed, invalid handler param {0}");
    }

    protected override bool Act()
    {
        // Both are needed: the dead fighter for the center, the owner to tell who is an enemy and
        // to cast the buff.
        if (GetParam<FieldObject>(TriggerParamKey.FieldObjectDead) is not { } dead || Owner is not { } owner)
            return false;
        foreach (var enemy in EnemiesInRange(owner, dead.Position, range))
            GiveBuff(enemy, buffId, owner);
        // A circle without enemies returns true, too.
        return true;
    }
}
