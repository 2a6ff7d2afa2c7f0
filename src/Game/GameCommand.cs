/*
 * Starts the game with a home server, which is sought while the window opens. HomeSearch begins
 * its search in its constructor, Show then opens the window, and the start callback leads the
 * client to its bundles and loads the first scene. The search is disposed when Show returns, which
 * ends a server that it started.
 */
using System;
using HotFix;
using Platform.Core;
using Runner;

/// <summary>The game itself: what ./play does alone.</summary>
sealed class GameCommand : ClientCommand
{
    public override string Form => "";
    public override string Help => "the game";
    public override bool IsForPlayers => true;
    public override (string, string)[] Options =>
        [("--server ADDRESS", "plays on the home server of another machine"), ("--was ADDRESS", "with it: where that server was when you played on it before"),
            ("--bundles", "fetches the game in bundles first, as far as they have changed")];

    public override int Run(Arguments given)
    {
        var pack = given.Has("--bundles") ? new PackFolder(PackFolder.Usual) : null;
        if (pack is { Exists: false }) throw new FormatException($"There are no bundles in {PackFolder.Usual}. ./play --bundles makes them.");
        // The home server keeps its accounts there, too.
        Setup.UseFolder(given["--data"]);
        if (given.Has("--was") && !given.Has("--server")) throw new FormatException("--was needs --server");
        using HomeSearch home = new(given["--server"], given["--was"], pack);
        return Show(given, () =>
        {
            // Before the scene is loaded, as the client must know by then where its bundles are.
            // Tell is only handed over here: it needs the client's tables, which aren't read yet.
            home.LeadToBundles();
            (Launcher.TablesRead, Launcher.IsWayKnown) = (home.Tell, () => home.IsKnown);
            Scenes.Load("Launch");
        }, pack);
    }
}
