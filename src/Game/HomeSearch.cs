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
    /// <summary>Of a setting: the server's public key, by which it is known again at another address.</summary>
    const string KeyNote = "ServerKey";

    readonly PackFolder? pack;
    readonly Func<Task<HomeVisit>> begin;
    readonly CancellationTokenSource leaving = new();
    Task<HomeVisit>? visit;
    Invitation? told;
    WebServer? files;
    /// <summary>The player has asked to be let in, and isn't in the world yet.</summary>
    bool isWaiting;

    /// <param name="older">Another address, by which the player knows that server.</param>
    /// <param name="pack">What the client fetches at its start, if anything.</param>
    /// <exception cref="FormatException">He was never there.</exception>
    public HomeSearch(string? address, string? older, PackFolder? pack)
    {
        var former = older == null ? null : Former(older);
        this.pack = pack;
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
        told = home.Invitation;
        (PlayedServer.Address, PlayedServer.IsHomeAt) = (home.Address, IsHomeAt);
        foreach (var table in told.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = told.PublicKey;
    }

    static FormerServer Former(string typed)
    {
        var known = CFG.Servers.ToList();
        if (HomeVisit.NameOf(typed) is { } name && known.Contains(name)) return new(name, StoredSettings.GetText(PlayedServer.SettingAt(name, KeyNote)));
        throw new FormatException($"You have never played at {typed}{(known.Count == 0 ? "" : $", but at {string.Join(", ", known)}")}");
    }

    void Enter()
    {
        isWaiting = false;
        if (PlayedServer.Address != "") StoredSettings.Set(PlayedServer.Setting(KeyNote), told!.PublicKey);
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
