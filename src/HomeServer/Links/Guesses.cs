using System.Net;

namespace HomeServer;

/// <summary>Keeps strangers from trying tokens until one fits. Whoever must wait is hung up on: clients come back by themselves.</summary>
sealed class Guesses(HomeClock clock)
{
    const int MostOfLink = 3;
    /// <summary>Of an address within <see cref="Wait"/>. Several players may share one, and some mistake another's name for their own.</summary>
    const int MostOfAddress = 20;
    /// <summary>Seconds; less than a player stays without a link.</summary>
    const double Wait = 30;

    readonly Dictionary<IPAddress, Measure> misses = [];

    public bool MustWait(Link link)
    {
        if (!misses.TryGetValue(link.Guest, out var own) || !own.IsFull(clock.Now)) return false;
        link.Close();
        return true;
    }

    /// <summary>A token opened nothing.</summary>
    public void Miss(Link link)
    {
        if (!misses.TryGetValue(link.Guest, out var own)) misses[link.Guest] = own = new(MostOfAddress, Wait);
        own.Add(clock.Now);
        if (++link.Misses >= MostOfLink) link.Close();
    }
}
