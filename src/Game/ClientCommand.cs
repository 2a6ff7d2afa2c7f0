using System;
using HotFix;
using Looks;
using Platform.Core;
using Platform.Devices;
using Runner;

/// <summary>A command that runs the client as its player does.</summary>
abstract class ClientCommand : WindowCommand
{
    public override (string, string)[] FamilyOptions => [.. base.FamilyOptions, DataOption];

    /// <param name="start">Runs once the window is there.</param>
    /// <param name="pack">Where the client plays from bundles.</param>
    protected static int Show(Arguments given, Action start, PackFolder? pack = null)
    {
        Prepare(given, pack);
        return Show(given, start, static () => true);
    }

    protected static void Prepare(Arguments given, PackFolder? pack = null)
    {
        CrashFile.Begin();
        Setup.UseFolder(given["--data"]);
        Setup.Prepare(pack != null);
        pack?.Use();
        // A screen that has shown more pictures a second goes on with them.
        if (!StoredSettings.Has(PlayerPrefsConst.DefaultHighFps)) StoredSettings.Set(PlayerPrefsConst.DefaultHighFps, 1);
    }

    /// <summary>Call it after each frame, also those that aren't drawn: then every picture shows all.</summary>
    protected static void PaintInFull()
    {
        foreach (var hand in Objects.FindComponents<SteadyHand>()) hand.PaintsInFull();
    }
}
