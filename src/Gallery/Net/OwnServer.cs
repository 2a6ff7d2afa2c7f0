using System;
using System.IO;
using DataProperty;
using HomeServer;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Gallery.Net;

/// <summary>A home server within the scene, with a new folder for its accounts. It ends with the scene.</summary>
sealed class OwnServer : Script
{
    readonly TemporaryFolder folder = new("home");
    Home? home;

    public bool IsOpen => home != null;

    /// <summary>Starts it and tells the client the way, as the program does before the login.</summary>
    public void Begin()
    {
        home = new(new(App.ContentFolder, folder.Path) { Port = 0, Clock = new FrameClock() });
        var invitation = Invitation.Ask($"127.0.0.1:{home.Port}").Result ?? throw new IOException("the home server doesn't answer");
        foreach (var table in invitation.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = invitation.PublicKey;
        ServerManager.Instance.Init();
    }

    public void End()
    {
        home?.Dispose();
        home = null;
    }

    protected override void OnUpdate() => home?.Step();

    protected override void OnDestroy()
    {
        End();
        folder.Dispose();
    }
}
