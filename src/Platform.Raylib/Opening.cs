using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>Where no window can open, the library says so and goes on until it falls. Its word ends the program before that.</summary>
static unsafe class Opening
{
    const string Failure = "Failed to initialize", Reason = "Description: ";

    static readonly List<string> warnings = [];

    public static void Open(int width, int height, string title)
    {
        Ray.SetTraceLogCallback(&Hear);
        Ray.InitWindow(width, height, title);
        Ray.SetTraceLogCallback(null);
        foreach (var warning in warnings) Console.Error.WriteLine(warning);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        var said = Logging.GetLogMessage((nint)text, (nint)values);
        if (!said.Contains(Failure, StringComparison.Ordinal))
        {
            warnings.Add(said);
            return;
        }
        var why = warnings.Find(one => one.Contains(Reason, StringComparison.Ordinal)) ?? said;
        Console.Error.WriteLine($"No window can be opened here: {why[(why.IndexOf(Reason, StringComparison.Ordinal) is var at and >= 0 ? at + Reason.Length : 0)..]}");
        Environment.Exit(1);
    }
}
