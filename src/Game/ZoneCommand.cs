/*
 * Opens the window straight in the zone whose number is the first argument. Run parses the number,
 * hooks the optional script and gives Show a start action; exists carries that action's outcome
 * out, so an unknown zone becomes an error only after Show has returned.
 */
using System;
using System.Globalization;
using CustomEventSystem;
using Platform.Core;
using Platform.Devices;
using Runner;

sealed class ZoneCommand : ClientCommand
{
    public override string Form => "zone ID";
    public override string Help => "straight into one map, without a server";

    public override (string, string)[] Options =>
        [("--task N", "as far as that step of the story; without it all is open"), ("--then SCRIPT", "a line of script that runs once the place is there")];

    public override int Run(Arguments given)
    {
        if (!int.TryParse(given[0], CultureInfo.InvariantCulture, out var zone)) throw new FormatException("zone takes the number of a row of the table Zone");
        var exists = false;
        // Hooked before Show, which returns only when the window has ended. Post hands the script
        // to the frame loop instead of running it inside the event.
        if (given["--then"] is { } script) EventManager.AddListener(EventConst.PANEL_LOADING_CLOSE, _ => FrameLoop.Post(() => LuaManager.GetMainState()?.DoText(script, "--then")));
        var result = Show(given, () =>
        {
            exists = ZoneStart.Begin(zone, given.Whole("--task", 0));
            if (!exists) App.Quit();
        });
        return exists ? result : throw new FormatException($"There is no zone {zone}.");
    }
}
