using Message.IdGenerator;

namespace HomeServer;

/// <summary>A place where all see each other. What happens in it goes out in bundles, one a step.</summary>
/// <param name="people">Where those of the story stand, who never walk.</param>
sealed class Town(int zone, Ground ground, Vector2 start, List<Vector2> people, HomeClock clock)
{
    /// <summary>Seconds for which a client that lost its link may still know somebody who left.</summary>
    const double MemoryOfGone = 180;
    /// <summary>Ids that fit into one record. Whoever missed more is shown the town anew.</summary>
    const int MostIds = 800;
    /// <summary>Units from one to the next.</summary>
    const float Room = 0.8f;

    readonly List<Walker> walkers = [];
    readonly HashSet<Player> players = [];
    // Whose clients are still loading the place, and where they will stand.
    readonly Dictionary<Player, Vector2> coming = [];
    // When each left; one more than can be told.
    readonly Dictionary<int, double> gone = [];
    readonly HashSet<int> leaving = [];
    readonly Bundle bundle = new();
    readonly MSG_GC_BROADCAST_INFO envelope = new();
    readonly MSG_GC_FieldObject_MOVE move = new();
    readonly MSG_ZGC_CHARACTER_STOP stop = new();

    public int Zone => zone;
    public Ground Ground => ground;
    public Vector2 Start => start;

    public void Add(Walker walker)
    {
        walkers.Add(walker);
        walker.IsNew = true;
    }

    /// <summary>Puts who is on the way here as near to their place as the others leave room.</summary>
    public void Expect(Player player)
    {
        coming.Remove(player);
        var others = walkers.Select(one => one.Position).Concat(coming.Values).Concat(people).ToList();
        var place = player.Walker.Position;
        coming[player] = player.Walker.Position = ground.Around(place).FirstOrDefault(free => others.TrueForAll(other => Vector2.Distance(free, other) > Room), place);
    }

    /// <summary>Leads a player so near to somebody that they can talk, and beside all who stand there or are on their way.</summary>
    public bool Lead(Player player, Vector2 goal, float near)
    {
        var walker = player.Walker;
        if (!walker.Go(goal, true, near)) return false;
        var others = players.Where(one => one != player).Select(one => one.Walker.Goal).ToList();
        bool IsFreeOf(List<Vector2> all, Vector2 place) => all.TrueForAll(other => Vector2.Distance(place, other) > Room);
        if (IsFreeOf(others, walker.Goal)) return true;
        var beside = ground.Around(walker.Goal).Where(place => Vector2.Distance(place, goal) <= near + Room && IsFreeOf(others, place) && IsFreeOf(people, place)).Take(1).ToList();
        if (beside.Count > 0) walker.Go(beside[0], true);
        return true;
    }

    /// <summary>Shows the player to everybody, and everybody to the player.</summary>
    public void Add(Player player)
    {
        coming.Remove(player);
        if (!players.Add(player)) return;
        ShowAll(player);
        Add(player.Walker);
    }

    public void Remove(Player player)
    {
        coming.Remove(player);
        if (!players.Remove(player)) return;
        player.Walker.Halt();
        walkers.Remove(player.Walker);
        leaving.Add(player.Walker.Id);
    }

    /// <summary>In a new form they are somebody new to every client, their own included, also while that still loads the place.</summary>
    public void Renew(Player player, int id)
    {
        if (Has(player)) leaving.Add(player.Walker.Id);
        else if (!coming.ContainsKey(player)) return;
        (player.Walker.Looks.InstanceId, player.Walker.Looks.HeroId) = (id, player.Character.HeroId);
        player.Walker.Facing = Vector2.UnitY;
        player.Walker.IsNew = true;
        player.Send(new MSG_GC_CHARACTER_ENTER_LIST { CharacterList = { player.Walker.Looks } });
    }

    public bool Has(Player player) => players.Contains(player);

    /// <summary>For a client that missed something: who left meanwhile, then all who are there.</summary>
    /// <returns>False when too many have left.</returns>
    public bool ShowAgain(Player player)
    {
        if (gone.Count > MostIds) return false;
        var ids = gone.Keys.Where(id => id != player.Walker.Id).ToList();
        if (ids.Count > 0) player.Send(new MSG_GC_INSTANCES_REMOVE { InstanceIdList = { ids } });
        ShowAll(player);
        return true;
    }

    public void ToAll<T>(T record) where T : IMessage<T>
    {
        foreach (var player in players) player.Send(record);
    }

    public void Step(float seconds)
    {
        foreach (var (id, time) in gone)
            if (clock.Now - time > MemoryOfGone) gone.Remove(id);
        foreach (var id in leaving)
        {
            gone[id] = clock.Now;
            if (gone.Count > MostIds + 1) gone.Remove(gone.MinBy(one => one.Value).Key);
        }
        bundle.Clear();
        // First, since somebody may have left and come back.
        foreach (var ids in leaving.Chunk(MostIds)) bundle.Add(new MSG_GC_BROADCAST_INFO { CharLeave = new() { InstanceIdList = { ids } } });
        leaving.Clear();
        foreach (var walker in walkers)
        {
            walker.Walk(seconds);
            walker.Own = default;
            if (!walker.Tell(envelope, move, stop)) continue;
            var entry = bundle.Add(envelope);
            if (!walker.IsLed) walker.Own = entry;
        }
        foreach (var player in players)
            if (player.Link != null) bundle.SendTo(player.Link, Id<MSG_GC_BROADCAST_LIST>.Value, player.Walker.Own);
    }

    void ShowAll(Player player)
    {
        if (player.Link == null) return;
        var all = new Bundle();
        foreach (var walker in walkers)
            if (walker != player.Walker) all.Add(walker.Looks);
        all.SendTo(player.Link, Id<MSG_GC_CHARACTER_ENTER_LIST>.Value);
    }
}
