using System;

namespace Scripting;

/// <summary>Drives the work that scripts do in every frame, and collects their garbage in small steps.</summary>
public sealed class FramePump
{
    readonly LuaState state;
    readonly LuaFunction frame, lateFrame, fixedStep;

    internal FramePump(LuaState state, LuaTable host)
    {
        this.state = state;
        frame = host.Get<LuaFunction>("frame")!;
        lateFrame = host.Get<LuaFunction>("lateFrame")!;
        fixedStep = host.Get<LuaFunction>("fixedStep")!;
    }

    /// <summary>Gets the errors of single listeners; the others still run.</summary>
    public Action<ScriptException> ReportError { get; set; } = e => Console.Error.WriteLine(e.Message);

    public void Update(float delta, float unscaledDelta) => frame.Call(delta, unscaledDelta);

    public void LateUpdate()
    {
        lateFrame.Call();
        if (state.IsDisposed) return;
        state.ReleaseForgotten();
        Native.lua_gc(state.Pointer, 5, 0);
    }

    public void FixedUpdate(float delta) => fixedStep.Call(delta);
}
