namespace ZoneServerLib;

/// <summary>Counts how often it is asked, whatever the event.</summary>
public sealed class UseSkillManyTimesTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int needTime = Parse.Int(param);
    int usedTime;

    public override bool Check() => ++usedTime >= needTime;

    public override void Reset()
    {
        base.Reset();
        usedTime = 0;
    }
}
