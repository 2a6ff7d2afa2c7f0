using System;
using System.Collections;

namespace Platform.Core;

/// <summary>A method that goes on over frames. Yields null (next frame), Seconds, EndOfFrame, an IOperation or another IEnumerator.</summary>
public sealed class Routine : IOperation
{
    readonly Script owner;
    readonly IEnumerator steps;
    IOperation? awaited;
    double due;
    int earliestFrame;
    bool inStep;

    internal Routine(Script owner, IEnumerator steps) => (this.owner, this.steps) = (owner, steps);

    public string Name { get; init; } = "";
    public bool Done { get; private set; }
    public float Progress => Done ? 1 : 0;
    internal bool WaitsForEndOfFrame { get; private set; }

    internal bool IsDue => Time.FrameCount >= earliestFrame && Time.NowExact >= due && awaited is null or { Done: true };

    public void Stop()
    {
        if (Done) return;
        Done = true;
        owner.Forget(this);
        if (!inStep) End();
    }

    internal void Step()
    {
        inStep = true;
        var more = false;
        try { more = steps.MoveNext(); }
        catch (Exception e) { owner.Report(e); }
        inStep = false;
        if (Done) End();
        else if (more) Await(steps.Current);
        else Stop();
    }

    // Runs the finally blocks of an iterator that was left midway.
    void End()
    {
        try { (steps as IDisposable)?.Dispose(); }
        catch (Exception e) { owner.Report(e); }
    }

    void Await(object? wait)
    {
        earliestFrame = Time.FrameCount + 1;
        due = 0;
        awaited = null;
        WaitsForEndOfFrame = wait is EndOfFrame;
        switch (wait)
        {
            // The end of this very frame is still to come, except for one that runs at it.
            case EndOfFrame: earliestFrame = Routines.AtEndOfFrame ? earliestFrame : Time.FrameCount; break;
            // Half a tick early: ten frames of 0.1 s are one second.
            case Seconds seconds: due = Time.NowExact + seconds.Length - 1e-6; break;
            case IOperation operation: awaited = operation; break;
            case IEnumerator inner: awaited = owner.Run(inner); break;
        }
    }
}
