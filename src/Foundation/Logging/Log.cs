using System;
using System.Globalization;

namespace Logger;

/// <summary>What the battle simulation and its tables say while they run; silent unless somebody sets <see cref="enable"/>.</summary>
/// <remarks>What must never get lost (bad files, caught errors) goes to <see cref="PlatformLog"/> instead.</remarks>
public static class Log
{
    public static bool enable;

    public static void Debug(string format, params object?[] args)
    {
        if (enable) PlatformLog.Write(Format("<color=#00ff00>LocalServerLog====> " + format + " </color>", args));
    }

    public static void Warn(string format, params object?[] args)
    {
        if (enable) PlatformLog.Warn(Format("LocalServerWarning====> " + format, args));
    }

    public static void Alert(string format, params object?[] args)
    {
        if (enable) PlatformLog.Error(Format("LocalServerAlert====> " + format, args));
    }

    // The rest is silent even when enabled. Callers rely on the names only.
    public static void Debug(object? obj) { }
    public static void Warn(object? obj) { }
    public static void Alert(object? obj) { }
    public static void Info(string format, params object?[] args) { }
    public static void Write(object? obj) { }
    public static void Write(string format, params object?[] args) { }
    public static void WriteLine(object? obj) { }
    public static void WriteLine(string format, params object?[] args) { }
    public static void DebugLine(object? obj) { }
    public static void DebugLine(string format, params object?[] args) { }
    public static void WarnLine(object? obj) { }
    public static void WarnLine(string format, params object?[] args) { }
    public static void ExcepLine(object? obj) { }
    public static void ExcepLine(string format, params object?[] args) { }
    public static void Error(object? obj) { }
    public static void Error(string format, params object?[] args) { }
    public static void ErrorLine(object? obj) { }
    public static void ErrorLine(string format, params object?[] args) { }
    public static void Close() { }

    // A text with stray braces must not stop the battle that logs it.
    static string Format(string format, object?[] args)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, format, args);
        }
        catch (FormatException)
        {
            return format;
        }
    }
}
