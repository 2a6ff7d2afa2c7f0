using System;
using System.Collections.Generic;
using Logger;

namespace Foundation.Tests.Tables;

/// <summary>Collects what the platform log gets while a test runs.</summary>
sealed class LogLines : List<string>, IDisposable
{
    readonly Action<string> before = PlatformLog.Sink;

    public LogLines() => PlatformLog.Sink = Add;

    public void Dispose() => PlatformLog.Sink = before;
}
