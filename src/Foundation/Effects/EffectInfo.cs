using System.Collections.Generic;

namespace Engine;

/// <summary>One battle effect: what to show, where, and for how long. Shared by all who play it.</summary>
public class EffectInfo
{
    public int ID { get; init; }

    /// <summary>A replacement effect can lend its name.</summary>
    public string Name { get; set; } = "";

    /// <summary>Resource path below "Effect/".</summary>
    public string Path { get; init; } = "";

    /// <summary>The caster's attachment point; empty for the caster itself.</summary>
    public string Dummy { get; init; } = "";

    /// <summary>Seconds from its start until the object is recycled.</summary>
    public float Life { get; init; }

    /// <summary>An <see cref="EffectAtachType"/>, or any other number for no placement.</summary>
    public int Attach { get; init; }
    public bool ForwardCaster { get; init; }

    /// <summary>Seconds before the start, never negative.</summary>
    public float Delay { get; init; }

    /// <summary>The target's attachment point; "Dynamic" for its nearest hit point.</summary>
    public string TargetDummy { get; init; } = "";

    /// <summary>A projectile that flies from the caster to the target.</summary>
    public bool Force { get; init; }
    public bool CanBeBreak { get; init; } = true;
    public bool GotoTarget { get; init; }
    public bool DeadExist { get; init; }
    public bool DissyExist { get; init; }

    /// <summary>Plays the sound cue named like the effect.</summary>
    public bool PlayAudio { get; init; }

    internal readonly Dictionary<string, string> mVals = [];
    public IReadOnlyDictionary<string, string> Vals => mVals;

    /// <summary>The projectile flies on a parabola.</summary>
    public bool IsParabdlaMove => mVals.ContainsKey("Parabdla");
    public bool IsPositionEff => mVals.ContainsKey("position");

    public bool CanBreakByType(BreakType type) => type switch
    {
        BreakType.Dissy => !DissyExist,
        BreakType.Dead => !DeadExist,
        _ => true,
    };
}
