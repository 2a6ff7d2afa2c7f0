using System.Net;

namespace HomeServer;

/// <summary>What the guests of one address may leave on the disk in a day.</summary>
sealed class DiskShare(HomeClock clock)
{
    const long Most = 256 << 20;

    readonly Dictionary<IPAddress, long> used = [];
    int day;

    /// <returns>False when it would be too much.</returns>
    public bool Take(IPAddress guest, long bytes)
    {
        if (day != clock.Day) used.Clear();
        day = clock.Day;
        var all = used.GetValueOrDefault(guest) + bytes;
        if (all > Most) return false;
        used[guest] = all;
        return true;
    }
}
