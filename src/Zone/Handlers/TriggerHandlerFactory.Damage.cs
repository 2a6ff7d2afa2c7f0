namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    static BaseTriHdl? CreateDamage(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        _ => null,
    };
}
