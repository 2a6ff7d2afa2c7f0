namespace ZoneServerLib;

/// <summary>Takes a skill out of the queue and wakes the trigger that put it there.</summary>
public sealed class RemoveSkillTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int skillId = ReadInt(param, "in remove skill tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner?.SkillEngine is { } engine && FirstThisFps()) engine.RemoveSkill(skillId);
    }
}
