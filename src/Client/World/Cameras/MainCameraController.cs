/*
 * Leads the camera on two levels. The rig follows a target: callers set the public goals distance,
 * angleX, heightOffset and widthOffset, and Apply eases the private copies towards them and writes
 * those to the rig's transform. Meanwhile mainCamera's own local pose glides between the views of
 * the table: ChangeMainCameraState notes start, goal and time, and MainCameraLerp plays the glide.
 * Both run from OnLateUpdate, which works only after Init has given a target, while OnUpdate
 * merely turns wheel and pinch into new goals.
 */
using SimpleEasing;

/// <summary>The camera of towns and the open world. Its own transform is the rig, whose scale is the distance.</summary>
public class MainCameraController : BaseCamera
{
    /// <summary>The views of table "ZoneMainCameraState".</summary>
    public enum MainCameraState
    {
        None = 0,
        Normal = 1,
        City_Far = 2,
        Create_Role = 3,
        Task_Dialog = 4,
        Task_Dialog_Back = 5,
        Pelmoor_Far = 6,
        Camp_Statue_Left = 7,
        Camp_Statue_Right = 8,
    }

    public static float minCameraDistance = 15;
    public static float maxCameraDistance = 35;
    public static float cameraDistance = 23;

    static MainCameraController() => Statics.Reset(typeof(MainCameraController));

    public float distance = 7;
    public float angleX = 4.7f;
    public float heightOffset = .5f;
    public float widthOffset;
    public float smooth = 3;
    [NotStored] public bool cameraActive = true;

    /// <summary>Degrees about the upright axis; the towns are built for it.</summary>
    const float Yaw = 135;
    /// <summary>Units by which the eye, as far away as usual, is raised in a window higher than wide: there the interface lies over what is far, and there is room below.</summary>
    const float Raised = 1.2f;
    /// <summary>By how much two fingers must part or close in one frame, as a ratio of squared distances.</summary>
    const float Spread = 1.05f, Pinch = .95f;

    Transform? mTargetTransform;
    Vector3 targetPosition;
    /// <summary>
    /// The values now shown. Apply brings them closer to their public namesakes in every frame;
    /// setting both at once, as Init does, avoids the easing.
    /// </summary>
    float mAngleX = 4.7f, mDistance = 7, mHeightOffset = .5f, mWidthOffset;
    bool hasInit;
    int mainCameraState = (int)MainCameraState.Normal;
    bool isMainCameraLerp, isEndChangeNormal;
    float transitionTime = 2, transitionStartTime;
    Vector3 mainCameraPos, mainCameraAngle, mainCameraDestPos, mainCameraDestAngle;
    Camera? noBloomCamera;

    /// <summary>
    /// With the default distances, a high window adds 1.2 at distance 23 and 1.2 * 15 / 23, about
    /// .78, at distance 15, so the shift looks alike at either zoom. Apply reads it anew each
    /// frame, so a turned screen is eased in too.
    /// </summary>
    float Height => heightOffset + (Screen.Height > Screen.Width ? Raised * distance / cameraDistance : 0);

    /// <summary>
    /// Stays true after a glide has ended in a special view, and also during the glide back, when
    /// the state is Normal already.
    /// </summary>
    protected override bool IsLedElsewhere => isMainCameraLerp || mainCameraState != (int)MainCameraState.Normal;

    protected override void InitAwake()
    {
        mAngleX = angleX;
        (bloom, tiltShift) = (mainCamera.Object.Get<Bloom>(), mainCamera.Object.Get<TiltShift>());
        noBloomCamera = mainCamera.Transform.Find("Camera_NoBloom").OrNull()?.Object.Get<Camera>();
        opaCtrl.UpdateOpaSize();
    }

    public override void SetActiveCameras(bool activeCam)
    {
        base.SetActiveCameras(activeCam);
        cameraActive = activeCam;
        mainCamera.Enabled = activeCam;
        opaCtrl.SetActive(activeCam);
    }

    /// <summary>Follows somebody, from now on and without a zoom at the start.</summary>
    public override void Init(Transform target)
    {
        base.Init(target);
        // Goals come first, since Height depends on distance. They are then copied into the eased
        // values, which leaves Apply nothing to ease.
        InitCameraMode(CameraMode.Far);
        (mDistance, mAngleX, mHeightOffset) = (distance, angleX, Height);
        // Must be set before Apply, which reads the target without a test.
        mTargetTransform = target;
        Transform.Position = targetPosition = target.Position + new Vector3(0, mHeightOffset, 0);
        // Apply later replaces only the X angle, so the yaw given here lasts.
        Transform.EulerAngles = new(mAngleX, Yaw, 0);
        Apply();
        // OnLateUpdate switches the component off when the target is gone; this switches it on
        // again.
        hasInit = Enabled = true;
    }

    /// <summary>
    /// Sets goals only, so the zoom itself is eased by Apply. Any mode other than Near gets the far
    /// distance.
    /// </summary>
    public void InitCameraMode(CameraMode mode)
    {
        distance = mode == CameraMode.Near ? minCameraDistance : cameraDistance;
        (angleX, heightOffset) = (15, 1.75f);
        mCurCameraMode = mode;
    }

    /// <summary>Looks at the place where a character is made.</summary>
    public void SetCreateRoleMode()
    {
        Transform.Position = new(12.81f, 2.36f, -16.03f);
        Transform.LocalEulerAngles = new(15, Yaw, 0);
        Transform.LocalScale = new(23);
        ChangeMainCameraState(MainCameraState.Create_Role);
        // Without a move.
        transitionStartTime -= transitionTime;
        // The start now lies one whole transition back, so t is about 1 and the camera lands on
        // its destination in this call. The glide is marked as ended only by a later call, once t
        // exceeds 1.
        MainCameraLerp();
    }

    public int GetMainCameraState() => mainCameraState;
    public void ChangeMainCameraState(MainCameraState state) => ChangeMainCameraState((int)state);

    /// <summary>Nothing happens for the current view and for one that the table lacks.</summary>
    public void ChangeMainCameraState(int state)
    {
        // Asking again for the current view does not restart its glide, so callers may repeat
        // themselves.
        if (state == mainCameraState || DataListManager.Inst.GetData("ZoneMainCameraState", state) is not { } row) return;
        // The new state counts from the start of the glide, not from its end.
        mainCameraState = state;
        (transitionStartTime, isMainCameraLerp) = (Time.Now, true);
        (mainCameraPos, mainCameraAngle) = (mainCamera.Transform.LocalPosition, CheckAngles(mainCamera.Transform.LocalEulerAngles));
        // The start was taken from the present local pose, so a change in the middle of a glide
        // goes on from there without a jump.
        mainCameraDestPos = new(row.GetFloat("PosX"), row.GetFloat("PosY"), row.GetFloat("PosZ"));
        mainCameraDestAngle = CheckAngles(new(row.GetFloat("AngleX"), row.GetFloat("AngleY"), row.GetFloat("AngleZ")));
        transitionTime = row.GetFloat("TransitionTime");
        // MainCameraLerp divides by this time, so zero becomes a glide too short to notice.
        if (transitionTime == 0) transitionTime = .01f;
        isEndChangeNormal = row.GetBoolean("EndChangeNormal");
    }

    /// <summary>The first view, at once; a move that runs ends.</summary>
    public void ResetCamera()
    {
        (mainCameraState, isMainCameraLerp) = ((int)MainCameraState.Normal, false);
        (mainCamera.Transform.LocalPosition, mainCamera.FieldOfView) = (new(0, 0, -.5f), 38);
        (distance, angleX) = (23, 36);
        // Height and width jump, because goal and eased value are set together; distance and tilt
        // got new goals only, and Apply eases towards them.
        heightOffset = mHeightOffset = .5f;
        widthOffset = mWidthOffset = 0;
    }

    /// <summary>As <see cref="ChangeMainCameraState(int)"/>; in a dialogue nobody else is seen, in every other view everybody.</summary>
    public void SetCameraMode(int mode)
    {
        ChangeMainCameraState(mode);
        var shows = mode != (int)MainCameraState.Task_Dialog;
        // The masks follow the requested mode even when the call above ignored it as current or
        // unknown.
        Show(mainCamera, 1 << CameraLayer.ACTOR_LAYER | 1 << CameraLayer.ACTOR_EFFECT_LAYER, shows);
        if (noBloomCamera != null) Show(noBloomCamera, 1 << CameraLayer.NO_BLOOM, shows);
    }

    protected override void OnUpdate()
    {
        if (IsZoomCovered()) return;
        if (Device.IsMobile) PinchZoom();
        else if (Screen.Input.Wheel.Y != 0) InitCameraMode(Screen.Input.Wheel.Y > 0 ? CameraMode.Far : CameraMode.Near);
    }

    protected override void OnLateUpdate()
    {
        // Following stops for good when the target is gone; another Init is needed to resume.
        if (!hasInit || mTargetTransform == null)
        {
            hasInit = Enabled = false;
            return;
        }
        Apply();
        MainCameraLerp();
    }

    void PinchZoom()
    {
        var ratio = PinchRatio();
        // The ratio is of squares, so 1.05 means that the fingers parted by about 2.5 percent
        // within the frame. Anything between the limits counts as trembling.
        if (ratio is >= Pinch and <= Spread) return;
        PLAYER.DisableJoystick();
        InitCameraMode(ratio > Spread ? CameraMode.Near : CameraMode.Far);
    }

    public void Apply()
    {
        // The part of the remaining gap closed in this frame. With smooth 3 and a frame of .02
        // seconds it is .06, so a zoom from 23 to 15 first reaches 22.52 and slows down as it
        // nears the goal.
        var share = Time.Delta * smooth;
        mDistance = Angles.Lerp(mDistance, distance, share);
        mAngleX = Angles.Lerp(mAngleX, angleX, share);
        mHeightOffset = Angles.Lerp(mHeightOffset, Height, share);
        mWidthOffset = Angles.Lerp(mWidthOffset, widthOffset, share);
        Transform.LocalScale = new(mDistance);
        Transform.LocalEulerAngles = Transform.LocalEulerAngles with { X = mAngleX };
        // The target's position is taken over without easing. The width goes into X and Z alike
        // because that direction lies square to a view with a yaw of 135 degrees; the shift is
        // therefore about 1.41 times the width.
        Transform.Position = targetPosition = mTargetTransform!.Position + new Vector3(mWidthOffset, mHeightOffset, mWidthOffset);
    }

    public void MainCameraLerp()
    {
        if (!isMainCameraLerp) return;
        var t = (Time.Now - transitionStartTime) / transitionTime;
        mainCamera.Transform.LocalPosition = Blend(mainCameraPos, mainCameraDestPos, t);
        mainCamera.Transform.LocalEulerAngles = Blend(mainCameraAngle, mainCameraDestAngle, t);
        if (t <= 1) return;
        // Cleared before the next call, because ChangeMainCameraState sets it again for the glide
        // back; the other way round that glide would never play.
        isMainCameraLerp = false;
        if (isEndChangeNormal) ChangeMainCameraState(MainCameraState.Normal);
    }

    static void Show(Camera camera, int layers, bool shows) => camera.CullingMask = shows ? camera.CullingMask | layers : camera.CullingMask & ~layers;

    static Vector3 Blend(Vector3 from, Vector3 to, float t) =>
        new(EasingFunctions.SineInOut(from.X, to.X, t, false), EasingFunctions.SineInOut(from.Y, to.Y, t, false), EasingFunctions.SineInOut(from.Z, to.Z, t, false));

    static Vector3 CheckAngles(Vector3 angles) => new(CheckAngle(angles.X), CheckAngle(angles.Y), CheckAngle(angles.Z));
    /// <summary>
    /// Brings engine angles of 0 to 360 into -180 to 180, so that Blend takes the short way across
    /// zero: from 350 to 10 becomes from -10 to 10, which is 20 degrees instead of 340.
    /// </summary>
    public static float CheckAngle(float value) => value > 180 ? value - 360 : value;
}
