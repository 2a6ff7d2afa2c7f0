/*
 * Swaps one of the owner's triggers for a soul ring trigger with the same skill level as this one.
 */
namespace ZoneServerLib;

public sealed class OwnerReplaceTriggerCreateBySoulRingTriHdl : BaseTriHdl
{
    readonly int replaceId;
    readonly int newId;

    public OwnerReplaceTriggerCreateBySoulRingTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        replaceId = fields.Int();
        newId = fields.Int();
    }

    public override void Handle()
    {
        // The level is read before RemoveTrigger, so a missing level costs the owner nothing. No
        // new trigger comes unless the old one was removed.
        if (FirstThisFps() && Owner is { } owner
            && trigger.TryGetFixedParam(TriggerParamKey.CreatedBySkillLevel, out var value) && Boxed.TryInt(value, out var level)
            && owner.RemoveTrigger(replaceId))
            owner.AddTrigger(new TriggerCreatedBySoulRing(owner, newId, level));
    }
}
