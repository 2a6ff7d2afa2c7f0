using Message.IdGenerator;

namespace HomeServer;

/// <summary>What a player's latest deeds were answered.</summary>
/// <remarks>Who lost the link asks again for all to which no answer came, and hears the same answer once more: nothing is done twice.
/// A client asks again as soon as it is let in, so before it echoes the sign of life that follows. What comes later is a new deed.</remarks>
sealed class Answered
{
    /// <summary>A client waits for each answer before it asks the same again, so few are under way at a time.</summary>
    const int Most = 8;

    /// <summary>Without them nobody leaves a battle that was won, or has a figure after a change of form. All else a client hears anew when it returns.</summary>
    static readonly uint[] needed = [Id<MSG_ZGC_DUNGEON_REWARD>.Value, Id<MSG_GC_CHARACTER_ENTER_LIST>.Value];

    /// <summary>Clients repeat these in their order: once the later one has come, the earlier one won't.</summary>
    static readonly uint[] digging = [Id<MSG_CG_SHOVEL_GAME_START>.Value, Id<MSG_CG_SHOVEL_GAME_REWARDS>.Value];

    readonly List<AnsweredDeed> deeds = [];
    AnsweredDeed? current;
    int returned;
    bool isAsked;

    /// <summary>The player is there again.</summary>
    public void Return(Link link)
    {
        (returned, isAsked) = (link.Beat(), false);
        foreach (var deed in deeds) (deed.Receipt, deed.IsOpen) = (returned, true);
    }

    /// <returns>False for a new deed, which is to be done between <see cref="Begin"/> and <see cref="End"/>.</returns>
    public bool Repeat(Link link, uint id, ReadOnlySpan<byte> request)
    {
        if (link.Echoes >= returned) return false;
        foreach (var deed in deeds)
            if (deed.IsOpen && deed.Id == id && request.SequenceEqual(deed.Request))
            {
                isAsked = true;
                deed.IsOpen = false;
                Pass(deed);
                Tell(deed, link, static _ => true);
                return true;
            }
        return false;
    }

    public void Begin(uint id, ReadOnlySpan<byte> request) => current = new(id, request.ToArray());

    /// <summary>Whatever the player is told meanwhile belongs to the answer, but for the place: who returns hears of it anyway.</summary>
    public void Note<T>(T record) where T : IMessage<T>
    {
        if (record is not MSG_GC_ENTER_ZONE) current?.Answer.Add((Id<T>.Value, record.ToByteArray()));
    }

    /// <summary>Follows once the client has surely heard the answer.</summary>
    public void WhenHeard(Action follow) => current!.Heard = follow;

    public void End(Link link)
    {
        current!.Receipt = link.Beat();
        deeds.Add(current);
        Pass(current);
        if (deeds.Count > Most)
        {
            deeds[0].Heard?.Invoke();
            deeds.RemoveAt(0);
        }
        current = null;
    }

    /// <summary>A sign of life: all that was sent before it has arrived.</summary>
    public void Hear(Link link)
    {
        // Some clients never ask again.
        if (link.Echoes == returned && !isAsked)
            foreach (var deed in deeds.Where(deed => deed.Receipt == returned)) Tell(deed, link, needed.Contains);
        foreach (var deed in deeds.Where(deed => deed.Receipt <= link.Echoes)) deed.Heard?.Invoke();
        deeds.RemoveAll(deed => deed.Receipt <= link.Echoes);
    }

    void Pass(AnsweredDeed deed)
    {
        if (!digging.Contains(deed.Id)) return;
        foreach (var earlier in deeds.TakeWhile(one => one != deed).Where(one => one.IsOpen && digging.Contains(one.Id)))
        {
            earlier.IsOpen = false;
            // Nobody asked for it again, so its answer had arrived.
            if (earlier.Receipt == returned) earlier.Heard?.Invoke();
        }
    }

    static void Tell(AnsweredDeed deed, Link link, Func<uint, bool> isTold)
    {
        foreach (var (kind, record) in deed.Answer)
        {
            if (!isTold(kind)) continue;
            // A figure that has walked on since.
            if (kind == Id<MSG_GC_CHARACTER_ENTER_LIST>.Value && link.Player is Player player)
                player.Send(new MSG_GC_CHARACTER_ENTER_LIST { CharacterList = { player.Walker.Looks } });
            else link.Send(kind, record, default);
        }
        deed.Receipt = link.Beat();
    }

    sealed record AnsweredDeed(uint Id, byte[] Request)
    {
        public List<(uint Kind, byte[] Record)> Answer { get; } = [];
        public int Receipt { get; set; }
        /// <summary>The client may ask for it once more, and only once: the next request like it is another deed.</summary>
        /// <remarks>Also for a new one, which may have been asked before the client knew that it is back.</remarks>
        public bool IsOpen { get; set; } = true;
        public Action? Heard { get; set; }
    }
}
