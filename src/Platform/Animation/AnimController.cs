using System;
using System.Collections.Generic;
using System.Reflection;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;

namespace Platform.Animation;

public enum Culling : byte
{
    /// <summary>Off screen time and events go on, but nothing is moved.</summary>
    StateOnlyOffScreen,
    Always,
}

/// <summary>Moves the objects below its own by the states of a controller, or by the clips of a <see cref="ClipPlayer"/>.</summary>
public sealed class AnimController : Component
{
    /// <summary>Seconds of the shortest fade, to what goes on and to a single movement: a share of a short clip would look like a jump.</summary>
    const float LeastCalm = 0.18f, Least = 0.08f;

    readonly Dictionary<string, ClipState> states = [];
    readonly List<Renderer> renderers = [];
    Rig? rig;
    ClipState? current, previous;
    float fade, fadeLength, eventsUpTo;
    int version = -1, controllerVersion;
    bool frozen, fresh;

    public ControllerAsset? Controller
    {
        get;
        set
        {
            if (ReferenceEquals(field, value)) return;
            field = value;
            Rewind();
        }
    }

    public float Speed { get; set; } = 1;
    public bool UnscaledTime { get; set; }
    public Culling Culling { get; set; } = Culling.Always;
    /// <summary>Kept for whoever asks; the clips move no root.</summary>
    public bool RootMotion { get; set; }

    /// <summary>The state being played, or faded to.</summary>
    [NotStored] public ClipState? Current => current;
    public bool IsFading => fade < fadeLength;

    /// <summary>A number for a state's name, the same in every run.</summary>
    public static int Hash(string state)
    {
        var hash = 2166136261;
        foreach (var c in state) hash = (hash ^ c) * 16777619;
        return (int)hash;
    }

    /// <summary>From this frame on; an unknown state or layer is ignored.</summary>
    public void Play(string state, int layer = 0, float normalizedTime = 0) => CrossFade(state, 0, layer, normalizedTime);

    /// <param name="normalizedLength">Of the fade, as a share of the new state's length. The eye needs some time all the same.</param>
    public void CrossFade(string state, float normalizedLength, int layer = 0, float normalizedStart = 0)
    {
        if (layer != 0 || Find(state) is not { } next) return;
        var seconds = normalizedLength * next.Length;
        if (seconds > 0) seconds = Math.Max(seconds, next.Clip is { Loop: true } ? LeastCalm : Least);
        Start(next, seconds, normalizedStart * next.Length);
    }

    protected internal override void OnEnable()
    {
        AnimationLoop.Add(this);
        if (current is null && Controller.OrNull()?.FirstState is { } first) Play(first);
    }

    protected internal override void OnDisable() => AnimationLoop.Remove(this);
    // Whoever comes back begins anew.
    internal override void Deactivated() => Rewind();

    internal void Start(ClipState next, float fadeSeconds, float time)
    {
        if (fadeSeconds > 0 && rig is not null && current is not null)
        {
            // A fade that is cut short goes on from the pose it has reached.
            frozen = IsFading || ReferenceEquals(next, current);
            if (frozen) rig.Keep();
            previous = current;
            (fade, fadeLength) = (0, fadeSeconds);
        }
        else fade = fadeLength = 0;
        current = next;
        current.Time = time;
        eventsUpTo = time;
        fresh = true;
    }

    /// <summary>If one of these is playing.</summary>
    internal void Stop(Dictionary<string, ClipState>.ValueCollection own)
    {
        foreach (var state in own)
        {
            if (ReferenceEquals(state, current)) current = null;
        }
    }

    internal void Step()
    {
        if (Controller.OrNull() is { } controller && controller.Version != controllerVersion) TakeUp(controller);
        if (current is null) return;
        var delta = (UnscaledTime ? Time.UnscaledDelta : Time.Delta) * Speed;
        // What starts in this frame shows its first pose in it.
        if (!fresh) current.Advance(delta);
        if (IsFading)
        {
            fade += Math.Abs(delta);
            if (!frozen) previous!.Advance(delta);
        }
        RaiseEvents();
        if (current?.Clip is not { } clip || Culling == Culling.StateOnlyOffScreen && !IsSeen()) return;
        rig ??= new Rig(Transform);
        var now = rig.Bind(clip);
        if (IsFading && !frozen && previous!.Clip is { } old)
        {
            var before = rig.Bind(old);
            rig.Begin();
            rig.Apply(before, previous.ClipTime);
            rig.Keep();
        }
        rig.Begin();
        rig.Apply(now, current.ClipTime);
        if (IsFading) rig.Mix(fade / fadeLength);
        rig.Write();
        now.SetValues(current.ClipTime);
    }

    ClipState? Find(string state)
    {
        if (!Controller.Exists() || !Controller.Has(state)) return null;
        if (!states.TryGetValue(state, out var found)) states[state] = found = new(state, null);
        // The clip may have been replaced since.
        found.Clip = Controller.ClipOf(state);
        return found;
    }

    // States and clips may be named after the controller was given.
    void TakeUp(ControllerAsset controller)
    {
        controllerVersion = controller.Version;
        foreach (var state in states.Values) state.Clip = controller.ClipOf(state.Name);
        if (current is null && controller.FirstState is { } first) Play(first);
    }

    void Rewind()
    {
        states.Clear();
        current = previous = null;
        fade = fadeLength = 0;
        if (IsRunning && Controller.OrNull()?.FirstState is { } first) Play(first);
    }

    void RaiseEvents()
    {
        var state = current!;
        float from = eventsUpTo, to = state.Time, length = state.Length;
        var withStart = fresh;
        fresh = false;
        eventsUpTo = to;
        if (state.Clip is not { Events.Count: > 0 } clip || length <= 0) return;
        var rounds = clip.Loop ? (int)MathF.Floor(to / length) : 0;
        for (var round = clip.Loop ? (int)MathF.Floor(from / length) : 0; round <= rounds; round++)
        {
            for (var i = 0; i < clip.Events.Count; i++)
            {
                var at = clip.Events[i].Time + round * length;
                if ((at > from || withStart && at >= from) && at <= to) Raise(clip.Events[i]);
                // The call may have started something else.
                if (!ReferenceEquals(current, state) || eventsUpTo != to) return;
            }
        }
    }

    void Raise(ClipEvent e)
    {
        var parts = Object.Components;
        for (var i = 0; i < parts.Count; i++)
        {
            if (MethodTable.Find(parts[i].GetType(), e.Function, 1) is not { } method) continue;
            try { method.Invoke(parts[i], BindingFlags.DoNotWrapExceptions, null, [e.Text], null); }
            catch (Exception x) { EngineLog.Error($"{Object.Path}: {e.Function}: {x}"); }
            return;
        }
    }

    bool IsSeen()
    {
        if (version != Object.Components.Count || renderers.Count == 0)
        {
            version = Object.Components.Count;
            renderers.Clear();
            Object.AllInChildren(renderers, true);
        }
        foreach (var r in renderers)
        {
            if (r.WasSeen) return true;
        }
        return renderers.Count == 0;
    }
}
