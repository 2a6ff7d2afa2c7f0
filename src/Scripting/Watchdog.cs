using System;
using System.Collections.Generic;
using System.Threading;

namespace Scripting;

/// <summary>Stops scripts that never end.</summary>
/// <remarks>Counting instructions halves the interpreter's speed, so a call is only counted once it has run
/// for longer than any honest one.</remarks>
sealed class Watchdog : IDisposable
{
    /// <summary>Ends the message of a stopped script: the interpreter raises the error itself, with a fixed text.</summary>
    public const char Mark = '\x03';

    static readonly nint raise = Native.Address("luaL_error");
    readonly Timer timer;
    readonly Lock gate = new();

    /// <summary>The main thread of the script, then the coroutines that now run inside one another.</summary>
    readonly List<nint> threads;
    volatile int depth, call;
    volatile bool counting;
    int seen = -1;
    bool closed;

    public Watchdog(nint l)
    {
        threads = [l];
        timer = new Timer(_ => Look(), null, 100, 100);
    }

    public int Limit { get; set; } = 500_000_000;
    public bool IsIdle => depth == 0;

    public void Enter()
    {
        if (depth++ > 0) return;
        call++;
        if (!counting) return;
        counting = false;
        SetHook(threads[0]);
    }

    public void Leave() => depth--;

    public void EnterCoroutine(nint coroutine)
    {
        lock (gate)
        {
            threads.Add(coroutine);
            // It keeps its hook from the last time, or from the coroutine that made it.
            SetHook(coroutine);
        }
    }

    public void LeaveCoroutine()
    {
        lock (gate) threads.RemoveAt(threads.Count - 1);
    }

    public void Dispose()
    {
        lock (gate) closed = true;
        timer.Dispose();
    }

    // The interpreter allows setting a hook while another thread runs it.
    void Look()
    {
        lock (gate)
        {
            if (closed || depth == 0 || counting) return;
            if (seen == call)
            {
                counting = true;
                foreach (var thread in threads) SetHook(thread);
            }
            seen = call;
        }
    }

    void SetHook(nint thread) => Native.lua_sethook(thread, counting ? raise : 0, counting ? Native.MaskCount : 0, counting ? Limit : 0);
}
