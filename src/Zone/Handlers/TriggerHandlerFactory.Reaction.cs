namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    static BaseTriHdl? CreateReaction(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        _ => null,
    };
}
