using System;

namespace Logger;

/// <summary>The log that is always written: bad files, broken rows, errors that were caught.</summary>
/// <remarks>Secrets (tokens, keys, passwords, device ids) never go here.</remarks>
public static class PlatformLog
{
    public static Action<string> Sink { get; set; } = Console.Error.WriteLine;

    /// <summary>Where errors go; without it they go to <see cref="Sink"/>.</summary>
    public static Action<string>? ErrorSink { get; set; }

    /// <summary>Where warnings go; without it they go to <see cref="Sink"/>.</summary>
    public static Action<string>? WarnSink { get; set; }

    public static void Write(string text) => Sink(text);

    public static void Warn(string text) => (WarnSink ?? Sink)(text);

    public static void Error(string text) => (ErrorSink ?? Sink)(text);
}
