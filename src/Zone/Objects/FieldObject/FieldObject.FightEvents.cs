/*
 * Turns deaths and fight starts into trigger messages on this object's own dispatcher, so a death
 * is judged friend or foe from the side of the one who hears of it.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>Tells this object that somebody in the dungeon died.</summary>
    public void DispatchFieldObjectDeadMessage(FieldObject? dead)
    {
        DispatchMessage(TriggerMessageType.FieldObjectDead, dead);
        // A null dead has no side, so only the general message and the two counts go out.
        if (dead != null)
            DispatchMessage(IsEnemy(dead) ? TriggerMessageType.EnemyDead : TriggerMessageType.AllyDead, dead);
        DispatchAliveCountMessage();
    }

    public void DispatchAliveCountMessage()
    {
        DispatchMessage(TriggerMessageType.CheckAllyAliveCount, null);
        DispatchMessage(TriggerMessageType.CheckEnemyAliveCount, null);
    }

    public void DispatchHeroStartFightMsg(int heroId) => DispatchNumber(TriggerMessageType.HeroFightStart, heroId);
}
