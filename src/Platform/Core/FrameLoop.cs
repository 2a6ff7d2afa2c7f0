using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using Platform.Devices;

namespace Platform.Core;

/// <summary>One call a frame. Subsystems hang their step into a phase once, from their static constructor.</summary>
public static class FrameLoop
{
    static readonly List<Action>[] steps = NewSteps();
    static readonly ConcurrentQueue<Action> posted = new();
    static readonly ScriptList starts = new(ScriptHooks.Start), updates = new(ScriptHooks.Update),
        lateUpdates = new(ScriptHooks.LateUpdate), fixedSteps = new(ScriptHooks.FixedStep), tools = new(ScriptHooks.Tool);

    /// <summary>Counts resets.</summary>
    public static int World { get; private set; }

    /// <summary>For tests: every subsystem forgets its objects. Steps stay in their phases.</summary>
    public static event Action? Resetting;

    /// <summary>Runs in every frame, after the phase's own work and the steps added before.</summary>
    public static void Add(FramePhase phase, Action step) => steps[(int)phase].Add(step);
    public static void Remove(FramePhase phase, Action step) => steps[(int)phase].Remove(step);

    /// <summary>From any thread: the call runs at the start of the next frame.</summary>
    public static void Post(Action call) => posted.Enqueue(call);

    /// <summary>The same for an answer. Nobody waits for it any more once a reset has ended the world that asked.</summary>
    /// <param name="world">The <see cref="World"/> of the question.</param>
    public static void Post(Action call, int world) => posted.Enqueue(() =>
    {
        if (world == World) call();
    });

    /// <param name="delta">Real seconds since the last frame.</param>
    public static void Step(float delta)
    {
        Time.Advance(delta);
        RunPosted();
        Screen.Read();
        Finish(FramePhase.Input);
        while (Time.TakeFixedStep())
        {
            starts.RunOnce();
            fixedSteps.Run();
            Finish(FramePhase.FixedStep);
        }
        starts.RunOnce();
        updates.Run();
        Finish(FramePhase.Update);
        Routines.Step();
        TimedCalls.Step();
        Finish(FramePhase.Routines);
        Finish(FramePhase.Tweens);
        Finish(FramePhase.Animation);
        starts.RunOnce();
        lateUpdates.Run();
        tools.Run();
        Finish(FramePhase.LateUpdate);
        Finish(FramePhase.Layout);
        Finish(FramePhase.Rebuild);
        Finish(FramePhase.Cameras);
        Routines.StepEndOfFrame();
        Finish(FramePhase.EndOfFrame);
        Objects.DestroyDue();
        Finish(FramePhase.Destruction);
    }

    /// <summary>For tests: no objects, no routines, time zero.</summary>
    public static void Reset()
    {
        World++;
        Scenes.Clear();
        Resetting?.Invoke();
        posted.Clear();
        Routines.Clear();
        TimedCalls.Clear();
        Objects.ClearDue();
        foreach (var list in new[] { starts, updates, lateUpdates, fixedSteps, tools }) list.Clear();
        Time.Reset();
        App.Reset();
    }

    internal static void List(Script script, ScriptHooks hooks)
    {
        if ((hooks & ScriptHooks.Start) != 0 && !script.HasStarted) starts.Add(script);
        if ((hooks & ScriptHooks.Update) != 0) updates.Add(script);
        if ((hooks & ScriptHooks.LateUpdate) != 0) lateUpdates.Add(script);
        if ((hooks & ScriptHooks.FixedStep) != 0) fixedSteps.Add(script);
        if ((hooks & ScriptHooks.Tool) != 0) tools.Add(script);
    }

    static void RunPosted()
    {
        // Calls posted by these calls wait for the next frame.
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var call); left--) Try(call);
    }

    static void Finish(FramePhase phase)
    {
        var own = steps[(int)phase];
        for (var i = 0; i < own.Count; i++) Try(own[i]);
    }

    static void Try(Action step)
    {
        try { step(); }
        catch (Exception e) { EngineLog.Error($"{step.Method.DeclaringType?.Name}.{step.Method.Name}: {e}"); }
    }

    static List<Action>[] NewSteps()
    {
        var lists = new List<Action>[(int)FramePhase.Destruction + 1];
        for (var i = 0; i < lists.Length; i++) lists[i] = [];
        return lists;
    }
}
