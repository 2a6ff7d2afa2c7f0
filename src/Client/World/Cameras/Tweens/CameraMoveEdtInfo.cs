using SimpleEasing;

namespace CustomTween;

/// <summary>A key frame of a camera move.</summary>
public class CameraMoveEdtInfo
{
    public bool isActivate;
    public Vector3 postion;
    public Vector3 angle;
    public float fieldOfView;
    public float duration;
    public EasingTypes easeType;
    public float stopTime;
}
