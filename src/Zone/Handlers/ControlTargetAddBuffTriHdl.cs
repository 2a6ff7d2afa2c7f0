/*
 * Gives a buff to whoever holds the noted control buff. Without an owner GiveBuff does nothing,
 * yet the result is true.
 */
namespace ZoneServerLib;

public sealed class ControlTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param, "init ControlTargetAddBuffTriHdl failed, invalid handler param {0}");

    protected override bool Act()
    {
        if (GetParam<BaseBuff>(TriggerParamKey.CastControlledBuff) is not { } control) return false;
        GiveBuff(control.Owner, buffId, Owner);
        return true;
    }
}
