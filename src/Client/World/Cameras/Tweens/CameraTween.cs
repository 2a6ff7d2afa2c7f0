/*
 * Eases a camera's local position and field of view from a start to a goal. Begin fills in the
 * goal, UpdateStartTweenData records the start, and Lerp, reached through Step in OnLateUpdate,
 * writes what lies between. Place and View stand between the easing and the camera, so a derived
 * tween can redirect both.
 */
using SimpleEasing;

namespace CustomTween;

/// <summary>Moves the camera beside it and changes its field of view, step by step, after all updates of a frame.</summary>
public class CameraTween : KeyFrameTween<CameraTweenData, CameraMoveEdtInfo>
{
    protected Transform rootCamera = null!;
    protected Camera mainCamera = null!;

    /// <summary>What the tween moves.</summary>
    protected virtual Vector3 Place { get => rootCamera.LocalPosition; set => rootCamera.LocalPosition = value; }
    /// <summary>
    /// Read from the camera beside the tween, but set through the camera now in use; without one
    /// the value is dropped.
    /// </summary>
    protected virtual float View { get => mainCamera.FieldOfView; set => CameraController.Inst.OrNull()?.CurCamera.OrNull()?.SetFieldOfView(value); }

    public void Begin(float delayTime, Vector3 destPos, Vector3 destAngle, float fieldOfView, float duration, EasingTypes easeType,
        float stopTime, TweenDone? curTweenDone = null)
    {
        this.curTweenDone = curTweenDone;
        // Without a delay the move starts from the present pose. With one the camera may still be
        // moved meanwhile, so no start is taken yet.
        if (delayTime == 0) UpdateStartTweenData();
        curTweenData.SetData(delayTime, destPos, destAngle, fieldOfView, duration, easeType, stopTime);
        curTweenData.SetEnabled(true);
    }

    /// <summary>
    /// Hands the current callback on, because the other Begin overwrites it and would otherwise
    /// clear it with its default of null.
    /// </summary>
    protected override void Begin(CameraMoveEdtInfo step) =>
        Begin(0, step.postion, step.angle, step.fieldOfView, step.duration, step.easeType, step.stopTime, curTweenDone);

    protected override void InitAwake()
    {
        base.InitAwake();
        (rootCamera, mainCamera, isCallOnUpdate) = (Transform, Object.Get<Camera>()!, false);
    }

    protected override void OnLateUpdate() => Step();

    protected override void Lerp()
    {
        var factor = CalcLerpFactor();
        Place = Eased(Place, startTweenData.localPosition, curTweenData.localPosition, factor);
        // A step that keeps the field of view does not write it, so a value set elsewhere in the
        // meantime survives.
        if (IsChangeValue(startTweenData.fieldOfView, curTweenData.fieldOfView)) View = Eased(startTweenData.fieldOfView, curTweenData.fieldOfView, factor);
    }

    protected override void UpdateStartTweenData()
    {
        base.UpdateStartTweenData();
        startTweenData.SetData(0, Place, rootCamera.EulerAngles, View, 0, EasingTypes.Linear, 0);
    }
}
