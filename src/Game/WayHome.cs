using System;
using System.Threading.Tasks;
using DataProperty;
using HomeServer;
using Runner;

/// <summary>Finds or starts the home server while the window opens, and tells the client the way.</summary>
sealed class WayHome(string? address) : IDisposable
{
    readonly Task<HomeVisit> visit = Task.Run(() => HomeVisit.Begin(ServerCommand.Home, address));

    /// <summary>Call it when the client's tables are there, before the first login.</summary>
    public void Tell()
    {
        var invitation = visit.GetAwaiter().GetResult().Invitation;
        foreach (var table in invitation.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = invitation.PublicKey;
    }

    /// <summary>Ends a server that this game started.</summary>
    public void Dispose()
    {
        if (visit.ContinueWith(task => task.IsCompletedSuccessfully).Result) visit.Result.Dispose();
    }
}
