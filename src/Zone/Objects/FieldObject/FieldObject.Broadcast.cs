using System.Diagnostics.CodeAnalysis;
using Google.Protobuf;

namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>Reaches nobody in a map where players do not see all of it.</summary>
    public virtual void BroadCast<T>(T msg) where T : class, IMessage<T>
    {
        if (currentMap is { AoiType: AOIType.All }) BroadCastAll(msg);
    }

    public void BroadCastAll<T>(T msg) where T : class, IMessage<T>
    {
        if (currentMap == null) return;
        if (!CacheBroadcastMessage(msg, out var info))
        {
            currentMap.BroadCast(msg);
            return;
        }
        // One entry for all: nobody changes it, and no pool takes it back before the lists have gone out.
        foreach (var player in currentMap.PcList.Values)
            player.BroadcastList.List.Add(info);
    }

    /// <summary>Only for records that travel in the list of a frame; others go nowhere.</summary>
    public virtual void BroadCastRegionList<T>(T msg, Dictionary<int, Region> regions) where T : class, IMessage<T>
    {
        if (!CacheBroadcastMessage(msg, out var info)) return;
        foreach (var region in regions.Values)
            if (region != null)
                foreach (var player in region.PlayerList.Values)
                    player.BroadcastList.List.Add(info);
    }

    /// <summary>Whether the record travels in the list that goes out once a frame; if so, wrapped for it.</summary>
    public bool CacheBroadcastMessage<T>(T msg, [NotNullWhen(true)] out MSG_GC_BROADCAST_INFO? info)
        where T : class, IMessage<T>
    {
        info = ZoneHost.Inst.IsBattlePause() ? null : ToBroadcastInfo(msg);
        return info != null;
    }

    /// <returns>None for a record that never travels in that list.</returns>
    public static MSG_GC_BROADCAST_INFO? ToBroadcastInfo(IMessage msg) => msg switch
    {
        MSG_GC_CHAR_SIMPLE_INFO record => new() { CharSimpleInfo = record },
        MSG_ZGC_HERO_SIMPLE_INFO record => new() { HeroSimpleInfo = record },
        MSG_ZGC_NPC_SIMPLE_INFO record => new() { NpcSimpleInfo = record },
        MSG_ZGC_MONSTER_SIMPLE_INFO record => new() { MonsterInfo = record },
        MSG_ZGC_ADD_BUFF record => new() { AddBuff = record },
        MSG_ZGC_REMOVE_BUFF record => new() { RemoveBuff = record },
        MSG_ZGC_SKILL_START record => new() { SkillStart = record },
        MSG_ZGC_SKILL_EFF record => new() { SkillEff = record },
        MSG_GC_FieldObject_MOVE record => new() { Move = record },
        MSG_ZGC_NPC_MOVE record => new() { NpcMove = record },
        MSG_ZGC_CHARACTER_STOP record => new() { Stop = record },
        MSG_GC_CHARACTER_LEAVE record => new() { CharLeave = record },
        MSG_ZGC_MONSTER_LEAVE record => new() { MonsterLeave = record },
        MSG_ZGC_NPC_LEAVE record => new() { NpcLeave = record },
        MSG_ZGC_PET_LEAVE record => new() { PetLeave = record },
        MSG_ZGC_CHARACTER_HP record => new() { Hp = record },
        MSG_ZGC_UPDATE_BASIC_NATURE record => new() { UpdateNature = record },
        MSG_ZGC_FIELDOBJECT_REVIVE record => new() { ReviveInfo = record },
        _ => (MSG_GC_BROADCAST_INFO?)null,
    };

    /// <summary>The dungeon runs ahead of the display and holds this object's records back.</summary>
    public bool IsNeedCacheMessage() => CurDungeon is { SpeedUpFsmIndex: > 0 } dungeon && dungeon.IsNeedCacheMessage();
}
