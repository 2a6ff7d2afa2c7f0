/*
 * Builds a trigger from its skill row and scales it by the skill's level. The level goes into the
 * chance and into both integer forms of CalcParam through TriggerCreatedBySkillCalculator, while
 * the float forms stay as in BaseTrigger.
 */
namespace ZoneServerLib;

/// <summary>A trigger that a skill put on a fighter; it grows with the skill's level.</summary>
public class TriggerCreatedBySkill : BaseTrigger
{
    public int SkillLevel { get; }

    public TriggerCreatedBySkill(FieldObject owner, int triggerId, int skillLevel, FieldObject? caster) : base(owner, caster)
    {
        // Must come before Init, as the CalcParam overrides use it and may be asked while
        // conditions and handlers are being built.
        SkillLevel = skillLevel;
        RecordFixedParam(TriggerParamKey.CreatedBySkillLevel, skillLevel);
        RecordFixedParam(TriggerParamKey.CreatedBySkillLevelGrowth, SkillLibrary.GetSkillGrowth(skillLevel));
        Init(TriggerCreatedBySkillLibrary.GetModel(triggerId),
            "create trigger created by skill {0} failed: no such trigger", triggerId);
    }

    public override bool ProbabilityHappened() => ProbabilityHappened(SkillLevel);

    public override int CalcParam(TriggerHandlerType handlerType, int param) =>
        TriggerCreatedBySkillCalculator.CalcParam(Model?.Name, handlerType, SkillLevel, param);

    public override int CalcParam(TriggerCondition condition, int param) =>
        TriggerCreatedBySkillCalculator.CalcParam(Model?.Name, condition, SkillLevel, param);
}
