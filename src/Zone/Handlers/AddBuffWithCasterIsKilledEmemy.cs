namespace ZoneServerLib;

/// <summary>The owner gets a buff in the name of whom it killed.</summary>
public sealed class AddBuffWithCasterIsKilledEmemy(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param);

    public override void Handle()
    {
        if (FirstThisFps() && GetParam<KillEnemyTriMsg>(TriggerParamKey.KillEnemy) is { } kill)
            GiveBuff(Owner, buffId, CurMap?.GetFieldObject(kill.DeadInstanceId));
    }
}
