namespace ZoneServerLib;

// A list goes out when the next entry would exceed its limit.
public partial class PlayerChar
{
    const int CharacterLimit = 31;
    const int HeroLimit = 31;
    const int MonsterLimit = 41;

    /// <summary>Shows this player whatever is in the map or region, itself included.</summary>
    public void NotifyMyselfFieldObjectIn(IFieldObjectContainer container, bool isBorn) => WriteEnterLists(container, null);

    /// <param name="without">Left out, as the newcomer that it is.</param>
    public void WriteEnterLists(IFieldObjectContainer container, FieldObject? without)
    {
        WriteCharacters(container, without);
        WriteHeros(container, without);
        WriteMonsters(container, without);
    }

    /// <summary>Takes everything out of this player's view but itself and its heroes.</summary>
    public void WriteRemovals(IFieldObjectContainer container)
    {
        var msg = new MSG_GC_INSTANCES_REMOVE();
        foreach (var player in container.GetPlayers().Values)
            if (player != this && !player.IsObserver)
                msg.InstanceIdList.Add(player.InstanceId);
        foreach (var hero in container.GetHeros().Values)
            if (hero.Owner != this)
                msg.InstanceIdList.Add(hero.InstanceId);
        msg.InstanceIdList.Add(container.GetMonsters().Keys);
        if (msg.InstanceIdList.Count > 0)
            Write(msg);
    }

    void WriteCharacters(IFieldObjectContainer container, FieldObject? without)
    {
        var list = new MSG_GC_CHARACTER_ENTER_LIST();
        foreach (var player in container.GetPlayers().Values)
        {
            if (player.IsObserver || player == without)
                continue;
            if (list.CharacterList.Count == CharacterLimit)
            {
                Write(list);
                list = new();
            }
            var info = new MSG_GC_CHAR_SIMPLE_INFO();
            player.GetSimpleInfo(info);
            list.CharacterList.Add(info);
        }
        if (list.CharacterList.Count > 0)
            Write(list);
    }

    void WriteHeros(IFieldObjectContainer container, FieldObject? without)
    {
        var list = new MSG_GC_HERO_ENTER_LIST();
        foreach (var hero in container.GetHeros().Values)
        {
            if (hero == without)
                continue;
            if (list.HeroList.Count == HeroLimit)
            {
                Write(list);
                list = new();
            }
            var info = new MSG_ZGC_HERO_SIMPLE_INFO();
            hero.GetSimpleInfo(info);
            list.HeroList.Add(info);
        }
        if (list.HeroList.Count > 0)
            Write(list);
    }

    void WriteMonsters(IFieldObjectContainer container, FieldObject? without)
    {
        var list = new MSG_GC_MONSTER_ENTER_LIST();
        foreach (var monster in container.GetMonsters().Values)
        {
            if (monster == without)
                continue;
            if (list.MonList.Count == MonsterLimit)
            {
                Write(list);
                list = new();
            }
            var info = new MSG_ZGC_MONSTER_SIMPLE_INFO();
            monster.GetSimpleInfo(info);
            list.MonList.Add(info);
        }
        if (list.MonList.Count > 0)
            Write(list);
    }
}
