/*
 * Hands each message with its level to one replaceable sink, which at first writes to standard
 * error. The switch is read on every call, so turning it off silences a custom sink too, though
 * callers have built their text by then.
 */
using System;

namespace Platform.Devices;

public enum LogLevel { Info, Warning, Error }

/// <summary>Where the engine layer reports to; the program sets the sink.</summary>
public static class EngineLog
{
    public static Action<LogLevel, string> Sink { get; set; } = ToConsole;
    public static bool Enabled { get; set; } = true;

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    static void Write(LogLevel level, string text)
    {
        if (Enabled) Sink(level, text);
    }

    static void ToConsole(LogLevel level, string text) => Console.Error.WriteLine($"{level}: {text}");
}
