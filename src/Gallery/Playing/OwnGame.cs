using System;
using System.IO;
using System.Threading;
using Battle;
using DataProperty;
using HomeServer;
using Platform.Core;
using Platform.Devices;
using ServerShared;

namespace Gallery.Playing;

/// <summary>The whole client beside a home server of its own, as a player meets them. It isn't drawn unless somebody asks for it.</summary>
public sealed class OwnGame : IDisposable
{
    readonly string content, folder;
    readonly GameClock clock = new();
    readonly IWindow window = Screen.Window;
    Home? home;
    ClientRun? client;
    int port;

    readonly LocalizationType language;

    /// <param name="folder">For accounts, settings and downloads: an empty one is that of a newcomer.</param>
    public OwnGame(string content, string folder, LocalizationType language = LocalizationType.CN)
    {
        (this.content, this.folder, this.language) = (content, folder, language);
        StartServer();
        StartClient();
    }

    /// <summary>Plays in the player's place.</summary>
    public Hand Hand { get; private set; } = null!;
    public bool HasServer => home != null;

    public void StartServer()
    {
        home = new(new(content, Path.Combine(folder, "home")) { Port = port, Clock = clock });
        port = home.Port;
    }

    public void StopServer()
    {
        home?.Dispose();
        home = null;
    }

    public void StartClient()
    {
        client?.Dispose();
        Screen.Window = Hand = new(window);
        client = new(content, Path.Combine(folder, "data"));
        // Battles end by this clock.
        LocalClock.Hold(clock.GetUtcNow().LocalDateTime);
        Launcher.TablesRead = Invite;
        LocalizationUtil.SetLocalizationType(language);
        App.IsDrawn = false;
    }

    /// <inheritdoc cref="Home.TurnTo"/>
    public bool TurnTo(int uid, int task) => home!.TurnTo(uid, task);

    /// <summary>The server's clock goes on to the same hour of tomorrow.</summary>
    public void PassDay() => clock.Pass(86400);

    /// <summary>A frame without a window.</summary>
    public void Step(float seconds)
    {
        FrameLoop.Step(seconds);
        // Else hours would pass until the network answers. Battles need none before their end.
        if (BattleClientManager.CurDungeonMap is not { Reported: false }) Thread.Sleep(2);
    }

    /// <summary>After each frame.</summary>
    public void Tick()
    {
        clock.Pass(Time.UnscaledDelta);
        LocalClock.Tick(Time.UnscaledDelta);
        home?.Step();
    }

    public void Dispose()
    {
        client?.Dispose();
        StopServer();
        LocalClock.Release();
        Screen.Window = window;
    }

    void Invite()
    {
        var invitation = Invitation.Ask($"127.0.0.1:{port}").Result ?? throw new IOException("the home server doesn't answer");
        foreach (var table in invitation.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = invitation.PublicKey;
    }
}
