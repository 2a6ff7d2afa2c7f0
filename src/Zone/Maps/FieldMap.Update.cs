namespace ZoneServerLib;

public partial class FieldMap
{
    protected readonly List<int> playerRemoveList = [];
    protected readonly List<int> heroRemoveList = [];
    protected readonly List<int> monsterRemoveList = [];
    // Stacks of the errors that were reported.
    readonly HashSet<string> told = [];

    /// <summary>One step: removals, players, heroes, then generators and monsters.</summary>
    public virtual void Update(float dt)
    {
        try
        {
            UpdateRemove();
            foreach (var player in PcList.Values)
                Try(player, dt, UpdatePlayer);
            foreach (var hero in HeroList.Values)
                Try(hero, dt, static (it, time) => it.Update(time));
            UpdateMonster(dt);
        }
        catch (Exception error)
        {
            Report(error);
        }
    }

    /// <summary>Stands still in a dungeon whose battle is over.</summary>
    public void UpdateMonster(float dt)
    {
        if (this is not DungeonMap { State: DungeonState.Open or DungeonState.Started }) return;
        AddNewMonsters();
        foreach (var generator in monsterGenList.Values)
            Try(generator, dt, static (it, time) => it.Update(time));
        foreach (var monster in MonsterList.Values)
            Try(monster, dt, static (it, time) => it.Update(time));
    }

    public void UpdateRemove()
    {
        foreach (var id in playerRemoveList)
            Try(this, id, static (map, it) => map.RemovePlayerNow(it));
        playerRemoveList.Clear();
        foreach (var id in heroRemoveList)
            Try(this, id, static (map, it) => map.RemoveHeroNow(it));
        heroRemoveList.Clear();
        foreach (var id in monsterRemoveList)
            Try(this, id, static (map, it) => map.RemoveMonsterNow(it));
        monsterRemoveList.Clear();
    }

    public void Reset()
    {
        playerRemoveList.Clear();
        PcList.Clear();
    }

    /// <summary>Heroes and players stay: they belong to others.</summary>
    public void ReleaseMonsterResource()
    {
        foreach (var id in new List<int>(monsterGenList.Keys))
            monsterGenList[id].Dispose();
        monsterGenList.Clear();
        foreach (var monster in monsterAddList)
            monster.Dispose();
        monsterAddList.Clear();
        foreach (var monster in MonsterList.Values)
            monster.Dispose();
        MonsterList.Clear();
    }

    /// <summary>For errors that are caught so that the others go on.</summary>
    public void Report(Exception error)
    {
        if (Log.enable) Log.Alert("{0}", error);
        else ReportOnce(error);
    }

    /// <summary>The same place may fail in every step: it is told once a battle.</summary>
    protected void ReportOnce(Exception error)
    {
        if (told.Add(error.StackTrace ?? "")) PlatformLog.Error(error.ToString());
    }

    /// <summary>What fails is reported and skipped.</summary>
    protected void Try<T, TArg>(T target, TArg arg, Action<T, TArg> step)
    {
        try
        {
            step(target, arg);
        }
        catch (Exception error)
        {
            Report(error);
        }
    }

    void AddNewMonsters()
    {
        if (monsterAddList.Count == 0) return;
        var added = monsterAddList.ToArray();
        monsterAddList.Clear();
        foreach (var monster in added)
            AddMonster(monster);
        // Only now can they be found, by their own skills and by each other's.
        foreach (var monster in added)
            Try(monster, 0, static (it, _) => it.PassiveSkillEffect());
    }

    static void UpdatePlayer(PlayerChar player, float dt)
    {
        if (player.IsOnline()) player.SendCatchedBroadcastPacket();
        else
            player.BroadcastList.List.Clear();
        player.Update(dt);
    }

    void RemovePlayerNow(int id)
    {
        RemoveObjectSimpleInfo(id);
        PcList.Remove(id);
    }

    void RemoveHeroNow(int id)
    {
        if (HeroList.Remove(id, out var hero))
        {
            // In this order: giving the id back still uses one up.
            hero.SetInstanceId(0);
            hero.SetCurrentMap(null);
        }
        RemoveObjectSimpleInfo(id);
    }

    void RemoveMonsterNow(int id)
    {
        RemoveObjectSimpleInfo(id);
        // One that another replaced as it appeared isn't registered yet.
        if ((GetMonster(id) ?? monsterAddList.Find(added => added.InstanceId == id)) is { } monster)
        {
            monster.RemoveFromAoi();
            MonsterList.Remove(id);
            monsterAddList.Remove(monster);
        }
        MonsterGenCheck();
    }
}
