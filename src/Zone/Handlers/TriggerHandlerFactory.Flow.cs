namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    static BaseTriHdl? CreateFlow(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        _ => null,
    };
}
