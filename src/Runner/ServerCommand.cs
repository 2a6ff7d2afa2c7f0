/*
 * Starts the home server alone: Run chooses the data folder, then gives ServerRun the options of
 * Home with sharing turned on and opening left to --open.
 */
using System.IO;
using HomeServer;
using Platform.Devices;

namespace Runner;

public sealed class ServerCommand : Command
{
    public override string Form => "server";
    public override string Help => "the home server alone; games on this machine join it";
    public override bool IsForPlayers => true;
    public override (string, string)[] Options => [("--open", "games on other machines can join, too")];
    public override (string, string)[] FamilyOptions => [DataOption];

    /// <summary>The same accounts wherever the server runs: alone, or within the game.</summary>
    public static HomeOptions Home => new(App.ContentFolder, Path.Combine(App.DataFolder, PlayerFolders.Home));

    public override int Run(Arguments given)
    {
        // Home reads App.DataFolder anew at each use, so the folder has to be chosen before it.
        Setup.UseFolder(given["--data"]);
        return ServerRun.Run(Home with { IsShared = true, IsOpen = given.Has("--open") });
    }
}
