using System;
using System.Collections.Generic;
using System.Threading;

namespace Scripting;

/// <summary>Stops scripts that never end or take all memory.</summary>
/// <remarks>Counting instructions halves the interpreter's speed, so a call is only counted once it has run
/// for longer than any honest one.</remarks>
sealed class Watchdog : IDisposable
{
    /// <summary>Ends the message of a stopped script: the interpreter raises the error itself, with a fixed text.</summary>
    public const char Mark = '\x03';

    /// <summary>Milliseconds.</summary>
    const int Step = 20, Honest = 1000;

    static readonly nint raise = Native.Address("luaL_error");
    readonly Timer timer;
    readonly Lock gate = new();

    /// <summary>The main thread of the script, then the coroutines that now run inside one another, each held by a
    /// reference: an error may come in between and keep one from being taken off.</summary>
    readonly List<(nint Thread, int Reference)> threads;
    volatile int depth, call;
    /// <summary>Instructions until the script is stopped; 0 while nobody counts.</summary>
    volatile int count;
    int seen = -1;
    long since;
    bool closed;

    public Watchdog(nint l)
    {
        threads = [(l, 0)];
        timer = new Timer(_ => Look(), null, Step, Step);
    }

    public int Limit { get; set; } = 100_000_000;
    /// <summary>Kilobytes.</summary>
    public int MemoryLimit { get; set; } = 256 << 10;
    public TimeSpan TimeLimit { get; set; } = TimeSpan.FromSeconds(30);

    public bool IsIdle => depth == 0;

    /// <summary>Why the present call, or the last one, was stopped.</summary>
    public string Reason { get; private set; } = "";
    public bool WantsMemory { get; private set; }

    public void Enter()
    {
        if (depth++ > 0) return;
        call++;
        if (count != 0 || threads.Count > 1) Rest();
    }

    public void Leave() => depth--;

    /// <summary>Nothing runs any more, so nothing is held nor counted.</summary>
    public void Rest()
    {
        while (threads.Count > 1) LeaveCoroutine();
        lock (gate)
        {
            (count, WantsMemory) = (0, false);
            SetHook(threads[0].Thread);
        }
    }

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
    // is being marked, so no call is touched that could still be an honest one, however slow the machine.
    void Look()
    {
        lock (gate)
        {
            if (closed || depth == 0 || count == 1) return;
            var now = Environment.TickCount64;
            if (seen != call) (seen, since) = (call, now);
            if (Native.lua_gc(threads[0].Thread, 3) > MemoryLimit)
            {
                WantsMemory = true;
                Stop(1, $"it took more than {MemoryLimit >> 10} MB");
            }
            else if (now - since > TimeLimit.TotalMilliseconds) Stop(1, $"still running after {TimeLimit.TotalSeconds:0} seconds");
            else if (count == 0 && now - since >= Honest) Stop(Limit, $"still running after {Limit} instructions");
        }
    }

    void Stop(int after, string reason)
    {
        (count, Reason) = (after, reason);
        foreach (var (thread, _) in threads) SetHook(thread);
    }

    void SetHook(nint thread) => Native.lua_sethook(thread, count != 0 ? raise : 0, count != 0 ? Native.MaskCount : 0, count);
}
