namespace ZoneServerLib;

/// <summary>In seconds here; the alarm of the dungeon sends the same record in milliseconds.</summary>
public sealed class NotifyBattleEndTimeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (CurMap is DungeonMap dungeon && FirstThisFps())
            dungeon.BroadCast(new MSG_ZGC_BATTLE_END_TIME { Time = (int)dungeon.StopTime });
    }
}
