using System;
using System.Collections.Generic;
using Platform.Devices;

namespace Platform.Tests;

/// <summary>Collects the log while it lives.</summary>
sealed class Logged : IDisposable
{
    readonly Action<LogLevel, string> before = EngineLog.Sink;

    public Logged() => EngineLog.Sink = (_, text) => Lines.Add(text);

    public List<string> Lines { get; } = [];

    public void Dispose() => EngineLog.Sink = before;
}
