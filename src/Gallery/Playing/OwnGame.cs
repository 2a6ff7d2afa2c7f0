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
    // The next two ports belong to it as well, and clients know them: a server that comes back must have the same.
    int port = Random.Shared.Next(10_000, 30_000);

    /// <param name="folder">For accounts, settings and downloads: an empty one is that of a newcomer.</param>
    public OwnGame(string content, string folder, LocalizationType language = LocalizationType.CN)
    {
        (this.content, this.folder, Language) = (content, folder, language);
        StartServer();
        StartClient();
    }

    /// <summary>Plays in the player's place.</summary>
    public Hand Hand { get; private set; } = null!;
    public LocalizationType Language { get; }
    /// <summary>Seconds of game time; they go on over the ends of clients.</summary>
    public float Now => clock.Seconds;

    public void StartServer()
    {
        home = new(new(content, Path.Combine(folder, "home")) { Port = port, Clock = clock });
        port = home.Port;
    }

    /// <param name="isKilled">It can write down nothing more.</param>
    public void StopServer(bool isKilled = false)
    {
        if (isKilled) home?.Break();
        home?.Dispose();
        home = null;
    }

    /// <summary>Ends the one that runs. The next one begins on the same folder.</summary>
    /// <param name="isKilled">It isn't told of its end.</param>
    public void StartClient(bool isKilled = false)
    {
        if (isKilled) ClientRun.Reset();
        else client?.Dispose();
        Screen.Window = Hand = new(window);
        client = new(content, Path.Combine(folder, "data"));
        // Battles end by this clock.
        LocalClock.Hold(clock.GetUtcNow().LocalDateTime);
        Launcher.TablesRead = Invite;
        LocalizationUtil.SetLocalizationType(Language);
        App.IsDrawn = false;
    }

    /// <inheritdoc cref="Home.TurnTo"/>
    public bool TurnTo(int uid, int task) => home!.TurnTo(uid, task);

    /// <summary>The server's clock goes on to the same hour of tomorrow.</summary>
    public void PassDay() => clock.Pass(86400);

    /// <summary>A frame without a window.</summary>
    public void Step(float seconds) => FrameLoop.Step(seconds);

    /// <summary>After each frame.</summary>
    public void Tick()
    {
        clock.Pass(Time.UnscaledDelta);
        LocalClock.Tick(Time.UnscaledDelta);
        home?.Step();
        // Else hours would pass until the network answers. Battles need none before their end, and a key takes its time.
        if (NET.Protocol is { NeedsKey: true } && NET.IsConnectedToGate) Thread.Sleep(TimeSpan.FromSeconds(Time.UnscaledDelta));
        else if (BattleClientManager.CurDungeonMap is not { Reported: false }) Thread.Sleep(2);
        // Whoever has left the game comes back.
        if (App.IsQuitting) StartClient();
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
        PlayedServer.Address = "";
        foreach (var table in invitation.Tables) DataListManager.Inst.Parse(null, table);
        NET.GAME_RES.PublicKey = invitation.PublicKey;
    }
}
