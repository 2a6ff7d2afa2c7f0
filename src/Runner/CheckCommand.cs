/*
 * Checks a content folder, the app's own if none is named, prints each fault and their number, and
 * returns 0 only without faults.
 */
using System;
using System.IO;
using Platform.Devices;

namespace Runner;

public sealed class CheckCommand : Command
{
    public override string Form => "check [FOLDER]";
    public override string Help => "what is wrong in the tables, triggers, scripts, templates and words of a content folder";

    public override int Run(Arguments given)
    {
        var folder = Path.GetFullPath(given[0] ?? App.ContentFolder);
        // Stops here, so that a mistyped path isn't reported as faulty content.
        if (!Directory.Exists(folder)) throw new FormatException($"There is no folder {folder}");
        var faults = ContentCheck.Run(folder);
        foreach (var fault in faults) Console.WriteLine(fault);
        Console.WriteLine(faults.Count switch { 0 => "all is well", 1 => "1 fault", var count => $"{count} faults" });
        return faults.Count == 0 ? 0 : 1;
    }
}
