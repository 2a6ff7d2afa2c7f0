/*
 * Puts itself in front of the current log sink, notes each text and passes it on, until Dispose
 * puts the earlier sink back.
 */
using System;
using System.Collections.Generic;
using Platform.Devices;

namespace Platform.Tests;

/// <summary>Collects the log while it lives.</summary>
sealed class Logged : IDisposable
{
    /// <summary>
    /// Read before the constructor's body replaces the sink.
    /// </summary>
    readonly Action<LogLevel, string> before = EngineLog.Sink;

    public Logged() => EngineLog.Sink = (level, text) =>
    {
        Lines.Add(text);
        if (level != LogLevel.Info) Faults.Add(text);
        before(level, text);
    };

    public List<string> Lines { get; } = [];
    /// <summary>Without what is only told.</summary>
    public List<string> Faults { get; } = [];

    public void Dispose() => EngineLog.Sink = before;
}
