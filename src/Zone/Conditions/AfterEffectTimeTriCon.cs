namespace ZoneServerLib;

/// <summary>Holds at the first question, and later when so many seconds have passed since the conditions were met.</summary>
public sealed class AfterEffectTimeTriCon(BaseTrigger trigger, TriggerCondition type, string seconds)
    : BaseTriCon(trigger, type, seconds)
{
    readonly float triggerTime = Parse.Float(seconds);
    float elapsedTime;
    bool firstEffect = true;

    public override bool IsTimed => true;

    public override bool Check()
    {
        var first = firstEffect;
        firstEffect = false;
        return first || ready;
    }

    public override void Update(float dt)
    {
        if (ready) return;
        elapsedTime += dt;
        ready = elapsedTime >= triggerTime;
    }

    public override void Reset()
    {
        base.Reset();
        elapsedTime = 0;
    }
}
