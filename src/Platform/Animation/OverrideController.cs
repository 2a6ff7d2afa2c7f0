using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Animation;

/// <summary>The states of another controller with clips of its own in place of those of the same name.</summary>
public sealed class OverrideController(ControllerAsset? baseController = null) : ControllerAsset
{
    readonly Dictionary<string, AnimClip> own = [];

    public ControllerAsset? Base
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    } = baseController;

    public override IReadOnlyList<AnimClip> Clips
    {
        get
        {
            var all = new List<AnimClip>();
            if (Base.Exists())
            {
                foreach (var clip in Base.Clips) all.Add(this[clip.Name] ?? clip);
            }
            foreach (var clip in own.Values)
            {
                if (clip && !all.Contains(clip)) all.Add(clip);
            }
            return all;
        }
    }

    /// <summary>None when neither this controller nor its base has a clip of the name. A name the base lacks is a state of its own.</summary>
    public AnimClip? this[string clipName]
    {
        get
        {
            if (own.GetValueOrDefault(clipName) is { IsDestroyed: false } clip) return clip;
            if (!Base.Exists()) return null;
            foreach (var c in Base.Clips)
            {
                if (c.Name == clipName) return c;
            }
            return null;
        }
        set
        {
            if (value is null) own.Remove(clipName);
            else own[clipName] = value;
            MarkChanged();
        }
    }

    internal override int Version => Math.Max(base.Version, Base.OrNull()?.Version ?? 0);
    internal override string? FirstState => DefaultState ?? Base.OrNull()?.FirstState;
    internal override bool Has(string state) => Base.OrNull()?.Has(state) == true || own.ContainsKey(state);
    internal override AnimClip? ClipOf(string state) => Base.OrNull()?.ClipOf(state) is { } clip ? this[clip.Name] ?? clip : this[state];
}
