using System;

namespace Scripting;

/// <summary>Drives the work that scripts do in every frame, and collects their garbage in small steps.</summary>
public sealed class FramePump
{
    /// <summary>Kilobytes of new garbage that are worth a round of the collector.</summary>
    const int Growth = 64;

    readonly LuaState state;
    readonly LuaFunction frame, lateFrame, fixedStep;
    // Kilobytes after the last round, and those at which the next one begins.
    int kept, collectAt;

    internal FramePump(LuaState state, LuaTable host)
    {
        this.state = state;
        frame = host.Get<LuaFunction>("frame")!;
        lateFrame = host.Get<LuaFunction>("lateFrame")!;
        fixedStep = host.Get<LuaFunction>("fixedStep")!;
    }

    /// <summary>Gets the errors of single listeners; the others still run.</summary>
    public Action<ScriptException> ReportError { get; set; } = e => Console.Error.WriteLine(e.Message);

    public void Update(float delta, float unscaledDelta) => Walk(frame.Begin().With(delta).With(unscaledDelta));

    public void LateUpdate()
    {
        Walk(lateFrame.Begin());
        if (state.IsDisposed) return;
        state.LetGo();
        if (state.MemoryUsed < collectAt) return;
        if (Native.lua_gc(state.Pointer, 5) == 0) return;
        // Deep calls give back half of their memory in each round.
        var now = state.MemoryUsed;
        collectAt = Math.Abs(now - kept) > Growth ? 0 : now + Growth;
        kept = now;
    }

    public void FixedUpdate(float delta) => Walk(fixedStep.Begin().With(delta));

    // Only a listener that had to be stopped can end the whole walk.
    void Walk(PendingCall call)
    {
        try
        {
            call.End();
        }
        catch (ScriptException e)
        {
            ReportError(e);
        }
    }
}
