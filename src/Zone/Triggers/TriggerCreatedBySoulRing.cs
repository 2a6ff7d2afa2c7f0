/*
 * Builds a trigger whose single growth number serves as level and as growth in the fixed
 * parameters, and as level in the chance. CalcParam isn't overridden, so integer parameters keep
 * their table values.
 */
namespace ZoneServerLib;

/// <summary>A trigger that a soul ring brings; its chance grows with the ring.</summary>
public class TriggerCreatedBySoulRing : BaseTrigger
{
    readonly int skillGrowth;

    public TriggerCreatedBySoulRing(FieldObject owner, int triggerId, int skillGrowth) : base(owner, owner)
    {
        this.skillGrowth = skillGrowth;
        var model = TriggerCreatedBySoulRingLibrary.GetModel(triggerId);
        // Without a row, Init only logs and leaves the trigger empty.
        if (model != null)
        {
            RecordFixedParam(TriggerParamKey.CreatedBySkillLevel, skillGrowth);
            RecordFixedParam(TriggerParamKey.CreatedBySkillLevelGrowth, skillGrowth);
        }
        Init(model, "create trigger created by soul ring {0} failed: no such trigger", triggerId);
    }

    public override bool ProbabilityHappened() => ProbabilityHappened(skillGrowth);
}
