namespace HomeServer;

/// <summary>A dungeon that somebody fights on their own machine, or a battle that they watch again.</summary>
sealed class Visit(int zone, double begun)
{
    Link? entryLink;
    int entry, receipt;
    bool hasArrived, isToldAhead;

    public int Zone => zone;
    public double Begun => begun;

    /// <summary>The client has reported what a task asks for and the server cannot see.</summary>
    public bool IsMade { get; set; }

    /// <summary>Whose place in the arena is fought for, by uid; 0 elsewhere.</summary>
    public int Foe { get; init; }

    /// <summary>The answer to its result, once that came. Nothing is paid twice.</summary>
    public MSG_ZGC_DUNGEON_REWARD? Reward { get; set; }

    /// <summary>Right after the client was sent here.</summary>
    public void Enter(Link link) => (entryLink, entry) = (link, link.Beat());

    /// <summary>Whether the client has heard of it. What it asked before that was meant for the town.</summary>
    public bool IsKnownTo(Link link) => link != entryLink || link.Echoes >= entry;

    /// <summary>Answers a result, unless the answer has gone ahead of it.</summary>
    public void Answer(Link link)
    {
        if (!isToldAhead) Tell(link);
        isToldAhead = false;
    }

    /// <summary>On a new link, for a client that may have missed the reward with the old one.</summary>
    public void TellAgain(Link link)
    {
        isToldAhead = Reward != null && !hasArrived;
        if (isToldAhead) Tell(link);
    }

    public void Hear(int echoes) => hasArrived |= Reward != null && echoes >= receipt;

    void Tell(Link link)
    {
        link.Send(Reward!);
        receipt = link.Beat();
    }
}
