/*
 * Asks for the map at each call, and does nothing outside a dungeon.
 */
namespace ZoneServerLib;

public sealed class BattleStageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    public override void Handle() => (CurMap as DungeonMap)?.AddBattleStage();
}
