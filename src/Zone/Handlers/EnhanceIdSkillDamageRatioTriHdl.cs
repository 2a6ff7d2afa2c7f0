/*
 * Registers a damage ratio for one skill id with the owner's skill manager.
 */
namespace ZoneServerLib;

/// <summary>One skill of the owner deals more damage, each time anew.</summary>
public sealed class EnhanceIdSkillDamageRatioTriHdl : BaseTriHdl
{
    readonly int skillId;
    readonly int ratio;

    public EnhanceIdSkillDamageRatioTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillId = fields.Int();
        ratio = fields.Int();
    }

    public override void Handle()
    {
        // The owner must have the skill at this moment; calls made before it had the skill leave
        // nothing behind.
        if (Owner?.SkillManager is { } skills && skills.GetSkill(skillId) != null)
            skills.AddSkillEnhanceDamageRatio(skillId, ratio);
    }
}
