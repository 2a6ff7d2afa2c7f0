using System;
using System.Threading;

namespace Scripting;

/// <summary>Stops scripts that never end.</summary>
/// <remarks>Counting instructions halves the interpreter's speed, so a call is only counted once it has run
/// for longer than any honest one. Coroutines have hooks of their own and are counted from the start.</remarks>
sealed class Watchdog : IDisposable
{
    /// <summary>Ends the message of a stopped script: the interpreter raises the error itself, with a fixed text.</summary>
    public const char Mark = '\x03';

    static readonly nint raise = Native.Address("luaL_error");
    readonly nint l;
    readonly Timer timer;
    readonly Lock closing = new();
    volatile int depth, call;
    volatile bool counting;
    int seen = -1;
    bool closed;

    public Watchdog(nint l)
    {
        this.l = l;
        timer = new Timer(_ => Look(), null, 100, 100);
    }

    public int Limit { get; set; } = 500_000_000;

    public void Enter()
    {
        if (depth++ > 0) return;
        call++;
        if (!counting) return;
        counting = false;
        Native.lua_sethook(l, 0, 0, 0);
    }

    public void Leave() => depth--;

    public void WatchAlways(nint coroutine) => Native.lua_sethook(coroutine, raise, Native.MaskCount, Limit);

    public void Dispose()
    {
        lock (closing) closed = true;
        timer.Dispose();
    }

    // The interpreter allows setting a hook while another thread runs it.
    void Look()
    {
        lock (closing)
        {
            if (closed || depth == 0 || counting) return;
            if (seen == call)
            {
                counting = true;
                Native.lua_sethook(l, raise, Native.MaskCount, Limit);
            }
            seen = call;
        }
    }
}
