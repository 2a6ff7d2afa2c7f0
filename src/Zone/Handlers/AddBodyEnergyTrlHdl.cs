/*
 * Calls the inherited Give with true on every firing, logging as an alert.
 */
namespace ZoneServerLib;

public sealed class AddBodyEnergyTrlHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BodyEnergyTriHdl(trigger, type, param)
{
    public override void Handle() => Give(true, Log.Alert);
}
