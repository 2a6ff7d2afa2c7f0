using System.Security.Cryptography;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>A server that, as its player says, has another address now.</summary>
/// <param name="Place">Where it was last, as <see cref="HomeVisit.Address"/> named it.</param>
/// <param name="PublicKey">That it had there; empty when the player was there before anybody noted it.</param>
public sealed record FormerServer(string Place, string PublicKey)
{
    /// <summary>Whether nothing speaks against it: whoever is taken for that server hears what opens the player's characters on it.</summary>
    internal async Task<bool> MayBe(Invitation found)
    {
        var there = Invitation.Ask(Place);
        if (PublicKey == "") return await there == null;
        // One that is still there could be asked by the other one, which then passes its answer on.
        return await IsAt(found) && (await there is not { } other || !await IsAt(other));
    }

    async Task<bool> IsAt(Invitation place)
    {
        var question = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        return await place.Get(HomePages.Signature + question) is { } answer && KeyRing.IsSigned(question, answer, PublicKey);
    }
}
