using CommonUtility;

namespace Engine;

/// <summary>A camera shake during an animation.</summary>
public readonly struct SkillShakeCameraData
{
    public readonly CameraShakeType type;
    public readonly int shakeId;

    /// <summary>Seconds after the animation starts.</summary>
    public readonly float delay;

    /// <summary>Reads "type:shake:delay"; anything else is no shake, with -1 for id and delay.</summary>
    public SkillShakeCameraData(string text)
    {
        if (text.Split(':') is [var kind, var shake, var seconds])
        {
            type = (CameraShakeType)Parse.ToInt(kind);
            shakeId = Parse.ToInt(shake);
            delay = Parse.ToFloat(seconds);
        }
        else
            (type, shakeId, delay) = (CameraShakeType.NONE, -1, -1);
    }
}
