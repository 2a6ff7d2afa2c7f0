namespace ZoneServerLib;

/// <summary>Makes the kind of handler that a row names. Each group of kinds has a list of its own.</summary>
public static partial class TriggerHandlerFactory
{
    public static BaseTriHdl CreateTriggerHandler(BaseTrigger trigger, TriggerHandlerType handlerType, string handlerParam)
    {
        var created = CreateFlow(trigger, handlerType, handlerParam)
            ?? CreateSkill(trigger, handlerType, handlerParam)
            ?? CreateBuff(trigger, handlerType, handlerParam)
            ?? CreateBuffStrength(trigger, handlerType, handlerParam)
            ?? CreateDamage(trigger, handlerType, handlerParam)
            ?? CreateGift(trigger, handlerType, handlerParam)
            ?? CreateReaction(trigger, handlerType, handlerParam);
        if (created != null) return created;
        Log.Warn("create trigger handler {0} failed: not supported yet", handlerType);
        return new BaseTriHdl(trigger, handlerType, handlerParam);
    }
}
