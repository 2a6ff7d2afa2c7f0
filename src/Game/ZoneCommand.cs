using System;
using System.Globalization;
using Platform.Devices;
using Runner;

sealed class ZoneCommand : ClientCommand
{
    public override string Form => "zone ID";
    public override string Help => "straight into one map, without a server";

    public override int Run(Arguments given)
    {
        if (!int.TryParse(given[0], CultureInfo.InvariantCulture, out var zone)) throw new FormatException("zone takes the number of a row of the table Zone");
        var exists = false;
        var result = Show(given, () =>
        {
            exists = ZoneStart.Begin(zone);
            if (!exists) App.Quit();
        });
        return exists ? result : throw new FormatException($"There is no zone {zone}.");
    }
}
