/*
 * Sets the owner's radius to a fixed number; a parameter that is no integer makes it 0.
 */
namespace ZoneServerLib;

public sealed class ChangeModelRadiusTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int radius = ReadInt(param, "in change model radius tri hdl: invalid param {0}");

    public override void Handle() => Owner?.SetRadius(radius);
}
