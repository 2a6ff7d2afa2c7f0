using SimpleEasing;

namespace CustomTween;

/// <summary>Moves and turns its own object in the world, in one go or over a list of key frames.</summary>
/// <remarks>It doesn't interpolate in the frame in which it ends: the object stays where the frame before left it.</remarks>
public class TransformTween : BaseTween
{
    TransformTweenData startTweenData = null!;
    TransformTweenData curTweenData = null!;
    /// <summary>The next key frame.</summary>
    int curSeqIndex;
    List<TransformTweenData>? curKeyFrameList;

    public void Begin(float delayTime, float duration, Vector3 destPos, Vector3 destAngle, EasingTypes easeType)
    {
        curTweenData.SetData(delayTime, duration, destPos, destAngle, easeType);
        curTweenData.SetEnabled(true);
        if (delayTime == 0) UpdateStartTweenData();
    }

    /// <summary>An empty list does nothing, not even call back.</summary>
    public void BeginAll(List<TransformTweenData>? list, TweenDone? curTweenDone)
    {
        if (list is not { Count: > 0 }) return;
        (curKeyFrameList, this.curTweenDone, curSeqIndex) = (list, curTweenDone, 0);
        BeginStep();
    }

    protected override void InitAwake()
    {
        startBaseTweenData = startTweenData = new TransformTweenData();
        curBaseTweenData = curTweenData = new TransformTweenData();
    }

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
        Transform.Position = Mix(Transform.Position, startTweenData.position, curTweenData.position, factor);
        Transform.EulerAngles = Mix(Transform.EulerAngles, startTweenData.angle, curTweenData.angle, factor);
    }

    protected override bool BeginStep()
    {
        if (curKeyFrameList != null && curSeqIndex < curKeyFrameList.Count)
        {
            var step = curKeyFrameList[curSeqIndex++];
            Begin(0, step.duration, step.position, step.angle, step.easeType);
            return false;
        }
        curTweenData.SetEnabled(false);
        curKeyFrameList = null;
        return true;
    }

    protected override void OnTweenDone()
    {
        if (curKeyFrameList == null || BeginStep()) DoTweenDoneCallback();
    }

    protected override void UpdateStartTweenData()
    {
        base.UpdateStartTweenData();
        startTweenData.SetData(0, 0, Transform.Position, Transform.EulerAngles, EasingTypes.Linear);
    }

    // What hardly changes is left to whoever moves it meanwhile.
    Vector3 Mix(Vector3 now, Vector3 from, Vector3 to, float factor)
    {
        for (var i = 0; i < 3; i++)
            if (IsChangeValue(from[i], to[i])) now[i] = EasingFunctions.EasingLerp(curTweenData.easeType, from[i], to[i], factor);
        return now;
    }
}
