namespace ZoneServerLib;

/// <summary>Queues a skill; the trigger rests until it has been cast.</summary>
public sealed class SkillReadyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int skillId = Parse.Int(param);

    public override void Handle() => Owner?.SkillEngine?.AddSkill(skillId, trigger);
}
