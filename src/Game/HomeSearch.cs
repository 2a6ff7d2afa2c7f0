using System;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using CustomEventSystem;
using DataProperty;
using HomeServer;
using HotFix;
using Platform.Devices;
using Platform.Net;
using Runner;

/// <summary>Finds or starts the home server while the window opens, and tells the client the way.</summary>
sealed class HomeSearch : IDisposable
{
    /// <summary>Settings of a server, kept under the address by which the player is known there: its public key, and where it was last.</summary>
    const string KeyNote = "ServerKey", PlaceNote = "ServerPlace";

    readonly PackFolder? pack;
    /// <summary>By which older address the player says to be known.</summary>
    readonly string? said;
    readonly Func<Task<HomeVisit>> begin;
    readonly CancellationTokenSource leaving = new();
    Task<HomeVisit>? visit;
    Invitation? told;
    /// <summary>Where that is; "" at home.</summary>
    string place = "";
    WebServer? files;
    /// <summary>The player has asked to be let in, and isn't in the world yet.</summary>
    bool isWaiting;

    /// <param name="older">Another address, by which the player knows that server.</param>
    /// <param name="pack">What the client fetches at its start, if anything.</param>
    /// <exception cref="FormatException">He was never there.</exception>
    public HomeSearch(string? address, string? older, PackFolder? pack)
    {
        (this.pack, said) = (pack, older == null ? null : Recall(older));
        var former = said == null ? null : new FormerServer(Note(said, PlaceNote, said), Note(said, KeyNote));
        // Now: the client will soon look elsewhere for its content.
        var options = ServerCommand.Home with { PackFolder = pack?.Server, Leaving = leaving.Token };
        // Once told, it begins anew only where the player was at home, however he had written it.
        begin = () => Task.Run(() => HomeVisit.Begin(options, told == null ? address : null, told != null, former));
        visit = begin();
    }

    /// <summary>Begins to look for it, if nobody does.</summary>
    public bool IsKnown => (visit ??= begin()).IsCompleted;

    HomeVisit Visit
    {
        get
        {
            visit ??= begin();
            try
            {
                var home = visit.GetAwaiter().GetResult();
                ShortWay.Host = new Uri(home.Invitation.Pages).IdnHost;
                return home;
            }
            catch
            {
                // Whoever asks again gets another try.
                visit = null;
                throw;
            }
        }
    }

    /// <summary>Call it before the client's first scene.</summary>
    public void LeadToBundles()
    {
        if (pack == null) return;
        HomeVisit? home = null;
        try
        {
            home = Visit;
        }
        catch
        {
            // The player hears of it from Tell, which asks again.
        }
        if (home is { IsOwn: true })
        {
            pack.Tell(home.Invitation.Pages, home.Invitation.Pages);
            return;
        }
        FolderPages bundles = new(pack.Server);
        files = new WebServer(false, 0, request => request.Path == "/ServerList.xml" ? WebReply.Text("") : bundles.Answer(request)).Start();
        var here = $"http://127.0.0.1:{files.Port}/";
        pack.Tell(here, home?.Invitation.Pages ?? here);
    }

    /// <summary>Call it when the client's tables are there, before the first login.</summary>
    public void Tell()
    {
        var home = Visit;
        if (told == null)
        {
            EventManager.AddListener(EventConst.ON_SDK_LOGIN_SUCCESS, _ => isWaiting = true);
            EventManager.AddListener(EventConst.ON_ENTER_WORLD, _ => Enter());
        }
        (told, place) = (home.Invitation, home.Address);
        (PlayedServer.Address, PlayedServer.IsHomeAt) = (said ?? KnownAt(place), IsHomeAt);
        foreach (var table in told.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = told.PublicKey;
    }

    static string Note(string server, string kind, string otherwise = "") => StoredSettings.GetText(PlayedServer.SettingAt(server, kind), otherwise);

    /// <summary>By an older address, if the player has said so and was in that world since.</summary>
    static string KnownAt(string address) => address == "" ? "" : CFG.Servers.FirstOrDefault(server => Note(server, PlaceNote) == address) ?? address;

    static string Recall(string typed)
    {
        var all = CFG.Servers.ToList();
        if (HomeVisit.NameOf(typed) is { } name && (all.Contains(name) ? name : KnownAt(name)) is var known && all.Contains(known)) return known;
        throw new FormatException($"You have never played at {typed}{(all.Count == 0 ? "" : $", but at {string.Join(", ", all)}")}");
    }

    void Enter()
    {
        isWaiting = false;
        if (place == "") return;
        // Whom he was there before comes back by "--was" only.
        if (KnownAt(place) is var before && before != PlayedServer.Address) StoredSettings.Delete(PlayedServer.SettingAt(before, PlaceNote));
        StoredSettings.Set(PlayedServer.Setting(PlaceNote), place);
        StoredSettings.Set(PlayedServer.Setting(KeyNote), told!.PublicKey);
    }

    /// <summary>Asked on the game's own thread.</summary>
    Task<bool> IsHomeAt(string host, int port)
    {
        if (!IsKnown) return Task.FromResult(false);
        // It ended with another window, or couldn't start yet. One that ran alone may come back, unless the player waits at the title.
        if (visit is not { IsCompletedSuccessfully: true, Result: var home } || home.HasEnded && (home.IsBorrowed || isWaiting))
        {
            visit = begin();
            return Task.FromResult(false);
        }
        // It has begun anew since, perhaps at other ports.
        if (Visit.Invitation != told)
        {
            Tell();
            ServerManager.Instance.Init();
        }
        return Visit.IsHomeAt(host, port);
    }

    /// <summary>Ends a server that this game started.</summary>
    public void Dispose()
    {
        files?.Dispose();
        leaving.Cancel();
        if (visit?.ContinueWith(task => task.IsCompletedSuccessfully).Result == true) visit.Result.Dispose();
    }
}
