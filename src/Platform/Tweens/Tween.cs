using System;
using Platform.Core;
using Platform.Devices;

namespace Platform.Tweens;

/// <summary>
/// Something that runs over scaled time, unless told otherwise, from the frame after it was made, or at once within the frame if it has no length.
/// It ends with its target. Unless kept, it is over for good once it completes.
/// </summary>
public abstract class Tween : IOperation
{
    float elapsed, delay;
    int passes = 1, pass;
    Action? started, completed;
    bool begun;

    protected Tween(EngineObject? target, float length)
    {
        (Target, Length) = (target, Math.Max(0, length));
        TweenList.Add(this);
    }

    public EngineObject? Target { get; }
    /// <summary>Of one pass, in seconds, without the delay.</summary>
    public float Length { get; private protected set; }
    /// <summary>Neither killed nor over; a kept one stays active.</summary>
    public bool IsActive { get; private set; } = true;
    public bool IsPlaying { get; private set; } = true;
    public bool Done => !IsPlaying;
    public float Progress => TotalLength <= 0 ? Done ? 1 : 0 : Math.Clamp(elapsed / TotalLength, 0, 1);

    internal bool IsKept { get; private set; }
    internal bool IsUnscaled { get; private set; }
    internal bool IsPaused => IsActive && !IsPlaying && elapsed < TotalLength;
    /// <summary>A part of a sequence, which runs it.</summary>
    internal bool IsPart { get; set; }
    internal int BornInFrame { get; } = Time.FrameCount;
    internal float TotalLength => passes < 0 ? float.PositiveInfinity : delay + Length * passes;
    private protected Ease Curve { get; private set; }

    public Tween After(float seconds) => With(delay = Math.Max(0, seconds));
    public Tween Eased(Ease ease) => With(Curve = ease);
    /// <param name="times">Below zero: without end.</param>
    public Tween Repeat(int times) => With(passes = times == 0 ? 1 : times);
    /// <summary>Stays active when complete, for Restart.</summary>
    public Tween Keep() => With(IsKept = true);
    /// <summary>Runs on while the game's time stands still or creeps.</summary>
    public Tween Unscaled() => With(IsUnscaled = true);
    /// <summary>Called once the delay is over.</summary>
    public Tween OnStart(Action call) => With(started += call);
    public Tween OnComplete(Action call) => With(completed += call);

    /// <summary>From its beginning, delay included. This frame's time counts, so one that is restarted in every frame still moves.</summary>
    public void Restart()
    {
        Rewind();
        if (!IsActive || IsPart) return;
        IsPlaying = true;
        TweenList.Add(this);
    }

    public void Pause() => IsPlaying = false;

    public void Resume()
    {
        if (!IsActive || elapsed >= TotalLength) return;
        IsPlaying = true;
        TweenList.Add(this);
    }

    /// <param name="complete">Jump to the end first, with its calls; one without end just stops.</param>
    public void Kill(bool complete = false)
    {
        if (!IsActive) return;
        if (complete && passes > 0 && (IsPlaying |= IsPaused)) MoveTo(TotalLength);
        IsActive = IsPlaying = false;
    }

    /// <summary>How many run or are paused.</summary>
    public static int Running => TweenList.Count;

    /// <summary>Stops everything that runs on the target or one of its components.</summary>
    public static void KillAll(EngineObject target, bool complete = false) => TweenList.KillAll(target, complete);

    internal void Advance(float delta) => MoveTo(elapsed + delta);

    /// <summary>Seconds since the beginning, delay included. Passes what lies between in order.</summary>
    internal void MoveTo(float time)
    {
        elapsed = time;
        if (time < delay || !IsPlaying) return;
        if (!begun)
        {
            begun = true;
            Begin();
            Call(started);
        }
        var inside = time - delay;
        var over = passes > 0 && inside >= Length * passes;
        var current = over ? passes - 1 : Length > 0 ? (int)(inside / Length) : pass;
        for (; pass < current && IsPlaying; pass++)
        {
            Apply(Length);
            NextPass();
        }
        if (IsPlaying) Apply(over ? Length : inside - current * Length);
        if (!over || !IsPlaying) return;
        IsPlaying = false;
        IsActive = IsKept || IsPart;
        Call(completed);
    }

    internal virtual void Rewind()
    {
        (elapsed, pass, begun) = (0, 0, false);
        if (IsActive) IsPlaying = true;
    }

    /// <summary>The delay is over for the first time since the beginning.</summary>
    private protected virtual void Begin() { }
    private protected virtual void NextPass() { }
    /// <param name="time">Within the pass, up to its length.</param>
    private protected abstract void Apply(float time);

    private protected void Call(Action? call)
    {
        try { call?.Invoke(); }
        catch (Exception e) { EngineLog.Error($"tween of {Target?.Name}: {e}"); }
    }

    Tween With<T>(T _) => this;
}
