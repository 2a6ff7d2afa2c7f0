/*
 * Announces a field object's arrival and departure to the players who share its container. On a
 * map whose AOI type is All, one broadcast entry is built and queued for the other players there,
 * and a player coming or going also has its own lists written from the container. On other maps
 * the object is only filed in, or taken out of, the region under its position, with no message
 * from here.
 */
namespace ZoneServerLib;

/// <summary>Who comes into view of whom.</summary>
/// <remarks>In a map without common view an object only joins the region it stands in, and stays there.</remarks>
public static class Visibility
{
    extension(FieldObject self)
    {
        public void AddToAoi()
        {
            if (self.CurrentMap == null) return;
            if (self.CurrentMap.AoiType == AOIType.All)
            {
                self.NotifyContainerFieldObjectIn(self.CurrentMap, true);
                return;
            }
            var position = self.Position;
            // GetRegion gives null for a position outside the grid, hence the conditional call
            // that follows.
            self.SetCurRegion(self.CurrentMap.RegionMgr.GetRegion(position));
            self.CurRegion?.AddFieldObject(self, position);
        }

        public void RemoveFromAoi()
        {
            // This choice has to match the one made in AddToAoi, so the map and its AoiType must
            // still be the same when the object leaves. Without a map the pattern fails and the
            // region branch runs.
            if (self.CurrentMap is { AoiType: AOIType.All }) self.NotifyCoutainerFieldObjectOut(self.CurrentMap);
            else
                self.CurRegion?.RemoveFieldObject(self);
        }

        public void NotifyContainerFieldObjectIn(IFieldObjectContainer container, bool isBorn)
        {
            // An observer yields no entry, so others are not told of it, yet it still receives its
            // own lists below.
            if (self.EnterEntry(container, isBorn) is { } entry) self.ShareEntry(container, entry);
            (self as PlayerChar)?.WriteEnterLists(container, withSelf: false);
        }

        public void NotifyCoutainerFieldObjectOut(IFieldObjectContainer container)
        {
            if (self.LeaveEntry(container) is { } entry) self.ShareEntry(container, entry);
            (self as PlayerChar)?.WriteRemovals(container);
        }

        /// <summary>What a player who comes back into the dungeon must know of this object.</summary>
        public DUNGEON_FIELDOBJECT GetDungeonFieldObjectMsg()
        {
            var msg = new DUNGEON_FIELDOBJECT
            {
                InstanceId = self.InstanceId,
                ShieldMaxHp = self.GetNatureValue(NatureType.PRO_SHIELD_MAX_HP),
                ShieldHp = self.GetNatureValue(NatureType.PRO_SHIELD_HP),
                RealBodyInfo = new(),
            };
            // Without a buff manager the message still carries the shield values and an empty real
            // body record.
            if (self.BuffManager == null) return msg;
            if (self.InRealBody && self.BuffManager.GetBuffByType(BuffType.DisableRealBody) is { } buff)
            {
                msg.RealBodyInfo.DuringTime = buff.LeftTime;
                msg.RealBodyInfo.OriginShapeTime = buff.KeepTime - buff.C;
                msg.RealBodyInfo.InstanceId = self.InstanceId;
            }
            msg.BuffList.Add(self.BuffManager.GetBuffIds());
            return msg;
        }

        /// <returns>None for whoever announces nothing, or when nobody would read it.</returns>
        MSG_GC_BROADCAST_INFO? EnterEntry(IFieldObjectContainer container, bool isBorn)
        {
            if (container.GetPlayers().Count == 0) return null;
            switch (self)
            {
                case Hero hero:
                    var heroInfo = new MSG_ZGC_HERO_SIMPLE_INFO();
                    hero.GetSimpleInfo(heroInfo);
                    return new() { HeroSimpleInfo = heroInfo };
                case Monster monster:
                    var monsterInfo = new MSG_ZGC_MONSTER_SIMPLE_INFO();
                    monster.GetSimpleInfo(monsterInfo);
                    // Only monsters pass isBorn on; heroes and players are announced the same way
                    // whatever its value.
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

        MSG_GC_BROADCAST_INFO? LeaveEntry(IFieldObjectContainer container)
        {
            if (container.GetPlayers().Count == 0) return null;
            // A monster's entry maps its instance id to IsDead as it reads now, so a death must be
            // marked before the monster is taken out of view.
            return self switch
            {
                Hero => new() { HeroLeave = new() { InstanceIdList = { self.InstanceId } } },
                Monster => new() { MonsterLeave = new() { InstanceIdList = { { self.InstanceId, self.IsDead } } } },
                PlayerChar { IsObserver: false } => new() { CharLeave = new() { InstanceIdList = { self.InstanceId } } },
                _ => null,
            };
        }

        void ShareEntry(IFieldObjectContainer container, MSG_GC_BROADCAST_INFO entry)
        {
            // Every reader gets the same entry instance, so changing it after this point would
            // change it for all of them.
            foreach (var player in container.GetPlayers().Values)
                if (player.InstanceId != self.InstanceId && player.NeedSyncAoiInfo()) player.BroadcastList.List.Add(entry);
        }
    }
}
