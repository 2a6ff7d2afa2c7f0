/*
 * Captures what Log writes by swapping the shared PlatformLog.Sink for a list, and restores sink
 * and switch after each test.
 */
using System;
using System.Collections.Generic;
using Logger;

public sealed class LogTests : IDisposable
{
    readonly List<string> written = [];
    readonly Action<string> sink = PlatformLog.Sink;

    public LogTests() => PlatformLog.Sink = written.Add;

    public void Dispose()
    {
        PlatformLog.Sink = sink;
        Log.enable = false;
    }

    [Fact]
    public void Writes_only_while_enabled()
    {
        Log.Warn("no such {0}", 5);
        Assert.Empty(written);
        Log.enable = true;
        Log.Debug("x={0}", 5);
        // A stray brace makes formatting fail, and the raw text is written instead of an exception
        // reaching the caller.
        Log.Warn("half { of a {0}", 5);
        Log.Error("silent {0}", 5);
        Assert.Equal(["<color=#00ff00>LocalServerLog====> x=5 </color>", "LocalServerWarning====> half { of a {0}"], written);
    }
}
