namespace ZoneServerLib;

/// <summary>The dungeon is lost, unless its result is out or a success is on its way.</summary>
public sealed class DungeonFailedTriHdl : BaseTriHdl
{
    public DungeonFailedTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        if (DungeonMap == null) Log.Warn("trigger handler type {0} in init failed: cur map is not dungeon", type);
    }

    public override void Handle()
    {
        if (DungeonMap is not { State: DungeonState.Started, IsDecided: false } dungeon) return;
        dungeon.SetSpeedUp(false);
        dungeon.Stop(DungeonResult.Failed);
    }
}
