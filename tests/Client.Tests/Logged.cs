/*
 * Swaps EngineLog.Sink for a collector of everything but Info and puts the former sink back when
 * disposed, so nested ones must end in reverse order.
 */
using System;
using System.Collections.Generic;
using Platform.Devices;

namespace Client.Tests;

/// <summary>Collects warnings and errors while it lives.</summary>
sealed class Logged : IDisposable
{
    readonly Action<LogLevel, string> before = EngineLog.Sink;

    public Logged() => EngineLog.Sink = (level, text) => { if (level != LogLevel.Info) Lines.Add(text); };

    public List<string> Lines { get; } = [];

    public void Dispose() => EngineLog.Sink = before;
}
