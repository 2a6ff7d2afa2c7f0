using System.Threading.Tasks;

namespace HomeServer;

/// <summary>A server on which the player was before; it may have another address now, and another server its older one.</summary>
/// <param name="Name">By which he is known there: the address at which he met it.</param>
/// <param name="Places">Where it was, as <see cref="HomeVisit.Address"/> named it, the last one first; none when nobody noted it.</param>
/// <param name="PublicKeys">That it has proved, or <see cref="NoKey"/>; none when nobody noted it.</param>
public sealed record FormerServer(string Name, IReadOnlyList<string> Places, IReadOnlyList<string> PublicKeys)
{
    /// <summary>Stands for a server that proves nothing.</summary>
    public const string NoKey = "-";

    public string Place => Places.Count > 0 ? Places[0] : Name;
    /// <summary>Else only its place speaks for it.</summary>
    public bool HasKey => PublicKeys.Any(static key => key != NoKey);

    /// <summary>Whether a server has that name because the player met it at the address: the first one there bears no number.</summary>
    public static bool IsNamedAfter(string name, string address) => $"{name}-".StartsWith(address + "-", StringComparison.Ordinal);

    /// <summary>Whether nothing speaks against it: whoever is taken for that server hears what opens the player's characters on it.</summary>
    /// <exception cref="StillThereException">It is, but one of the two may only pass on what the other answers.</exception>
    internal async Task<bool> MayBe(HomeVisit found)
    {
        if (HasKey && (found.Key == NoKey || !PublicKeys.Contains(found.Key))) return false;
        if (Place == found.Address || await Invitation.Ask(Place) is not { } there) return true;
        return found.Key == NoKey || await there.ProveKey() != found.Key ? HasKey : throw new StillThereException(Place);
    }
}
