using System;
using System.Threading.Tasks;
using DataProperty;
using HomeServer;
using HotFix;
using Runner;

/// <summary>Finds or starts the home server while the window opens, and tells the client the way.</summary>
sealed class WayHome : IDisposable
{
    readonly PackFolder? pack;
    readonly Func<Task<HomeVisit>> begin;
    Task<HomeVisit>? visit;
    WebServer? files;

    /// <param name="pack">What the client fetches at its start, if anything.</param>
    public WayHome(string? address, PackFolder? pack)
    {
        this.pack = pack;
        // Now: the client will soon look elsewhere for its content.
        var options = ServerCommand.Home with { PackFolder = pack?.Server };
        begin = () => Task.Run(() => HomeVisit.Begin(options, address));
        visit = begin();
    }

    HomeVisit Visit
    {
        get
        {
            visit ??= begin();
            try
            {
                return visit.GetAwaiter().GetResult();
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
        var home = Visit;
        if (!home.IsOwn) files = new WebServer(false, 0, new FolderPages(pack.Server).Answer).Start();
        pack.Tell(files == null ? home.Invitation.Pages : $"http://127.0.0.1:{files.Port}/", home.Invitation.Pages);
    }

    /// <summary>Call it when the client's tables are there, before the first login.</summary>
    public void Tell()
    {
        var invitation = Visit.Invitation;
        PlayedServer.Address = Visit.Address;
        foreach (var table in invitation.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = invitation.PublicKey;
    }

    /// <summary>Ends a server that this game started.</summary>
    public void Dispose()
    {
        files?.Dispose();
        if (visit?.ContinueWith(task => task.IsCompletedSuccessfully).Result == true) visit.Result.Dispose();
    }
}
