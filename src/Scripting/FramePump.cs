using System;

namespace Scripting;

/// <summary>Drives the work that scripts do in every frame, and collects their garbage in small steps.</summary>
public sealed class FramePump
{
    readonly LuaState state;
    readonly LuaFunction frame, lateFrame, fixedStep, report;

    internal FramePump(LuaState state, LuaTable host)
    {
        this.state = state;
        frame = host.Get<LuaFunction>("frame")!;
        lateFrame = host.Get<LuaFunction>("lateFrame")!;
        fixedStep = host.Get<LuaFunction>("fixedStep")!;
        state.PushCallback(state.Pointer, (s, l) => { ReportError(s.Read<string>(l, 1)!); return 0; });
        report = new LuaFunction(state, state.Pointer, -1);
        Native.Pop(state.Pointer, 1);
    }

    /// <summary>Gets the errors of single listeners; the others still run.</summary>
    public Action<string> ReportError { get; set; } = Console.Error.WriteLine;

    public void Update(float delta, float unscaledDelta) => frame.Call(report, delta, unscaledDelta);

    public void LateUpdate()
    {
        lateFrame.Call(report);
        state.ReleaseForgotten();
        Native.lua_gc(state.Pointer, 5, 0);
    }

    public void FixedUpdate(float delta) => fixedStep.Call(report, delta);
}
