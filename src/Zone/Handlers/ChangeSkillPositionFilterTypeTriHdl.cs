/*
 * Looks up one skill of the owner and writes the filter type into its model, which outlives the
 * skill's use here.
 */
namespace ZoneServerLib;

/// <summary>Changes the skill for everybody, and for later battles, too.</summary>
public sealed class ChangeSkillPositionFilterTypeTriHdl : MarkingTriHdl
{
    readonly int skillId;
    readonly SkillPositionFilterType skillPositionFilterType;

    public ChangeSkillPositionFilterTypeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        skillId = fields.Int();
        // The cast does not check that the number is a member of the enum.
        skillPositionFilterType = (SkillPositionFilterType)fields.Int();
    }

    protected override bool Act()
    {
        Owner?.SkillManager?.GetSkill(skillId)?.SkillModel.SetSkillPositionFilterType(skillPositionFilterType);
        // A missing owner or skill changes nothing but still returns true.
        return true;
    }
}
