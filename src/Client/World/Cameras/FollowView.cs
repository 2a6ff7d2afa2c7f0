/// <summary>Keeps the rig of the battle camera over the character; the player turns it with the rotate stick.</summary>
sealed class FollowView
{
    /// <summary>Degrees by which the stick can lower the view.</summary>
    const float MostPitch = 25;
    /// <summary>Units ahead in the view.</summary>
    const float LeastAhead = 1;

    readonly BattleCameraController camera;
    readonly float angleYSpeed = 5, angleYDelta = 5;
    Vector3 currentAngles, targetAngles;

    public FollowView(BattleCameraController camera)
    {
        this.camera = camera;
        angleYSpeed = BattleCameraController.Config("BattleCameraAngleSpeed")?.GetFloat("default") ?? angleYSpeed;
        angleYDelta = BattleCameraController.Config("BattleCameraAngleDelta")?.GetFloat("default") ?? angleYDelta;
        TakeAngles();
    }

    public Transform? mTargetPlayer;
    public Actor? mTargetPlayerActor;

    public float AngleYSpeed => angleYSpeed;
    public bool IsDragCamera { get; private set; }

    /// <summary>Goes on from how the rig stands.</summary>
    public void TakeAngles() => currentAngles = targetAngles = camera.Transform.EulerAngles;

    /// <summary>Behind the character at once.</summary>
    public void SetCameraFollowStart()
    {
        if (mTargetPlayer == null) return;
        targetAngles.Y = currentAngles.Y = mTargetPlayer.EulerAngles.Y;
        Place();
    }

    public void SetCameraForward(Vector3 targetPos)
    {
        if (IsDragCamera || mTargetPlayer == null) return;
        var way = targetPos - mTargetPlayer.Position;
        if (way != default) targetAngles.Y = Angles.ToEuler(Angles.LookRotation(way, Vector3.UnitY)).Y;
        else if (mTargetPlayerActor != null) targetAngles.Y = mTargetPlayerActor.lookAngle;
    }

    /// <summary>In a fight never round: who turns back may run across the picture, and a fight is seen as well from its other side.</summary>
    public void TurnOn(Vector3 point)
    {
        if (!camera.IsFramed || mTargetPlayer != null && Vector3.Dot(point - mTargetPlayer.Position, camera.Transform.Forward) >= LeastAhead) SetCameraForward(point);
    }

    public void CameraFollow()
    {
        if (mTargetPlayer == null) return;
        var stick = camera.joystickRotate;
        IsDragCamera = stick != null && stick.IsUsingJoystick();
        if (IsDragCamera)
        {
            targetAngles.Y += angleYDelta * stick!.GetAxisXDelta();
            // A hair below 0 may have been read back as almost 360.
            targetAngles.X = Math.Clamp(CameraGlide.GetAngle(targetAngles.X) - camera.angleXDelta * stick.GetAxisYDelta(), 0, MostPitch);
        }
        currentAngles.X = Angles.Lerp(currentAngles.X, targetAngles.X, camera.angleXSpeed * Time.Delta);
        currentAngles.Y = Angles.Lerp(currentAngles.Y, targetAngles.Y, angleYSpeed * Time.Delta);
        Place();
    }

    void Place()
    {
        camera.Transform.Position = camera.OverTarget();
        camera.Transform.EulerAngles = currentAngles;
    }
}
