namespace ZoneServerLib;

/// <summary>Fires the trigger when the dungeon has no more than so many seconds left.</summary>
public sealed class BattleEndTriCon(BaseTrigger trigger, TriggerCondition type, string secondsLeft)
    : BaseTriCon(trigger, type, secondsLeft)
{
    readonly float triggerTime = Parse.Float(secondsLeft);

    public override bool IsTimed => true;

    public override bool Check() => true;

    public override void Update(float dt)
    {
        if (ready || CurMap is not DungeonMap { State: DungeonState.Started } dungeon || dungeon.StopTime > triggerTime)
            return;
        ready = true;
        trigger.TryHandle();
    }
}
