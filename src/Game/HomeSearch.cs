using System;
using System.Collections.Generic;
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
    /// <summary>Settings of a server, kept under the name by which the player is known there, with blanks between several: see <see cref="FormerServer"/>.</summary>
    const string KeyNote = "ServerKey", PlaceNote = "ServerPlace";

    readonly PackFolder? pack;
    /// <summary>What the player reads when that server isn't found.</summary>
    readonly string fault;
    readonly Func<Task<HomeVisit>> begin;
    readonly CancellationTokenSource leaving = new();
    Task<HomeVisit>? visit;
    Invitation? told;
    /// <summary>Where that is, "" at home, and which key it has proved.</summary>
    string place = "", key = "";
    WebServer? files;
    /// <summary>The player has asked to be let in, and isn't in the world yet.</summary>
    bool isWaiting;

    /// <param name="older">Another address, by which the player knows that server.</param>
    /// <param name="pack">What the client fetches at its start, if anything.</param>
    /// <exception cref="FormatException">He was never there.</exception>
    public HomeSearch(string? address, string? older, PackFolder? pack)
    {
        (this.pack, fault) = (pack, address == null ? "HomeError" : older == null ? "ServerError" : "FormerServerError");
        var former = older != null ? Recall(older, address) : address != null ? BackAt(HomeVisit.NameOf(address)) : [];
        // Now: the client will soon look elsewhere for its content.
        var options = ServerCommand.Home with { PackFolder = pack?.Server, Leaving = leaving.Token };
        // Once told, it begins anew only where the player was at home, however he had written it.
        begin = () => Task.Run(() => HomeVisit.Begin(options, told == null ? address : null, told != null, former, older));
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
        Launcher.HomeFault = fault;
        HomeVisit home;
        try
        {
            home = Visit;
        }
        catch (StillThereException there)
        {
            (Launcher.HomeFault, Launcher.HomePlace) = ("StillThereError", there.Place);
            throw;
        }
        if (told == null)
        {
            EventManager.AddListener(EventConst.ON_SDK_LOGIN_SUCCESS, _ => isWaiting = true);
            EventManager.AddListener(EventConst.ON_ENTER_WORLD, _ => Enter());
        }
        (told, place, key) = (home.Invitation, home.Address, home.Key);
        (PlayedServer.Address, PlayedServer.IsHomeAt, PlayedServer.MayBe) = (home.Former?.Name ?? KnownAt(place, key), IsHomeAt, MayBe);
        foreach (var table in told.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = told.PublicKey;
    }

    static List<FormerServer> Known => [.. CFG.Servers.Select(static server => new FormerServer(server, Notes(server, PlaceNote), Notes(server, KeyNote)))];

    static string[] Notes(string server, string kind) =>
        StoredSettings.GetText(PlayedServer.SettingAt(server, kind)).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    static void Note(string server, string kind, IEnumerable<string> notes) => StoredSettings.Set(PlayedServer.SettingAt(server, kind), string.Join(' ', notes));

    /// <summary>By which name he is known to the server that is there now: another's may have taken the place of the one that he met there.</summary>
    static string KnownAt(string address, string key)
    {
        if (address == "") return "";
        // Where he has said to be known by an older address, that counts.
        var here = Known.Where(server => server.Place == address || server.Name == address).OrderBy(server => server.Places.FirstOrDefault() != address).ToList();
        if ((here.Find(server => server.PublicKeys.Contains(key)) ?? here.Find(server => !server.HasKey && server.Place == address)) is { } known) return known.Name;
        var name = address;
        for (var i = 2; CFG.Servers.Contains(name); i++) name = $"{address}-{i}";
        return name;
    }

    /// <summary>Servers that the player has followed there once, and from there to other places.</summary>
    static List<FormerServer> BackAt(string? address) =>
        Known.FindAll(server => server.HasKey && server.Name != address && server.Place != address && server.Places.Contains(address));

    /// <summary>Whether he would be let in by that name. At the place where he met it, it may have lost its key.</summary>
    bool MayBe(string name) =>
        Known.Find(server => server.Name == name) is { } server && (!server.HasKey || server.PublicKeys.Contains(key) || server.Place == place && FormerServer.IsNamedAfter(name, place));

    static List<FormerServer> Recall(string typed, string? address)
    {
        var all = Known;
        // The second server at an address has a name that is none.
        var name = all.Exists(server => server.Name == typed) ? typed : HomeVisit.NameOf(typed);
        // Where he goes to that very address, he says which name he means. Elsewhere any server may be meant that was there; one that can prove it comes first.
        if (HomeVisit.NameOf(address!) == name && all.Find(server => server.Name == name) is { } same) return [same];
        var former = all.Where(server => server.Name == name || server.Places.Contains(name)).OrderBy(server => !server.HasKey).ThenBy(server => server.Name != name).ToList();
        return former.Count > 0 ? former
            : throw new FormatException($"You have never played at {typed}{(all.Count == 0 ? "" : $", but at {string.Join(", ", all.Select(static server => server.Name))}")}");
    }

    void Enter()
    {
        isWaiting = false;
        if (place == "" || PlayedServer.Typed != null) return;
        var name = PlayedServer.Address!;
        // Whom he was there before comes back by "--was" only.
        foreach (var other in Known.Where(server => server.Name != name && server.Places.Contains(place) && (!server.HasKey || server.PublicKeys.Contains(key))))
            Note(other.Name, PlaceNote, other.Places.Where(at => at != place));
        Note(name, PlaceNote, Notes(name, PlaceNote).Prepend(place).Distinct());
        // By his word he may have taken another's server for this one, which has the older key. What has proved one always can.
        Note(name, KeyNote, Notes(name, KeyNote).Where(one => one != FormerServer.NoKey).Append(key).Distinct());
    }

    /// <summary>Asked on the game's own thread.</summary>
    Task<bool> IsHomeAt(string host, int port)
    {
        // Another's. One that proves nothing is taken at its address.
        if (PlayedServer.Address != "") return key == FormerServer.NoKey ? Task.FromResult(true) : told!.IsStillAt(host, port);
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
