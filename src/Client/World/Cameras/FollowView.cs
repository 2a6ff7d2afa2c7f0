/// <summary>Keeps the rig of the battle camera over the character; the player turns it with the rotate stick.</summary>
sealed class FollowView
{
    /// <summary>Degrees by which the stick can lower the view.</summary>
    const float MostPitch = 25;
    /// <summary>Units ahead in the view.</summary>
    const float LeastAhead = 1;
    /// <summary>Degrees to either side of the view in which the heroes have a huge foe before them, and by how many it goes after them in a second.</summary>
    const float Broadside = 75, Pace = 30;
    /// <summary>Units from their middle to him; nearer, they are all around him.</summary>
    const float Around = 1;
    /// <summary>Degrees that a finger slips aside while it only raises the view.</summary>
    const float Slip = 10;

    readonly BattleCameraController camera;
    readonly float angleYSpeed = 5, angleYDelta = 5;
    Vector3 currentAngles, targetAngles;
    // Degrees by the player, since the camera follows this hero: then the view stays as he has it.
    float turned;

    public FollowView(BattleCameraController camera)
    {
        this.camera = camera;
        angleYSpeed = BattleCameraController.Config("BattleCameraAngleSpeed")?.GetFloat("default") ?? angleYSpeed;
        angleYDelta = BattleCameraController.Config("BattleCameraAngleDelta")?.GetFloat("default") ?? angleYDelta;
        TakeAngles();
    }

    public Transform? mTargetPlayer { get; private set; }
    public Actor? mTargetPlayerActor { get; private set; }

    public float AngleYSpeed => angleYSpeed;
    public bool IsDragCamera { get; private set; }

    public void Follow(Transform? target) => (mTargetPlayer, mTargetPlayerActor, turned) = (target, target.OrNull()?.Object.GetInParents<Actor>(), 0);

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
            var way = angleYDelta * stick!.GetAxisXDelta();
            turned += way;
            targetAngles.Y += way;
            // A hair below 0 may have been read back as almost 360.
            targetAngles.X = Math.Clamp(CameraGlide.GetAngle(targetAngles.X) - camera.angleXDelta * stick.GetAxisYDelta(), 0, MostPitch);
        }
        else if (MathF.Abs(turned) < Slip) GoRound();
        currentAngles.X = Angles.Lerp(currentAngles.X, targetAngles.X, camera.angleXSpeed * Time.Delta);
        currentAngles.Y = Angles.Lerp(currentAngles.Y, targetAngles.Y, angleYSpeed * Time.Delta);
        Place();
    }

    // Who is huge stays where he is while heroes walk round him. He would stand before them then, and show his back.
    void GoRound()
    {
        if (!camera.IsFramed || camera.HugeFoe is not { } foe) return;
        Vector3 sum = default;
        var living = 0;
        foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
            if (hero != null && hero.IsAlive()) (sum, living) = (sum + hero.Transform.Position, living + 1);
        if (living == 0) return;
        var middle = sum / living;
        if (Vector3.Distance(middle, foe.Transform.Position) < Around) return;
        // The rig carries the camera turned to one side.
        var view = targetAngles.Y + camera.mainCameraRef.Transform.LocalEulerAngles.Y;
        var off = MathF.IEEERemainder(FixedView.CalcAngle(middle, foe.Transform.Position) - view, 360);
        var most = Pace * Time.Delta;
        if (MathF.Abs(off) > Broadside) targetAngles.Y += Math.Clamp(off - MathF.CopySign(Broadside, off), -most, most);
    }

    void Place()
    {
        camera.Transform.Position = camera.OverTarget();
        camera.Transform.EulerAngles = currentAngles;
    }
}
