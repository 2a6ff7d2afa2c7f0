using System.Net;
using System.Threading;

namespace HomeServer;

/// <summary>By which name each guest finds this machine. Behind a router it knows only an inner address of its own, which leads friends outside nowhere.</summary>
/// <remarks>A guest says it himself, so nobody else hears it.</remarks>
sealed class Hosts
{
    const int Most = 1000;

    readonly Lock gate = new();
    readonly Dictionary<IPAddress, string> names = [];

    /// <param name="name">As the guest's request has it.</param>
    /// <param name="own">The address of this machine that the guest has reached.</param>
    /// <returns>What to call this machine.</returns>
    public static string Name(string name, IPAddress own)
    {
        // A game at home trusts this machine by its address alone.
        var isName = name != "localhost" && name.All(char.IsAscii) && Uri.CheckHostName(name) is UriHostNameType.Dns or UriHostNameType.IPv4;
        return isName ? name : own.ToString();
    }

    public void Learn(IPAddress guest, string name)
    {
        lock (gate)
        {
            if (names.Count >= Most && !names.ContainsKey(guest)) names.Remove(names.Keys.First());
            names[guest] = name;
        }
    }

    public string Find(IPAddress guest, IPAddress own)
    {
        lock (gate) return names.GetValueOrDefault(guest) ?? own.ToString();
    }
}
