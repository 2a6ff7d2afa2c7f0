using System.Collections.Generic;
using System.Threading;
using Platform.Core;

namespace Platform.Animation;

/// <summary>States by name, each with the clip it plays. A state bears the name of its clip unless another is given.</summary>
public class ControllerAsset : EngineObject
{
    static int lastVersion;

    readonly List<AnimClip> clips = [];
    readonly Dictionary<string, AnimClip> states = [];

    /// <summary>Plays as soon as the animated object becomes active.</summary>
    public string? DefaultState
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    }

    /// <summary>In the order of the file.</summary>
    public virtual IReadOnlyList<AnimClip> Clips => clips;

    public void Add(AnimClip clip, string? state = null)
    {
        clips.Add(clip);
        states.TryAdd(state ?? clip.Name, clip);
        DefaultState ??= state ?? clip.Name;
        MarkChanged();
    }

    /// <summary>Grows with every change of a state or clip, also of those in other controllers that it builds on.</summary>
    internal virtual int Version { get; private set; }
    private protected void MarkChanged() => Version = Interlocked.Increment(ref lastVersion);

    internal virtual string? FirstState => DefaultState;
    internal virtual bool Has(string state) => states.ContainsKey(state);
    internal virtual AnimClip? ClipOf(string state) => states.GetValueOrDefault(state).OrNull();
}
