using System;
using System.Collections;
using System.Collections.Generic;

namespace Platform.Core;

/// <summary>A component with per-frame steps, routines and timed calls. Which steps a class overrides is found out once.</summary>
public abstract class Script : Component
{
    readonly ScriptKind kind;
    List<Routine>? routines;

    internal ScriptHooks Listed;
    internal ToolPanel? Tools;
    internal bool HasStarted;

    protected Script() => kind = ScriptKind.Of(GetType());

    internal int Order => kind.Order;

    /// <summary>Once, before the first step of any kind.</summary>
    protected internal virtual void OnStart() { }
    protected internal virtual void OnUpdate() { }
    /// <summary>After all updates, routines, tweens and animation poses of the frame.</summary>
    protected internal virtual void OnLateUpdate() { }
    /// <summary>Every <see cref="Time.FixedDelta"/> scaled seconds.</summary>
    protected internal virtual void OnFixedStep() { }
    /// <summary>After all late updates, for texts and buttons that help developers; see <see cref="ToolPanel"/>.</summary>
    protected internal virtual void OnTool(ToolPanel panel) { }
    protected internal virtual void OnAppPause(bool paused) { }
    protected internal virtual void OnAppQuit() { }
    protected internal virtual void OnLowMemory() { }

    /// <summary>Runs the first step before it returns. Ends with the component or when its object is deactivated.</summary>
    public Routine Run(IEnumerator steps) => Run(steps, "");

    public Routine Run(string method) => Run((IEnumerator)MethodTable.Call(this, method)!, method);

    Routine Run(IEnumerator steps, string name)
    {
        Routine routine = new(this, steps) { Name = name };
        if (!Object.ActiveInHierarchy)
        {
            Devices.EngineLog.Warning($"{Object.Path}: {GetType().Name} is inactive, its routine does not run");
            routine.Stop();
            return routine;
        }
        (routines ??= []).Add(routine);
        Routines.Begin(routine);
        return routine;
    }

    public void Stop(Routine? routine) => routine?.Stop();

    public void Stop(string method)
    {
        for (var i = (routines?.Count ?? 0) - 1; i >= 0; i--)
            if (i < routines!.Count && routines[i].Name == method) routines[i].Stop();
    }

    public void StopAll()
    {
        while (routines is { Count: > 0 }) routines[^1].Stop();
    }

    /// <summary>Calls the method after so many scaled seconds, unless the component is destroyed by then.</summary>
    public void CallLater(string method, float seconds) => CallLater(MethodTable.Action(this, method), seconds);
    public void CallLater(Action call, float seconds) => TimedCalls.Add(this, call, seconds);
    public void CancelCalls() => TimedCalls.Cancel(this);

    internal override void Deactivated() => StopAll();

    internal void Forget(Routine routine) => routines?.Remove(routine);
    private protected override void Started() => FrameLoop.List(this, kind.Hooks);
}
