/*
 * Moves a rig, and the main camera on it, for three views: one that follows the player, a fixed
 * one for fights and the opening one of a dungeon. Five helpers do the work, while the controller
 * keeps the state that chooses among them and forwards calls. battleCameraType is the kind of
 * camera chosen, followMode what drives the rig at the moment. OnUpdate reads the zoom;
 * OnLateUpdate moves the rig and then lets the main camera glide. InitAwake creates the helpers
 * and so must run before Init or any event.
 */
using CustomEventSystem;
using CustomTween;
using Engine;

/// <summary>The camera of dungeons and arenas. Its own transform is the rig on which the main camera rides.</summary>
public class BattleCameraController : BattleCameraSettings
{
    /// <summary>
    /// Read by OnLateUpdate: PLAYER runs CameraFollow, CANCLE_FIXED_POSITION runs
    /// UpdateCancleFixedPosition, and the other two fixed modes share UpdateFixedPosition. NONE and
    /// FREE leave the rig where it is.
    /// </summary>
    public enum FollowMode
    {
        NONE = 0,
        PLAYER = 1,
        FREE = 2,
        FIXED_POSITION = 3,
        TRANSITION_PLAYER_FIXED = 4,
        CANCLE_FIXED_POSITION = 5,
    }

    /// <summary>How a dungeon's opening view ends.</summary>
    public enum SceneInitCamera
    {
        /// <summary>When fighting starts.</summary>
        CONFIG_POSITION = 1,
        /// <summary>With the birth of a monster.</summary>
        BORN_CAMERA = 2,
    }

    /// <summary>By how much two fingers must part or close in one frame, as a ratio of squared distances.</summary>
    const float Spread = 1.02f, Pinch = .98f;

    readonly List<int> mapTypeList = [];
    CameraGlide glide = null!;
    FollowView follow = null!;
    FixedView fixedView = null!;
    OpeningView opening = null!;
    CameraShots shots = null!;
    CameraShakeTween? tweenToShake;
    FollowMode followMode;
    BattleCameraType battleCameraType;
    /// <summary>
    /// Where the reference camera stands on the rig at the start; CameraMode.Far returns it there.
    /// </summary>
    Vector3 originCameraPos;

    internal Transform? Target => follow.mTargetPlayer;
    internal Actor? TargetActor => follow.mTargetPlayerActor;
    internal Actor? HugeFoe =>
        fixedView.mTargetBoss.OrNull()?.Object.Get<Actor>() is { IsHuge: true, Info: { IsDead: false, isBorning: false }, Object.ActiveInHierarchy: true } foe ? foe : null;
    internal FollowMode Following => followMode;
    internal float AngleYSpeed => follow.AngleYSpeed;
    internal bool IsGliding => glide.isTransition;
    /// <summary>
    /// While this holds, ReturnToReference only stops the shake and doesn't touch the main camera's
    /// place, angle or field of view.
    /// </summary>
    protected override bool IsLedElsewhere => IsGliding || !isAutoTransition || IsPlayingCameraAnim();
    internal bool IsEnterTeamDungeon { get; private set; }
    /// <summary>A fight is on view, which then never swings round.</summary>
    internal bool IsFramed { get; set; }

    protected override void InitAwake()
    {
        InitMainCameraRef();
        opaCtrl.UpdateOpaSize();
        (bloom, tiltShift, tweenToShake) = (mainCamera.Object.Get<Bloom>(), mainCamera.Object.Get<TiltShift>(), mainCamera.Object.Get<CameraShakeTween>());
        // A value such as "3|5" makes map types 3 and 5 team dungeons. Without the setting the
        // list stays empty and IsEnterTeamDungeon stays false.
        foreach (var type in Config("TeamDungeonCamera")?.GetString("default").Split('|') ?? []) mapTypeList.Add(IMCUtil.ToInt(type));
        (glide, follow, fixedView, opening, shots) = (new(this), new(this), new(this), new(this), new(this));
        // Listeners come after the helpers are created, as their handlers use fixedView and glide.
        EventManager.AddListener(EventConst.SET_BATTLE_SAVED_CAMERA, SetSavedCameraType);
        EventManager.AddListener(EventConst.CHANGE_TO_FIXED_POSITION_CAMREA, ChangeToFixedPosition);
        EventManager.AddListener(EventConst.CHANGE_TO_DEFAULT_CAMREA, ChangeToDefaultCamrea);
    }

    public override void Init(Transform target)
    {
        base.Init(target);
        IsEnterTeamDungeon = mapTypeList.Contains(MapManager.Inst.GetMapType());
        ChangeFollowTarget(target, false);
        SaveCurState();
        InitDungeonCameraConfig();
        mainCamera.Object.SetActive(true);
    }

    public override void SetActiveCameras(bool activeCam)
    {
        base.SetActiveCameras(activeCam);
        cameraActive = activeCam;
        mainCamera.Enabled = activeCam;
        opaCtrl.SetActive(activeCam);
        joystickRotate.OrNull()?.SetJoyStickActive(activeCam);
    }

    /// <summary>Turns the view from the character to the point, unless the player turns it himself.</summary>
    public override void SetCameraForward(Vector3 targetPos)
    {
        if (battleCameraType != BattleCameraType.FIXED_CAMERA) follow.SetCameraForward(targetPos);
    }

    /// <summary>The same, but while a fight is on view only for a point that lies ahead in it.</summary>
    internal void TurnOn(Vector3 point)
    {
        if (battleCameraType != BattleCameraType.FIXED_CAMERA) follow.TurnOn(point);
    }

    /// <summary>The main camera's object stays off until the next <see cref="Init"/> if a camera animation was playing.</summary>
    public override void ResetCameraState()
    {
        (followMode, battleCameraType) = (FollowMode.NONE, BattleCameraType.FREE_CAMERA);
        InitCameraMode(CameraMode.Far);
        RecoveryLastState(mainCameraRef.Transform);
        // Set only now, because RecoveryLastState has just read the old isAutoTransition: if it
        // was on, a glide has begun and followMode is already PLAYER; if it was off, followMode
        // stays NONE.
        opening.autoRecoveryDungeonCamera = isAutoTransition = true;
        IsFramed = false;
        fixedView.Forget();
        shots.Forget();
        Transform.EulerAngles = Transform.Position = default;
        follow.TakeAngles();
    }

    // Whom the camera follows.

    public void ChangeFollowTarget(Transform target, bool isInitCamera)
    {
        follow.Follow(target);
        // A fixed camera only gets the new target and keeps its mode; so does a free one when
        // isInitCamera is set.
        if (isInitCamera || battleCameraType != BattleCameraType.FREE_CAMERA) return;
        followMode = FollowMode.PLAYER;
        glide.followed = target;
        SetCameraFollowStart();
    }

    public void SetCameraFollowStart() => follow.SetCameraFollowStart();
    public void CameraFollow() => follow.CameraFollow();

    public void SetPlayerFollow()
    {
        followMode = FollowMode.PLAYER;
        follow.TakeAngles();
    }

    public bool InFollowHeroActor(Actor actor) => actor == TargetActor;
    public void ChangeFollowBossTarget(Transform target) => fixedView.mTargetBoss = target;
    public bool IsFollowBossActor(Transform target) => target == fixedView.mTargetBoss;

    // The fixed camera.

    public void SetFixedPositionCamera()
    {
        (followMode, battleCameraType) = (FollowMode.FIXED_POSITION, BattleCameraType.FIXED_CAMERA);
        // battleCameraType must be set before this call, which picks nearCameraPosFxied instead of
        // nearCameraPos by it.
        InitCameraMode(CameraMode.Near);
        fixedView.Begin();
    }

    public void ChangeToFixedPosition(object? param)
    {
        if (battleCameraType == BattleCameraType.FREE_CAMERA) SetFixedPositionCamera();
    }

    public void ChangeToDefaultCamrea(object? param)
    {
        if (battleCameraType != BattleCameraType.FIXED_CAMERA) return;
        battleCameraType = BattleCameraType.FREE_CAMERA;
        // Sends the reference camera back to its far place and starts the glide there; the mode
        // set next hands the rig to UpdateCancleFixedPosition.
        InitCameraMode(CameraMode.Far);
        CancleFixedPositionCamera();
    }

    /// <param name="param">A <see cref="BattleCameraType"/> as the player has stored it.</param>
    public void SetSavedCameraType(object? param)
    {
        battleCameraType = (BattleCameraType)IMCUtil.ToInt(param?.ToString());
        if (battleCameraType != BattleCameraType.FIXED_CAMERA) return;
        // Kept because SetFixedPositionCamera overwrites it. With FREE put back, OnLateUpdate
        // leaves the opening view alone, and RecoveryDungeonCamera can still release it; as the
        // type is now fixed, that release leads to TRANSITION_PLAYER_FIXED, not to PLAYER.
        var before = followMode;
        SetFixedPositionCamera();
        // An opening view stays until it is released.
        if (before == FollowMode.FREE) followMode = FollowMode.FREE;
    }

    public void CancleFixedPositionCamera() => followMode = FollowMode.CANCLE_FIXED_POSITION;
    public void SetTargetAnglesFixed() => fixedView.SetTargetAnglesFixed();
    public void ResetLastBossPos() => fixedView.ResetLastBossPos();
    public void UpdateFixedPosition() => fixedView.UpdateFixedPosition();
    public void UpdateCancleFixedPosition() => fixedView.UpdateCancleFixedPosition();
    public void CameraTransitionFixed() => fixedView.CameraTransitionFixed();
    public float GetCameraFixedPositionZ() => fixedView.GetCameraFixedPositionZ();
    public static float CalcAngle(Vector3 from, Vector3 to) => FixedView.CalcAngle(from, to);

    /// <summary>
    /// Derives followMode anew from battleCameraType, whatever mode was in force before.
    /// </summary>
    public void RecoveryFollowMode()
    {
        if (battleCameraType == BattleCameraType.FIXED_CAMERA) SetFixedPositionCamera();
        else SetPlayerFollow();
    }

    public void SetTransitionPlayer()
    {
        var isFixed = battleCameraType == BattleCameraType.FIXED_CAMERA;
        // The fixed kind needs its target angles at once, since the next OnLateUpdate already runs
        // UpdateFixedPosition in this mode.
        followMode = isFixed ? FollowMode.TRANSITION_PLAYER_FIXED : FollowMode.PLAYER;
        if (isFixed) SetTargetAnglesFixed();
    }

    public void EditorSetCameraType(BattleCameraType cameraType) => battleCameraType = cameraType;

    // Distance and glide.

    public void SaveCurState() => glide.SaveCurState();
    /// <param name="deltaTime">Has no effect: a glide goes by the clock.</param>
    public void MainCameraTransition(float deltaTime) => glide.MainCameraTransition();
    public static float GetAngle(float angle) => CameraGlide.GetAngle(angle);

    public void InitCameraMode(CameraMode mode)
    {
        // A wheel that keeps turning the same way asks for the same mode again and must not
        // restart the glide.
        if (mode == mCurCameraMode) return;
        // The glide starts from where the main camera is now, even in the middle of another glide.
        // Only the reference camera jumps to the new distance, and the main camera follows within
        // gestureTransitionTime.
        glide.Begin(mainCamera.Transform, gestureTransitionTime);
        var near = battleCameraType == BattleCameraType.FIXED_CAMERA ? nearCameraPosFxied : nearCameraPos;
        mainCameraRef.Transform.LocalPosition = mode == CameraMode.Near ? near : originCameraPos;
        mCurCameraMode = mode;
    }

    /// <summary>The main camera takes that place, and glides back from there unless that is switched off.</summary>
    public void RecoveryLastState(Transform from)
    {
        glide.Place(from);
        // Ends a glide still under way. With isAutoTransition off no other begins, and followMode
        // keeps its value.
        glide.isTransition = false;
        if (!isAutoTransition) return;
        glide.Begin(from, transitionTime);
        SetTransitionPlayer();
    }

    // The opening view of a dungeon.

    public void InitDungeonCameraConfig() => opening.InitDungeonCameraConfig();

    public void SetDungeonCameraPosition(int sceneConfigId)
    {
        // FREE keeps OnLateUpdate from moving the rig until RecoveryDungeonCamera. When no opening
        // view was set, the mode stays as it was.
        if (opening.SetDungeonCameraPosition(sceneConfigId)) followMode = FollowMode.FREE;
    }

    public void RecoveryDungeonCamera()
    {
        // Starts from the main camera's present place, so the picture doesn't jump. Outside an
        // opening view nothing happens, so calling it at each battle start does no harm.
        if (followMode == FollowMode.FREE) RecoveryLastState(mainCamera.Transform);
    }

    public void SetMonsterCameraStartPosition(int cameraId, int zoneMonId) => shots.SetMonsterCameraStartPosition(cameraId, zoneMonId);

    /// <param name="isBattleStart">Of this battle's first start, which leaves a view that waits for a monster's birth.</param>
    public void OnBattleStart(bool isBattleStart)
    {
        // With a view that waits for a birth, a call with true leaves at once and doesn't start
        // the interface's animation either; a call with false releases the view and starts it.
        if (isBattleStart && !opening.autoRecoveryDungeonCamera) return;
        RecoveryDungeonCamera();
        EventManager.Dispatch(EventConst.START_BATTLE_UI_SHOW_ANIM);
    }

    // Camera animations.

    public void StartCameraAnim(SceneObject root, int animId, Action? onAnimEnd, bool isForce) => shots.StartCameraAnim(root, animId, onAnimEnd, isForce);
    public void StopCameraAnim() => shots.StopCameraAnim();
    public void RemoveCloneCamera() => shots.RemoveCloneCamera();
    public void CheckCameraAnimEnd() => shots.CheckCameraAnimEnd();
    public bool IsPlayingCameraAnim() => shots.IsPlaying;
    public void SetCameraAnimDuration(float duration) => cameraAnimDuration = duration;
    public void SetAutoTransition(bool isAuto) => isAutoTransition = isAuto;

    public void BeginShake(CameraShakeType shakeType, int id)
    {
        // An animation has the camera to itself, so a shake asked for meanwhile is dropped, not
        // put off.
        if (IsPlayingCameraAnim()) return;
        if (shakeType == CameraShakeType.RANDOM)
        {
            // Each kind stops the other before it starts, so that the two don't move the camera
            // together.
            tweenToShake.OrNull()?.StopShake();
            EventManager.Dispatch(EventConst.CAMERA_SHAKE, id);
        }
        else if (shakeType == CameraShakeType.FIXED)
        {
            EventManager.Dispatch(EventConst.CAMERA_SHAKE_STOP);
            tweenToShake.OrNull()?.BeginShake(id, 0);
        }
    }

    internal void StopShakes()
    {
        if (tweenToShake == null) return;
        tweenToShake.StopShake();
        EventManager.Dispatch(EventConst.CAMERA_SHAKE_STOP);
    }

    /// <summary>
    /// Needs a target: without one it throws, so callers check Target first.
    /// </summary>
    internal Vector3 OverTarget() => Target!.Position + new Vector3(0, height, 0);

    protected override void OnUpdate()
    {
        ApplyCameraDistance();
        CheckCameraAnimEnd();
    }

    protected override void OnLateUpdate()
    {
        // The rig moves first and the glide comes last, because the main camera rides on the rig
        // and its place must be worked out from where the rig is in this frame.
        if (followMode == FollowMode.PLAYER)
        {
            glide.BeginToNext(Target);
            CameraFollow();
        }
        else if (followMode is not (FollowMode.NONE or FollowMode.FREE))
        {
            if (followMode == FollowMode.CANCLE_FIXED_POSITION) UpdateCancleFixedPosition();
            else UpdateFixedPosition();
            CameraTransitionFixed();
        }
        if (!glide.isTransition) return;
        SaveCurState();
        MainCameraTransition(Time.Delta);
    }

    public void InitMainCameraRef()
    {
        mainCameraRef = Transform.Find("MainCameraRef")!.Object.Get<Camera>()!;
        (mainCameraRef.Transform.Position, mainCameraRef.Transform.Rotation) = (mainCamera.Transform.Position, mainCamera.Transform.Rotation);
        mainCameraRef.FieldOfView = mainCamera.FieldOfView;
        // Read after the reference camera has taken the main camera's place, and in the rig's
        // space, so it holds good wherever the rig goes later.
        originCameraPos = mainCameraRef.Transform.LocalPosition;
    }

    public void ApplyCameraDistance()
    {
        // A glide under way blocks the zoom unless it is marked open.
        if (glide.isTransition && !glide.isOpen) return;
        var wheel = Screen.Input.Wheel.Y;
        // The wheel is turned into a ratio beyond either limit: backwards gives 2 and so Near,
        // forwards 0 and so Far, at rest 1 and so nothing. Fingers that part from 100 to 102
        // pixels give 1.04, which is over Spread and means Near; from 100 to 100.5 they give 1.01,
        // which is ignored.
        var ratio = Device.IsMobile ? PinchRatio() : wheel < 0 ? 2 : wheel > 0 ? 0 : 1;
        if (ratio is >= Pinch and <= Spread || IsZoomCovered()) return;
        InitCameraMode(ratio > Spread ? CameraMode.Near : CameraMode.Far);
    }
}
