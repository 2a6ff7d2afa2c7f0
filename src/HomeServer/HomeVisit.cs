using System.Diagnostics;
using System.Security.Cryptography;
using System.Threading;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>The home server on which a game is played: another's, or one of its own that ends with it.</summary>
public sealed class HomeVisit : IDisposable
{
    /// <summary>Milliseconds; another window may stay longer.</summary>
    const int LastWords = 1000;

    readonly HomeOptions options;
    readonly HomeThread? own;

    HomeVisit(Invitation invitation, HomeOptions options, HomeThread? own = null, string address = "") =>
        (Invitation, this.options, this.own, Address) = (invitation, options, own, address);

    public Invitation Invitation { get; }
    /// <summary>By which the player is known there: <see cref="NameOf"/> what he typed; "" for his own server.</summary>
    public string Address { get; }
    /// <summary>The public key that the server has proved, or <see cref="FormerServer.NoKey"/>.</summary>
    public string Key { get; private init; } = FormerServer.NoKey;
    /// <summary>Which of those that the player may have meant it is.</summary>
    public FormerServer? Former { get; private set; }
    /// <summary>The server ends with the game.</summary>
    public bool IsOwn => own != null;
    /// <summary>The player's own server, which ran outside of this game, doesn't answer there any more.</summary>
    public bool HasEnded { get; private set; }
    /// <summary>That server is another window's. One that runs alone is its keeper's to start again.</summary>
    public bool IsBorrowed { get; private init; }

    /// <summary>Joins the server at that address or, without one, the player's own or one for all that runs on this machine; if none does, it starts one.</summary>
    /// <param name="isAtHome">The player goes on after his own server has ended: no other would know him.</param>
    /// <param name="former">One of them may be at the address now.</param>
    /// <param name="said">As which the player says to know it.</param>
    /// <exception cref="IOException">Nobody answers at the address, or another server than the player says, or the server can't start.</exception>
    public static async Task<HomeVisit> Begin(HomeOptions options, string? address = null, bool isAtHome = false,
        IReadOnlyList<FormerServer>? former = null, string? said = null)
    {
        if (address != null)
        {
            var visit = await Join(address, options, true) ?? throw new IOException($"no home server answers at {address}");
            foreach (var one in former ?? [])
            {
                if (!await one.MayBe(visit)) continue;
                visit.Former = one;
                break;
            }
            // Its key may have been lost. Where it was last, it hears again what it has heard there, if he names that very place.
            if (said != null)
                visit.Former ??= former!.FirstOrDefault(one => one.Place == visit.Address && FormerServer.IsNamedAfter(NameOf(said) ?? said, visit.Address))
                    ?? throw new IOException($"the home server at {address} is not the one that the player means");
            return visit;
        }
        for (var watch = Stopwatch.StartNew(); ;)
            try
            {
                return await JoinHere(options, isAtHome) ?? await Start(options);
            }
            catch (IOException error) when (Database.IsTaken(error) && watch.Elapsed < options.Patience && !options.Leaving.IsCancellationRequested)
            {
                // Another window, opened in the same instant, is about to start it.
            }
    }

    /// <summary>Host and port, the same however the player wrote them, but for "localhost", where some have their accounts; none for what is no address.</summary>
    public static string? NameOf(string address) => Invitation.PageOf(address) is { } page ? Name(page) : null;

    /// <summary>Whether the player's own server still answers, and has its login there: after its end anybody may take its ports.</summary>
    public async Task<bool> IsHomeAt(string host, int port)
    {
        var now = await Invitation.Ask(Name(new(Invitation.Pages)));
        var isHome = now != null && await IsHome(now, options);
        HasEnded = !isHome && !IsOwn;
        return isHome && now!.Login == (host, port);
    }

    public void Dispose()
    {
        if (own == null) return;
        // Whoever closes the game has just logged out, and is still heard.
        SpinWait.SpinUntil(() => !own.Home.HasGuests, LastWords);
        own.Dispose();
    }

    static async Task<HomeVisit?> JoinHere(HomeOptions options, bool isAtHome)
    {
        foreach (var port in new[] { PortNote.Read(options.DataFolder), options.Port }.Distinct())
            if (port > 0 && await Join($"{Invitation.ThisMachine}:{port}", options, false) is { } running && (running.Address == "" || !isAtHome)) return running;
        return null;
    }

    static async Task<HomeVisit> Start(HomeOptions options)
    {
        var own = new HomeThread(options);
        if (await Invitation.Ask($"{Invitation.ThisMachine}:{own.Home.Port}") is { } invitation) return new(invitation, options, own);
        own.Dispose();
        throw new IOException("the home server doesn't answer");
    }

    /// <param name="isChosen">The player has named it himself. Else another's must be there for all: in that of another user's game nobody
    /// would know the player, and it ends with that game.</param>
    static async Task<HomeVisit?> Join(string address, HomeOptions options, bool isChosen)
    {
        if (await Invitation.Ask(address) is not { } found) return null;
        var isShared = await found.Get(HomePages.Shared) != null;
        if (await IsHome(found, options)) return new(found, options) { IsBorrowed = !isChosen && !isShared, Key = found.PublicKey };
        // Whom it knows him as depends on it: without an answer he would be somebody new.
        if (!isChosen && !isShared || await found.ProveKey() is not { } key) return null;
        return new(found, options, address: Name(Invitation.PageOf(address)!)) { Key = key };
    }

    /// <summary>Only the server of the player's own folder hears the secret for home.</summary>
    /// <remarks>It alone has the private key, and proves it for its port at the one address that it always has: whoever answers elsewhere could
    /// pass the question on. So could a relay there to a server on the same folder in another place, such as a container: it is taken for home.</remarks>
    static async Task<bool> IsHome(Invitation found, HomeOptions options)
    {
        var page = new Uri(found.Pages);
        if (page.Host != Invitation.ThisMachine || KeyRing.Find(Path.Combine(options.DataFolder, KeyRing.FileName)) is not { } keys) return false;
        var question = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        return await found.Get(HomePages.Proof + question) == keys.Prove(question, page.Port);
    }

    static string Name(Uri page) => $"{page.IdnHost}:{page.Port}";
}
