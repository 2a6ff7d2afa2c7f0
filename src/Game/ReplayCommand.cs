using System;
using System.IO;
using Runner;

sealed class ReplayCommand : ClientCommand
{
    public override string Form => "replay FILE";
    public override string Help => "a kept battle, without a server";

    public override int Run(Arguments given)
    {
        var file = Path.GetFullPath(given[0]!);
        return File.Exists(file) ? Show(given, () => ZoneStart.Replay(file)) : throw new FormatException($"There is no file {file}");
    }
}
