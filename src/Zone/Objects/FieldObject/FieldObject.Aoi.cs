/*
 * Tells the players of a container, a whole map or one region, that this object has come or gone.
 * AddToAoi and RemoveFromAoi choose the way by the map's AoiType: with All the map itself is the
 * container and the notify methods run at once, otherwise the object is handed to the region kept
 * in curRegion. EnterEntry and LeaveEntry build a single record, and ShareEntry puts it into the
 * players' broadcast lists.
 */
namespace ZoneServerLib;

// Who comes into view of whom. In a map without common view an object only joins the region it stands in, and stays there.
public partial class FieldObject
{
    public void AddToAoi()
    {
        if (currentMap == null) return;
        if (currentMap.AoiType == AOIType.All)
        {
            NotifyContainerFieldObjectIn(currentMap, true);
            return;
        }
        var position = Position;
        // Without a region for this position curRegion becomes null, and RemoveFromAoi then has
        // nothing to do.
        curRegion = currentMap.RegionMgr.GetRegion(position);
        curRegion?.AddFieldObject(this, position);
    }

    public void RemoveFromAoi()
    {
        // Call this while currentMap is still set: without a map the test fails and only curRegion
        // is left to tell anybody.
        if (currentMap is { AoiType: AOIType.All }) NotifyCoutainerFieldObjectOut(currentMap);
        else
            curRegion?.RemoveFieldObject(this);
    }

    public void NotifyContainerFieldObjectIn(IFieldObjectContainer container, bool isBorn)
    {
        // The two steps do not depend on each other: an observer gets no entry and so stays
        // unannounced, yet its own enter lists are still written.
        if (EnterEntry(container, isBorn) is { } entry) ShareEntry(container, entry);
        (this as PlayerChar)?.WriteEnterLists(container, withSelf: false);
    }

    public void NotifyCoutainerFieldObjectOut(IFieldObjectContainer container)
    {
        if (LeaveEntry(container) is { } entry) ShareEntry(container, entry);
        (this as PlayerChar)?.WriteRemovals(container);
    }

    /// <summary>What a player who comes back into the dungeon must know of this object.</summary>
    public DUNGEON_FIELDOBJECT GetDungeonFieldObjectMsg()
    {
        // The shield values are filled in before the buff manager is looked at, so they are sent
        // even for an object without one.
        var msg = new DUNGEON_FIELDOBJECT
        {
            InstanceId = instanceId,
            ShieldMaxHp = GetNatureValue(NatureType.PRO_SHIELD_MAX_HP),
            ShieldHp = GetNatureValue(NatureType.PRO_SHIELD_HP),
            RealBodyInfo = new(),
        };
        if (buffManager == null) return msg;
        // The flag alone is not enough, because the times come from the buff; if either is
        // missing, RealBodyInfo stays empty.
        if (InRealBody && buffManager.GetBuffByType(BuffType.DisableRealBody) is { } buff)
        {
            msg.RealBodyInfo.DuringTime = buff.LeftTime;
            // With a KeepTime of 10 and a C of 4 this sends 6.
            msg.RealBodyInfo.OriginShapeTime = buff.KeepTime - buff.C;
            msg.RealBodyInfo.InstanceId = instanceId;
        }
        msg.BuffList.Add(buffManager.GetBuffIds());
        return msg;
    }

    /// <returns>None for whoever announces nothing, or when nobody would read it.</returns>
    MSG_GC_BROADCAST_INFO? EnterEntry(IFieldObjectContainer container, bool isBorn)
    {
        if (container.GetPlayers().Count == 0) return null;
        switch (this)
        {
            case Hero hero:
                var heroInfo = new MSG_ZGC_HERO_SIMPLE_INFO();
                hero.GetSimpleInfo(heroInfo);
                return new() { HeroSimpleInfo = heroInfo };
            case Monster monster:
                var monsterInfo = new MSG_ZGC_MONSTER_SIMPLE_INFO();
                monster.GetSimpleInfo(monsterInfo);
                // Set after GetSimpleInfo, so that the caller's flag is what counts. Heroes and
                // players ignore isBorn.
                monsterInfo.Borning = isBorn;
                return new() { MonsterInfo = monsterInfo };
            case PlayerChar { IsObserver: false } player:
                var playerInfo = new MSG_GC_CHAR_SIMPLE_INFO();
                player.GetSimpleInfo(playerInfo);
                return new() { CharSimpleInfo = playerInfo };
            default:
                return null;
        }
    }

    /// <summary>
    /// A monster's id travels with isDead, so a reader can tell dying from merely leaving; heroes
    /// and players send the bare id.
    /// </summary>
    MSG_GC_BROADCAST_INFO? LeaveEntry(IFieldObjectContainer container)
    {
        if (container.GetPlayers().Count == 0) return null;
        return this switch
        {
            Hero => new() { HeroLeave = new() { InstanceIdList = { instanceId } } },
            Monster => new() { MonsterLeave = new() { InstanceIdList = { { instanceId, isDead } } } },
            PlayerChar { IsObserver: false } => new() { CharLeave = new() { InstanceIdList = { instanceId } } },
            _ => null,
        };
    }

    void ShareEntry(IFieldObjectContainer container, MSG_GC_BROADCAST_INFO entry)
    {
        // The same entry goes into each list, so it must not be changed afterwards. This object
        // itself is skipped by its id.
        foreach (var player in container.GetPlayers().Values)
            if (player.InstanceId != instanceId && player.NeedSyncAoiInfo()) player.BroadcastList.List.Add(entry);
    }
}
