using System.Collections.Generic;
using Platform.Core;

namespace Platform.Animation;

/// <summary>A movement that all who have the same parts can share, events included: ask before adding one.</summary>
public sealed class AnimClip : EngineObject
{
    internal readonly List<BoneTrack> Bones = [];
    internal readonly List<ValueTrack> Values = [];

    public AnimClip(string name, float length = 0, bool loop = false)
    {
        Name = name;
        Length = length;
        Loop = loop;
    }

    /// <summary>Seconds.</summary>
    public float Length { get; set; }
    public bool Loop { get; set; }
    public bool Empty => Bones.Count == 0 && Values.Count == 0;
    public List<ClipEvent> Events { get; } = [];

    /// <summary>The same movement with events of its own.</summary>
    public AnimClip Copy()
    {
        AnimClip copy = new(Name, Length, Loop);
        copy.Bones.AddRange(Bones);
        copy.Values.AddRange(Values);
        copy.Events.AddRange(Events);
        return copy;
    }

    public void Add(string path, string member, Curve curve)
    {
        Values.Add(new(path, member, curve));
        if (curve.Length > Length) Length = curve.Length;
    }
}
