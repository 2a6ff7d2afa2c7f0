using System.Security.Cryptography;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>The home server on which a game is played: another's, or one of its own that ends with it.</summary>
public sealed class HomeVisit : IDisposable
{
    readonly HomeThread? own;

    HomeVisit(Invitation invitation, HomeThread? own, string address = "") => (Invitation, this.own, Address) = (invitation, own, address);

    public Invitation Invitation { get; }
    /// <summary>Host and port, the same however the player wrote them; "" for the player's own server.</summary>
    public string Address { get; }
    /// <summary>The server ends with the game.</summary>
    public bool IsOwn => own != null;

    /// <summary>Joins the server at that address or, without one, the player's own or one for all that runs on this machine; if none does, it starts one.</summary>
    /// <exception cref="IOException">Nobody answers at the address, or the server can't start.</exception>
    public static async Task<HomeVisit> Begin(HomeOptions options, string? address = null)
    {
        if (address != null) return await Join(address, options, true) ?? throw new IOException($"no home server answers at {address}");
        foreach (var port in new[] { PortNote.Read(options.DataFolder), options.Port }.Distinct())
            if (port > 0 && await Join($"127.0.0.1:{port}", options, false) is { } running) return running;
        var own = new HomeThread(options);
        if (await Invitation.Ask($"127.0.0.1:{own.Home.Port}") is { } invitation) return new(invitation, own);
        own.Dispose();
        throw new IOException("the home server doesn't answer");
    }

    public void Dispose() => own?.Dispose();

    /// <param name="isChosen">The player has named it himself. Else another's must be there for all: in that of another user's game nobody would know the player, and it ends with that game.</param>
    static async Task<HomeVisit?> Join(string address, HomeOptions options, bool isChosen)
    {
        if (await Invitation.Ask(address) is not { } found) return null;
        if (await IsHome(found, options)) return new(found, null);
        return isChosen || await found.Get(HomePages.Shared) != null ? new(found, null, Name(new(found.Pages))) : null;
    }

    /// <summary>Only the server of the player's own folder hears the secret for home. It alone has the private key, and proves it for its own port: nobody can pass the question on.</summary>
    static async Task<bool> IsHome(Invitation found, HomeOptions options)
    {
        if (KeyRing.Find(Path.Combine(options.DataFolder, KeyRing.FileName)) is not { } keys) return false;
        var question = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        return await found.Get(HomePages.Proof + question) == keys.Prove(question, new Uri(found.Pages).Port);
    }

    static string Name(Uri page) => $"{page.IdnHost}:{page.Port}";
}
