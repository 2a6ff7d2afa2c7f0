/*
 * Spreads the news of a death, clears what was tied to the dead fighter and finishes off the
 * monsters that are left when a dungeon ends.
 */
namespace ZoneServerLib;

public partial class DungeonMap
{
    /// <summary>Tells the dungeon's own triggers first, then every fighter.</summary>
    public void DispatchFieldObjectDeadMsg(FieldObject dead)
    {
        messageDispatcher.Dispatch(TriggerMessageType.Dead, dead);
        ForEachFighter(fighter => fighter.DispatchFieldObjectDeadMessage(dead));
    }

    public void OnFieldObjectDead(FieldObject? dead)
    {
        if (dead == null) return;
        // A dead hero's triggers on the players are found by its instance id.
        if (dead.IsHero)
            foreach (var player in PcList.Values)
                player.TriggerMng?.RemoveTriggersFromOther(dead.InstanceId);
        // Its next fight starts from the beginning.
        if (dead.IsPlayer || dead.IsRobot) RemovePlayerStartedFighting(dead.Uid);
    }

    public bool CheckPlayerStartedFighting(int uid) => StartedPlayerList.Contains(uid);

    public void RecordPlayerStartedFighting(int uid) => StartedPlayerList.Add(uid);

    public void RemovePlayerStartedFighting(int uid) => StartedPlayerList.Remove(uid);

    public void SetAliveMonsterDeadAndGiveRewardOnDungeonEnd()
    {
        // The loss is the full maximum, so it covers whatever is left: at 30 of 100 the monster
        // still takes 100.
        foreach (var monster in MonsterList.Values)
            if (!monster.IsDead) monster.UpdateHp(DamageType.Time, -monster.GetMaxHp(), null);
    }
}
