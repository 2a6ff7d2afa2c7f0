/*
 * Gives a buff to the object carried under GetDeadlyHurt, with the owner as the one who gives it.
 */
namespace ZoneServerLib;

public sealed class GetDeadlyHurtAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param);

    public override void Handle()
    {
        if (GetParam<FieldObject>(TriggerParamKey.GetDeadlyHurt) is { } survivor && Owner != null && FirstThisFps())
            GiveBuff(survivor, buffId, Owner);
    }
}
