using System;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>Where no window can open, the library says so and goes on until it falls. Its word ends the program before that.</summary>
static unsafe class Opening
{
    const string Reason = "Description: ";

    // Without a display; and without OpenGL, a new enough one, or a format that it can draw in.
    static readonly string[] failures = ["Failed to initialize", "Error: 65542 ", "Error: 65543 ", "Error: 65545 ", "Error: 65550 "];

    static string why = "";

    public static void Open(int width, int height, string title)
    {
        Ray.SetTraceLogCallback(&Hear);
        Ray.InitWindow(width, height, title);
        Ray.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        var said = Logging.GetLogMessage((nint)text, (nint)values);
        var at = said.IndexOf(Reason, StringComparison.Ordinal);
        if (at >= 0) why = said[(at + Reason.Length)..];
        if (!Array.Exists(failures, said.Contains))
        {
            Console.Error.WriteLine(said);
            return;
        }
        Console.Error.WriteLine($"No window can be opened here: {(why == "" ? said : why)}");
        Environment.Exit(1);
    }
}
