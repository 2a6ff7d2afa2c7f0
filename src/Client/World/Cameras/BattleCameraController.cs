using CustomEventSystem;
using Engine;

/// <summary>The camera of dungeons and arenas. Its own transform is the rig on which the main camera rides.</summary>
public class BattleCameraController : BaseCamera
{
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

    public float height = 4.6f;
    public float angleXSpeed = 5;
    public float angleXDelta = 5;
    public float moveCameraSpeed = 5;
    /// <summary>Pitch and yaw of the fixed camera.</summary>
    public Vector3 targetAnglesFixedCfg;
    /// <summary>X in the world, height over the character, distance behind the heroes.</summary>
    public Vector3 fixedPosOffset;
    public Vector3 targetAnglesFixedCfgTeam;
    public Vector3 fixedPosOffsetTeam;
    public Vector3 nearCameraPos;
    public Vector3 nearCameraPosFxied;
    /// <summary>Seconds.</summary>
    public float transitionTime = 2;
    public float gestureTransitionTime = .8f;
    public JoystickRotate joystickRotate = null!;

    /// <summary>Seconds left of a camera animation.</summary>
    [NotStored] public float cameraAnimDuration;
    /// <summary>After a camera animation the view glides back.</summary>
    [NotStored] public bool isAutoTransition = true;

    [Unbuilt] protected override void InitAwake() { }
    [Unbuilt] public override void Init(Transform target) { }
    [Unbuilt] public override void SetActiveCameras(bool activeCam) => base.SetActiveCameras(activeCam);
    [Unbuilt] public override void SetCameraForward(Vector3 targetPos) { }
    [Unbuilt] public override void ResetCameraState() { }

    // Whom the camera follows.
    [Unbuilt] public void ChangeFollowTarget(Transform target, bool isInitCamera) { }
    [Unbuilt] public void SetCameraFollowStart() { }
    [Unbuilt] public void SetPlayerFollow() { }
    [Unbuilt] public bool InFollowHeroActor(Actor actor) => false;
    [Unbuilt] public void ChangeFollowBossTarget(Transform target) { }
    [Unbuilt] public bool IsFollowBossActor(Transform target) => false;

    // The fixed camera.
    [Unbuilt] public void SetFixedPositionCamera() { }
    [Unbuilt] public void ChangeToFixedPosition(object? param) { }
    [Unbuilt] public void ChangeToDefaultCamrea(object? param) { }
    [Unbuilt] public void SetSavedCameraType(object? param) { }
    [Unbuilt] public void CancleFixedPositionCamera() { }
    [Unbuilt] public void RecoveryFollowMode() { }
    [Unbuilt] public void SetTransitionPlayer() { }
    [Unbuilt] public void EditorSetCameraType(BattleCameraType cameraType) { }

    // Distance and glide.
    [Unbuilt] public void InitCameraMode(CameraMode mode) { }
    [Unbuilt] public void RecoveryLastState(Transform from) { }

    // The opening view of a dungeon.
    [Unbuilt] public void RecoveryDungeonCamera() { }
    [Unbuilt] public void SetMonsterCameraStartPosition(int cameraId, int zoneMonId) { }
    [Unbuilt] public void OnBattleStart(bool isBattleStart) => EventManager.Dispatch(EventConst.START_BATTLE_UI_SHOW_ANIM);

    // Camera animations.
    [Unbuilt] public void StartCameraAnim(SceneObject root, int animId, Action? onAnimEnd, bool isForce) => onAnimEnd?.Invoke();
    [Unbuilt] public void StopCameraAnim() { }
    [Unbuilt] public bool IsPlayingCameraAnim() => false;
    public void SetCameraAnimDuration(float duration) => cameraAnimDuration = duration;
    public void SetAutoTransition(bool isAuto) => isAutoTransition = isAuto;

    [Unbuilt] public void BeginShake(CameraShakeType shakeType, int id) { }
}
