namespace ZoneServerLib;

/// <summary>Some seconds have passed since the conditions were last met; it then fires the trigger itself.</summary>
/// <remarks>When the trigger refuses, the time stays up and later events find it so.</remarks>
public sealed class TimeTriCon(BaseTrigger trigger, TriggerCondition type, string seconds)
    : BaseTriCon(trigger, type, seconds)
{
    readonly float triggerTime = Parse.Float(seconds);
    float elapsedTime;

    public override bool IsTimed => true;

    public override bool Check() => elapsedTime >= triggerTime;

    public override void Update(float dt)
    {
        if (ready) return;
        elapsedTime += dt;
        if (elapsedTime < triggerTime) return;
        ready = true;
        trigger.TryHandle();
    }

    public override void Reset()
    {
        base.Reset();
        elapsedTime = 0;
    }
}
