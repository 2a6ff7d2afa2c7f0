using SimpleEasing;

namespace CustomTween;

/// <summary>A tween that can also play key frames, one after the other.</summary>
public abstract class KeyFrameTween<TData, TFrame> : BaseTween where TData : TweenData, new()
{
    protected TData startTweenData = null!, curTweenData = null!;

    /// <summary>The next key frame.</summary>
    int curSeqIndex;
    List<TFrame>? curKeyFrameList;

    /// <summary>An empty list does nothing, not even call back.</summary>
    public void BeginAll(List<TFrame>? list, TweenDone? curTweenDone = null)
    {
        if (list is not { Count: > 0 }) return;
        (curKeyFrameList, this.curTweenDone, curSeqIndex) = (list, curTweenDone, 0);
        BeginStep();
    }

    protected abstract void Begin(TFrame step);

    protected override void InitAwake()
    {
        startBaseTweenData = startTweenData = new();
        curBaseTweenData = curTweenData = new();
    }

    protected override bool BeginStep()
    {
        if (curKeyFrameList != null && curSeqIndex < curKeyFrameList.Count)
        {
            Begin(curKeyFrameList[curSeqIndex++]);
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

    protected float Eased(float from, float to, float factor) => EasingFunctions.EasingLerp(curTweenData.easeType, from, to, factor);

    /// <summary>What hardly changes is left to whoever moves it meanwhile.</summary>
    protected Vector3 Eased(Vector3 now, Vector3 from, Vector3 to, float factor)
    {
        for (var i = 0; i < 3; i++)
            if (IsChangeValue(from[i], to[i])) now[i] = Eased(from[i], to[i], factor);
        return now;
    }
}
