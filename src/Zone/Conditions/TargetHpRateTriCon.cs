namespace ZoneServerLib;

/// <summary>Base of the kinds that test the hit points of whom the owner damaged, and then watch that fighter.</summary>
/// <remarks>
/// The owner hears the fail event in the step after each test that held, and in every step in which the fighter is dead
/// or out of the range: triggers on that event take back what was given for it.
/// </remarks>
public abstract class TargetHpRateTriCon(
    BaseTrigger trigger, TriggerCondition type, string param, TriggerMessageType failMessage)
    : BaseTriCon(trigger, type, param)
{
    FieldObject? target;
    bool isCheck;

    protected abstract bool InRange(FieldObject fighter);

    public override bool IsTimed => true;

    public override bool Check()
    {
        if (trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)?.FieldObject is not { } damaged)
            return false;
        target = damaged;
        return isCheck = InRange(damaged);
    }

    public override void Update(float dt)
    {
        if (target == null || !isCheck && !target.IsDead && InRange(target)) return;
        owner?.DispatchMessage(failMessage, target);
        isCheck = false;
    }
}
