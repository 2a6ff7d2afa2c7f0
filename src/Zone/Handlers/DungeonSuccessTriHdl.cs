namespace ZoneServerLib;

/// <summary>The dungeon is won, after a delay in seconds. The dungeon takes the timer with it when it goes.</summary>
public sealed class DungeonSuccessTriHdl : BaseTriHdl
{
    /// <summary>Milliseconds.</summary>
    readonly int delayTime = 3000;

    public DungeonSuccessTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        if (DungeonMap != null && Parse.TryFloat(param, out var seconds)) delayTime = (int)(seconds * 1000);
    }

    public override void Handle()
    {
        if (DungeonMap is not { State: DungeonState.Started, IsDecided: false } dungeon) return;
        dungeon.SetSpeedUp(false);
        dungeon.SuccessTimer = TimerManager.Instance.NewOnceTimer(
            (long)LocalTimestamp.GetUnixTimeStamp(LocalClock.Now) + delayTime, DoHandler);
    }

    /// <summary>Another result may have gone out in the meantime.</summary>
    public void DoHandler(object? param)
    {
        if (DungeonMap is { Reported: false } dungeon) dungeon.Stop(DungeonResult.Success);
    }
}
