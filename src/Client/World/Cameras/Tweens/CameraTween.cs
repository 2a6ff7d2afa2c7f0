using SimpleEasing;

namespace CustomTween;

/// <summary>Moves the camera beside it and changes its field of view, step by step, after all updates of a frame.</summary>
public class CameraTween : BaseTween
{
    CameraTweenData startTweenData = null!;
    CameraTweenData curTweenData = null!;
    /// <summary>The next key frame.</summary>
    int curSeqIndex;
    List<CameraMoveEdtInfo>? curKeyFrameList;

    protected Transform rootCamera = null!;
    protected Camera mainCamera = null!;

    /// <summary>What the tween moves.</summary>
    protected virtual Vector3 Place { get => rootCamera.LocalPosition; set => rootCamera.LocalPosition = value; }
    protected virtual float View { get => mainCamera.FieldOfView; set => CameraController.Inst.OrNull()?.CurCamera.OrNull()?.SetFieldOfView(value); }

    public void Begin(float delayTime, Vector3 destPos, Vector3 destAngle, float fieldOfView, float duration, EasingTypes easeType,
        float stopTime, TweenDone? curTweenDone = null)
    {
        this.curTweenDone = curTweenDone;
        if (delayTime == 0) UpdateStartTweenData();
        curTweenData.SetData(delayTime, destPos, destAngle, fieldOfView, duration, easeType, stopTime);
        curTweenData.SetEnabled(true);
    }

    /// <summary>An empty list does nothing, not even call back.</summary>
    public void BeginAll(List<CameraMoveEdtInfo>? list, TweenDone? curTweenDone = null)
    {
        if (list is not { Count: > 0 }) return;
        (curKeyFrameList, this.curTweenDone, curSeqIndex) = (list, curTweenDone, 0);
        BeginStep();
    }

    protected override void InitAwake()
    {
        (rootCamera, mainCamera) = (Transform, Object.Get<Camera>()!);
        startBaseTweenData = startTweenData = new();
        curBaseTweenData = curTweenData = new();
        isCallOnUpdate = false;
    }

    protected override void OnLateUpdate() => Step();

    protected override void Lerp()
    {
        var factor = CalcLerpFactor();
        var place = Place;
        for (var i = 0; i < 3; i++)
            if (IsChangeValue(startTweenData.localPosition[i], curTweenData.localPosition[i]))
                place[i] = Eased(startTweenData.localPosition[i], curTweenData.localPosition[i], factor);
        Place = place;
        if (IsChangeValue(startTweenData.fieldOfView, curTweenData.fieldOfView)) View = Eased(startTweenData.fieldOfView, curTweenData.fieldOfView, factor);
    }

    protected override bool BeginStep()
    {
        if (curKeyFrameList != null && curSeqIndex < curKeyFrameList.Count)
        {
            var step = curKeyFrameList[curSeqIndex++];
            UpdateStartTweenData();
            curTweenData.SetData(0, step.postion, step.angle, step.fieldOfView, step.duration, step.easeType, step.stopTime);
            curTweenData.SetEnabled(true);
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
        startTweenData.SetData(0, Place, rootCamera.EulerAngles, View, 0, EasingTypes.Linear, 0);
    }

    float Eased(float from, float to, float factor) => EasingFunctions.EasingLerp(curTweenData.easeType, from, to, factor);
}
