using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Devices;

public enum LogLevel { Info, Warning, Error }

/// <summary>Where the engine layer reports to; the program sets the sink.</summary>
public static class EngineLog
{
    public static Action<LogLevel, string> Sink { get; set; } = ToConsole;
    public static bool Enabled { get; set; } = true;

    /// <summary>When the lines of <see cref="Repeated"/> were last written, in real seconds.</summary>
    static readonly Dictionary<string, float> written = [];

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>An error that may come in every frame: the same line is written once a second at most.</summary>
    public static void Repeated(string text)
    {
        if (written.TryGetValue(text, out var last) && Time.RealNow - last is >= 0 and < 1) return;
        if (written.Count == 100) written.Clear();
        written[text] = Time.RealNow;
        Error(text);
    }

    static void Write(LogLevel level, string text)
    {
        if (Enabled) Sink(level, text);
    }

    static void ToConsole(LogLevel level, string text) => Console.Error.WriteLine($"{level}: {text}");
}
