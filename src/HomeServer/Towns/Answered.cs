using Message.IdGenerator;

namespace HomeServer;

/// <summary>What a player's latest deeds were answered. Who lost the link asks again for all to which no answer came, and hears the same answer once more: nothing is done twice.</summary>
/// <remarks>A client asks again as soon as it is let in, so before it echoes the sign of life that follows. What comes later is a new deed.</remarks>
sealed class Answered
{
    /// <summary>A client waits for each answer before it asks the same again, so few are under way at a time.</summary>
    const int Most = 8;

    readonly List<Deed> deeds = [];
    Deed? current;
    int returned;

    /// <summary>The player is there again.</summary>
    public void Return(Link link)
    {
        returned = link.Beat();
        foreach (var deed in deeds) deed.Receipt = returned;
    }

    /// <returns>False for a new deed, which is to be done between <see cref="Begin"/> and <see cref="End"/>.</returns>
    public bool Repeat(Link link, uint id, ReadOnlySpan<byte> request)
    {
        if (link.Echoes >= returned) return false;
        foreach (var deed in deeds)
            if (deed.Id == id && request.SequenceEqual(deed.Request))
            {
                foreach (var (kind, record) in deed.Answer) link.Send(kind, record, default);
                // Once more for each: the next one like it may never have arrived.
                deeds.Remove(deed);
                Keep(deed, link);
                return true;
            }
        return false;
    }

    public void Begin(uint id, ReadOnlySpan<byte> request) => current = new(id, request.ToArray());

    /// <summary>Whatever the player is told meanwhile belongs to the answer.</summary>
    public void Note<T>(T record) where T : IMessage<T> => current?.Answer.Add((Id<T>.Value, record.ToByteArray()));

    public void End(Link link)
    {
        Keep(current!, link);
        current = null;
    }

    /// <summary>All that was sent before so many signs of life has arrived.</summary>
    public void Hear(int echoes) => deeds.RemoveAll(deed => deed.Receipt <= echoes);

    void Keep(Deed deed, Link link)
    {
        deed.Receipt = link.Beat();
        deeds.Add(deed);
        if (deeds.Count > Most) deeds.RemoveAt(0);
    }

    sealed record Deed(uint Id, byte[] Request)
    {
        public List<(uint Kind, byte[] Record)> Answer { get; } = [];
        public int Receipt { get; set; }
    }
}
