namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    static BaseTriHdl? CreateBuff(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        _ => null,
    };
}
