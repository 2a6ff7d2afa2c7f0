namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    static BaseTriHdl? CreateSkill(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        _ => null,
    };
}
