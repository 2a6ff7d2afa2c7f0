using System.Collections.Generic;

namespace Engine;

/// <summary>One animation of a model, with the effects and camera shakes that go with it.</summary>
public class AnimInfo
{
    public int ID { get; init; }

    /// <summary>The clip's name in the model's animation controller.</summary>
    public string Name { get; init; } = "";

    /// <summary>Length in seconds, never negative.</summary>
    public float During { get; init; }
    public string ModelName { get; init; } = "";
    public string Key => ModelName == "" ? Name : ModelName + "_" + Name;

    /// <summary>Effects that start on the caster with the animation.</summary>
    public List<string>? Effect { get; init; }
    public List<string>? TargetEffect { get; init; }
    public CameraShakeType ShakeType { get; init; }

    /// <summary>The earliest first.</summary>
    public List<SkillShakeCameraData>? Shakes { get; init; }

    internal readonly Dictionary<string, string> mVals = [];
    public IReadOnlyDictionary<string, string> Vals => mVals;
}
