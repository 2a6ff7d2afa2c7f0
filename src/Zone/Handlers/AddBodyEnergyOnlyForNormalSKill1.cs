/*
 * Calls the inherited Give with false and debug logging, if FirstThisFps allows it.
 */
namespace ZoneServerLib;

public sealed class AddBodyEnergyOnlyForNormalSKill1(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BodyEnergyTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (FirstThisFps()) Give(false, Log.Debug);
    }
}
