namespace HomeServer;

/// <summary>A dungeon that somebody fights on their own machine, or a battle that they watch again.</summary>
sealed class Visit(int zone, double begun)
{
    int receipt;
    bool hasArrived;

    public int Zone => zone;
    public double Begun => begun;

    /// <summary>The answer to its result, once that came. Nothing is paid twice.</summary>
    public MSG_ZGC_DUNGEON_REWARD? Reward { get; set; }

    public void Tell(Link link)
    {
        link.Send(Reward!);
        receipt = link.Beat();
    }

    /// <summary>On a new link, for a client that may have missed the reward with the old one.</summary>
    public void TellAgain(Link link)
    {
        if (Reward != null && !hasArrived) Tell(link);
    }

    public void Hear(int echoes) => hasArrived |= Reward != null && echoes >= receipt;
}
