using System.Threading.Tasks;

namespace HomeServer;

/// <summary>The home server on which a game is played: another's, or one of its own that ends with it.</summary>
public sealed class HomeVisit : IDisposable
{
    readonly HomeThread? own;

    HomeVisit(Invitation invitation, HomeThread? own, string address = "") => (Invitation, this.own, Address) = (invitation, own, address);

    public Invitation Invitation { get; }
    /// <summary>Host and port, the same however the player wrote them; "" for the server that games on this machine join without an address.</summary>
    public string Address { get; }
    /// <summary>The server ends with the game.</summary>
    public bool IsOwn => own != null;

    /// <summary>Joins the server at that address or, without one, the player's own or one for all that runs on this machine; if none does, it starts one.</summary>
    /// <exception cref="IOException">Nobody answers at the address, or the server can't start.</exception>
    public static async Task<HomeVisit> Begin(HomeOptions options, string? address = null)
    {
        var other = await (address != null ? Invitation.Ask(address) : Find(options));
        if (other != null) return new(other, null, address == null ? "" : Name(new(other.Pages), options.Port));
        if (address != null) throw new IOException($"no home server answers at {address}");
        var own = new HomeThread(options);
        if (await Invitation.Ask($"127.0.0.1:{own.Home.Port}") is { } invitation) return new(invitation, own);
        own.Dispose();
        throw new IOException("the home server doesn't answer");
    }

    public void Dispose() => own?.Dispose();

    // In the server of another user's game nobody would know the player, and it ends with that game.
    static async Task<Invitation?> Find(HomeOptions options)
    {
        var key = KeyRing.FindPublicKey(Path.Combine(options.DataFolder, KeyRing.FileName));
        foreach (var port in new[] { PortNote.Read(options.DataFolder), options.Port }.Distinct())
            if (port > 0 && await Invitation.Ask($"127.0.0.1:{port}") is { } found && (found.PublicKey == key || await found.IsShared())) return found;
        return null;
    }

    static string Name(Uri page, int homePort) => page.IsLoopback && page.Port == homePort ? "" : $"{page.IdnHost}:{page.Port}";
}
