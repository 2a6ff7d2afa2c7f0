/*
 * Makes the handlers that change how long or how strongly buffs work, one class for each handler
 * type. Each call makes a new handler, which gets the trigger, the type and the raw parameter
 * unchanged. A type from another group gives null.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// The classes take the same three arguments and several names differ by one word, so a wrong
    /// pairing still compiles; compare both sides of an arm when adding one.
    /// </summary>
    static BaseTriHdl? CreateBuffStrength(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.EnhanceCastedBuffTime => new EnhanceCastedBuffTimeTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceCastedBuffDamage => new EnhanceCastedBuffDamageTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceCastedBuffCure => new EnhanceCastedBuffCureTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceDebuffBuffTime => new EnhanceDebuffBuffTimeTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceBuffBuffTime => new EnhanceBuffTimeTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceTypeBuffTime => new EnhanceTypeBuffTimeTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceTargetDebuffBuffTime => new EnhanceTargetDebuffBuffTimeTriHdl(trigger, type, param),
        TriggerHandlerType.ExtendDebuffTime => new ExtendDebuffTimeTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceCastedBuffParamC => new EnhanceCastedBuffParamCTriHdl(trigger, type, param),
        TriggerHandlerType.EnhanceCastedControlBuffTime => new EnhanceCastedControlBuffTimeTriHdl(trigger, type, param),
        _ => null,
    };
}
