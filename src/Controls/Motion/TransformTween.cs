using SimpleEasing;

namespace CustomTween;

/// <summary>Moves and turns its own object in the world, in one go or over a list of key frames.</summary>
/// <remarks>It doesn't interpolate in the frame in which it ends: the object stays where the frame before left it.</remarks>
public class TransformTween : KeyFrameTween<TransformTweenData, TransformTweenData>
{
    public void Begin(float delayTime, float duration, Vector3 destPos, Vector3 destAngle, EasingTypes easeType)
    {
        curTweenData.SetData(delayTime, duration, destPos, destAngle, easeType);
        curTweenData.SetEnabled(true);
        if (delayTime == 0) UpdateStartTweenData();
    }

    protected override void Begin(TransformTweenData step) => Begin(0, step.duration, step.position, step.angle, step.easeType);

    protected override void OnUpdate()
    {
        if (!curTweenData.enabled) return;
        if (curTweenData.IsDelayEnd())
        {
            if (!isSetStartData) UpdateStartTweenData();
            if (curTweenData.duration == 0 || !curTweenData.IsLerpEnd()) Lerp();
            if (curTweenData.IsEnd())
            {
                curTweenData.SetEnabled(false);
                isSetStartData = false;
                OnTweenDone();
                return;
            }
        }
        curTweenData.timer += Time.Delta;
    }

    protected override void Lerp()
    {
        var factor = CalcLerpFactor();
        Transform.Position = Eased(Transform.Position, startTweenData.position, curTweenData.position, factor);
        Transform.EulerAngles = Eased(Transform.EulerAngles, startTweenData.angle, curTweenData.angle, factor);
    }

    protected override void UpdateStartTweenData()
    {
        base.UpdateStartTweenData();
        startTweenData.SetData(0, 0, Transform.Position, Transform.EulerAngles, EasingTypes.Linear);
    }
}
