namespace ZoneServerLib;

/// <summary>One test of a trigger.</summary>
/// <remarks>
/// Parse the parameter once, in the constructor. Rates come in ten-thousandths: test them with <see cref="Ratio"/>.
/// <see cref="Check"/> runs only while the conditions before it did not decide, so a kind that counts in it may miss events.
/// What the listener noted stays until the conditions have passed, so a kind also answers for an earlier event.
/// A missing entry, owner or map makes a condition false, never an error.
/// </remarks>
public class BaseTriCon(BaseTrigger trigger, TriggerCondition conditionType, string conditionParam)
{
    protected readonly BaseTrigger trigger = trigger;
    protected readonly TriggerCondition conditionType = conditionType;
    protected readonly string conditionParam = conditionParam;

    /// <summary>For kinds that remember something until the conditions pass.</summary>
    protected bool ready;

    /// <summary>None for a trigger of a map.</summary>
    protected FieldObject? owner => trigger.Owner;
    protected FieldMap? CurMap => trigger.CurMap;

    protected DoDamageTriMsg? Damage => trigger.DamageDone;

    protected SkillModel? CriticalSkill => trigger.GetParam<CriticalTriMsg>(TriggerParamKey.Critical) is { } hit
        ? SkillLibrary.GetSkillModel(hit.Model.Id) : null;

    /// <summary>None when no skill killed, but damage over time and the like.</summary>
    protected SkillModel? KillingSkill => trigger.GetParam<KillEnemyTriMsg>(TriggerParamKey.KillEnemy)
        is { SkillId: not 0 } kill
        ? SkillLibrary.GetSkillModel(kill.SkillId) : null;

    public virtual bool Check() => false;

    /// <summary>Whether <see cref="Update"/> runs. Few kinds need it.</summary>
    public virtual bool IsTimed => false;

    /// <summary>Every step, while the trigger is not stopped.</summary>
    public virtual void Update(float dt) { }

    /// <summary>After the conditions have passed.</summary>
    public virtual void Reset() => ready = false;
}
