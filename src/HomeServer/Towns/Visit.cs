namespace HomeServer;

/// <summary>A dungeon that somebody fights on their own machine, or a battle that they watch again.</summary>
sealed class Visit(int zone, double begun)
{
    int entry;

    public int Zone => zone;
    public double Begun => begun;

    /// <summary>Nothing is fought here.</summary>
    public bool IsReplay { get; init; }

    /// <summary>The client has reported what a task asks for and the server cannot see.</summary>
    public bool IsMade { get; set; }

    /// <summary>Whose place in the arena is fought for, by uid; 0 elsewhere.</summary>
    public int Foe { get; init; }

    /// <summary>That place. The foe may have another one when the result comes: that can be days later.</summary>
    public int Place { get; init; }

    /// <summary>The answer to its result, once that came. Nothing is paid twice.</summary>
    public MSG_ZGC_DUNGEON_REWARD? Reward { get; set; }

    /// <summary>Whether the client has heard of it. What it asked before that was meant for the town.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>Right after the client was sent here.</summary>
    public void Enter(Link link) => entry = link.Beat();

    /// <returns>Whether it is known from now on.</returns>
    public bool Hear(int echoes) => !IsKnown && (IsKnown = echoes >= entry);
}
