using System;

namespace Scripting;

/// <summary>Drives the work that scripts do in every frame, and collects their garbage in small steps.</summary>
public sealed class FramePump
{
    /// <summary>Kilobytes of new garbage that are worth a step of the collector.</summary>
    const int Growth = 16;

    readonly LuaState state;
    readonly LuaFunction frame, lateFrame, fixedStep;
    int collectAt;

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
        // A step goes over far more than most frames leave behind.
        if (state.MemoryUsed < collectAt) return;
        Native.lua_gc(state.Pointer, 5, 0);
        collectAt = state.MemoryUsed + Growth;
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
