using System.Collections.Generic;
using Platform.Core;

namespace Platform.Animation;

/// <summary>Plays clips by name without a controller, through the animator on the same object.</summary>
public sealed class ClipPlayer : Component
{
    readonly Dictionary<string, ClipState> states = [];

    /// <summary>The one that plays by itself.</summary>
    public AnimClip? Clip { get; set; }
    public bool PlayAutomatically { get; set; } = true;
    /// <summary>More that can be played by their names.</summary>
    public AnimClip[] Clips { get; set; } = [];

    public AnimController Animator => Object.GetOrAdd<AnimController>();

    /// <summary>None for an unknown name.</summary>
    public ClipState? this[string clip]
    {
        get
        {
            if (states.TryGetValue(clip, out var state)) return state;
            if (Clip.Exists() && Clip.Name == clip) return states[clip] = new(clip, Clip);
            foreach (var c in Clips)
            {
                if (c && c.Name == clip) return states[clip] = new(clip, c);
            }
            return null;
        }
    }

    public void AddClip(AnimClip clip, string name) => states[name] = new(name, clip);

    public bool Play() => Clip.Exists() && Play(Clip.Name);

    /// <summary>From its beginning; false for an unknown name.</summary>
    public bool Play(string name)
    {
        if (this[name] is not { } state) return false;
        Animator.Enabled = true;
        Animator.Start(state, 0, 0);
        return true;
    }

    public void Stop() => Animator.Enabled = false;

    protected internal override void OnEnable()
    {
        if (PlayAutomatically) Play();
    }

    protected internal override void OnDisable() => Object.Get<AnimController>()?.Stop(states.Values);
}
