/*
 * Plays a recorded battle in the client's window. Check reads the file first, so that one that
 * can't be played is refused before a window opens.
 */
using System;
using System.IO;
using Message.Gate.Protocol.GateC;
using Platform.Devices;
using Runner;

sealed class ReplayCommand : ClientCommand
{
    public override string Form => "replay FILE";
    public override string Help => "a battle that the game kept in its folder BattleVideo, without a server";

    public override int Run(Arguments given)
    {
        var file = Path.GetFullPath(given[0]!);
        if (!File.Exists(file)) throw new FormatException($"There is no file {file}");
        // Three cases: without a fault it plays and gives the window's result; with a fault but a
        // readable beginning it warns, plays what there is and gives 1; without a beginning it
        // throws.
        var (fault, canBegin) = Check(file);
        if (!canBegin) throw new FormatException($"{file} is no battle that the game kept: {fault} (What battle --record writes is for --compare.)");
        if (fault != null) Console.Error.WriteLine($"{file} is cut off: {fault}");
        var result = Show(given, () => ZoneStart.Replay(file));
        return fault == null ? result : 1;
    }

    static (string? Fault, bool CanBegin) Check(string file)
    {
        GateCIdGenerator.GenerateId();
        // What is wrong is told once.
        EngineLog.Enabled = false;
        try
        {
            using var reader = ReplayReader.Check(file);
            return (reader.Fault, reader.Info != null);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // A file that can't be read is told in the same way as one that is no battle.
            return (e.Message, false);
        }
        finally
        {
            // Also after a failure, so that the replay itself logs again.
            EngineLog.Enabled = true;
        }
    }
}
