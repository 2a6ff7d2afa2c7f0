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

    /// <summary>The main thread of the script, then the coroutines that now run inside one another, each held by a
    /// reference: an error may come in between and keep one from being taken off.</summary>
    readonly List<(nint Thread, int Reference)> threads;
    volatile int depth, call;
    volatile bool counting;
    int seen = -1;
    bool closed;

    public Watchdog(nint l)
    {
        threads = [(l, 0)];
        timer = new Timer(_ => Look(), null, 100, 100);
    }

    public int Limit { get; set; } = 100_000_000;
    public bool IsIdle => depth == 0;

    public void Enter()
    {
        if (depth++ > 0) return;
        call++;
        while (threads.Count > 1) LeaveCoroutine();
        if (!counting) return;
        counting = false;
        SetHook(threads[0].Thread);
    }

    public void Leave() => depth--;

    /// <summary>Takes the coroutine from the top of the stack.</summary>
    public void EnterCoroutine(nint l)
    {
        var coroutine = Native.lua_tothread(l, -1);
        var reference = Native.luaL_ref(l, Native.RegistryIndex);
        lock (gate)
        {
            threads.Add((coroutine, reference));
            // It keeps its hook from the last time, or from the coroutine that made it.
            SetHook(coroutine);
        }
    }

    public void LeaveCoroutine()
    {
        if (threads.Count == 1) return;
        var reference = threads[^1].Reference;
        lock (gate) threads.RemoveAt(threads.Count - 1);
        Native.luaL_unref(threads[0].Thread, Native.RegistryIndex, reference);
    }

    public void Dispose()
    {
        lock (gate) closed = true;
        timer.Dispose();
    }

    // Made for signal handlers, which stop the thread that runs the script. From beside it, a frame may end while it
    // is being marked, so no call is touched that could still be an honest one.
    void Look()
    {
        lock (gate)
        {
            if (closed || depth == 0 || counting) return;
            if (seen == call)
            {
                counting = true;
                foreach (var (thread, _) in threads) SetHook(thread);
            }
            seen = call;
        }
    }

    void SetHook(nint thread) => Native.lua_sethook(thread, counting ? raise : 0, counting ? Native.MaskCount : 0, counting ? Limit : 0);
}
