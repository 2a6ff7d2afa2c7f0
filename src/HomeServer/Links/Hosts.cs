using System.Net;
using System.Security.Cryptography;
using System.Threading;

namespace HomeServer;

/// <summary>By which names guests find this machine. Behind a router it knows only an inner address of its own, which leads friends outside nowhere.</summary>
/// <remarks>A guest says the name himself, and gets a number for it that he brings back at the login: so it leads nobody else anywhere, not even his neighbours behind the same router.</remarks>
sealed class Hosts
{
    /// <summary>The number of this machine's own address.</summary>
    const int Own = 1;
    const int Most = 1000;

    readonly Lock gate = new();
    readonly List<(int Number, string Name)> names = [];

    /// <param name="name">As the guest's request has it.</param>
    /// <param name="own">The address of this machine that the guest has reached.</param>
    /// <returns>What to call this machine.</returns>
    public static string Name(string name, IPAddress own)
    {
        // A game at home trusts this machine by its address alone.
        var isName = name != "localhost" && name.All(char.IsAscii) && Uri.CheckHostName(name) is UriHostNameType.Dns or UriHostNameType.IPv4;
        return isName ? name : own.ToString();
    }

    public int NumberOf(string name, IPAddress own)
    {
        if (name == own.ToString()) return Own;
        lock (gate)
        {
            // Those that nobody asks for any more go first.
            var known = names.Find(one => one.Name == name);
            names.Remove(known);
            if (known.Name == null) known = (RandomNumberGenerator.GetInt32(Own + 1, int.MaxValue), name);
            if (names.Count == Most) names.RemoveAt(0);
            names.Add(known);
            return known.Number;
        }
    }

    public string Find(int number, IPAddress own)
    {
        lock (gate) return names.Find(one => one.Number == number).Name ?? own.ToString();
    }
}
