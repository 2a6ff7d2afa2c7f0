using FollowMode = BattleCameraController.FollowMode;

/// <summary>Leads the rig of the battle camera while it keeps its place beside the heroes, and back behind the character.</summary>
sealed class FixedView(BattleCameraController camera)
{
    /// <summary>Nearer than this counts as there, in units and degrees.</summary>
    const float Close = .01f;
    /// <summary>Z until a hero gives one, and what stands for no hero.</summary>
    const float Unset = -500, Nobody = -1000;
    /// <summary>A dead hero further ahead than this doesn't lead the camera.</summary>
    const float MostAhead = 12;
    /// <summary>By how much the boss must move on one axis before the camera turns after him.</summary>
    const float BossStep = .4f;

    static readonly Vector3 nowhere = new(-100, 0, -100);

    Vector3 tempTransitionPos, currentAnglesFixed, targetAnglesFixed;
    Vector3 mTargetBossPos = nowhere;

    public Transform? mTargetBoss;

    Vector3 Offset => camera.IsEnterTeamDungeon ? camera.fixedPosOffsetTeam : camera.fixedPosOffset;

    public void Begin()
    {
        tempTransitionPos.Z = Unset;
        ResetLastBossPos();
        UpdateFixedPosition();
        SetTargetAnglesFixed();
    }

    public void Forget()
    {
        mTargetBoss = null;
        ResetLastBossPos();
    }

    public void SetTargetAnglesFixed()
    {
        currentAnglesFixed = camera.Transform.EulerAngles;
        if (camera.IsEnterTeamDungeon)
        {
            targetAnglesFixed.X = camera.targetAnglesFixedCfgTeam.X;
            if (mTargetBoss == null) targetAnglesFixed.Y = camera.targetAnglesFixedCfgTeam.Y;
            ResetLastBossPos();
        }
        else (targetAnglesFixed.X, targetAnglesFixed.Y) = (camera.targetAnglesFixedCfg.X, camera.targetAnglesFixedCfg.Y);
    }

    /// <summary>The camera turns to the boss anew.</summary>
    public void ResetLastBossPos() => mTargetBossPos = nowhere;

    public void UpdateFixedPosition()
    {
        if (camera.Target == null) return;
        (tempTransitionPos.X, tempTransitionPos.Y) = (Offset.X, Offset.Y + camera.Target.Position.Y);
        var z = GetCameraFixedPositionZ();
        if (z != Nobody) tempTransitionPos.Z = z;
    }

    public void UpdateCancleFixedPosition()
    {
        if (camera.Target == null || camera.TargetActor == null) return;
        tempTransitionPos = camera.OverTarget();
        currentAnglesFixed = camera.Transform.EulerAngles;
        (targetAnglesFixed.X, targetAnglesFixed.Y) = (0, camera.TargetActor.lookAngle);
    }

    public void CameraTransitionFixed()
    {
        if (camera.Target == null) return;
        var rig = camera.Transform;
        var isMoved = !IsThere(rig.Position);
        if (isMoved)
        {
            var p = Angles.Mix(rig.Position, tempTransitionPos, camera.moveCameraSpeed * Time.Delta);
            for (var i = 0; i < 3; i++) p[i] = Snap(p[i], tempTransitionPos[i]);
            rig.Position = p;
        }
        if (camera.IsEnterTeamDungeon && mTargetBoss != null) TurnToBoss(isMoved || camera.IsGliding);
        currentAnglesFixed.X = Snap(Angles.Lerp(currentAnglesFixed.X, targetAnglesFixed.X, camera.angleXSpeed * Time.Delta), targetAnglesFixed.X);
        currentAnglesFixed.Y = Snap(Angles.Lerp(currentAnglesFixed.Y, targetAnglesFixed.Y, camera.AngleYSpeed * Time.Delta), targetAnglesFixed.Y);
        rig.EulerAngles = currentAnglesFixed;
        if (camera.Following == FollowMode.CANCLE_FIXED_POSITION && IsThere(rig.Position)) camera.SetPlayerFollow();
    }

    void TurnToBoss(bool isForced)
    {
        var boss = mTargetBoss!.Position;
        if (!isForced && MathF.Abs(boss.X - mTargetBossPos.X) <= BossStep && MathF.Abs(boss.Z - mTargetBossPos.Z) <= BossStep) return;
        (mTargetBossPos.X, mTargetBossPos.Z) = (boss.X, boss.Z);
        targetAnglesFixed.Y = CalcAngle(camera.mainCameraRef.Transform.Position, mTargetBossPos);
    }

    /// <summary>Without living heroes outside of teams, that of the one furthest ahead who isn't far from the others.</summary>
    public float GetCameraFixedPositionZ()
    {
        float least = float.MaxValue, sum = 0, candidate = Nobody;
        var living = 0;
        foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
        {
            if (hero == null) continue;
            var z = hero.Transform.Position.Z;
            if (z > candidate && (candidate == Nobody || z - candidate < MostAhead)) candidate = z;
            if (!hero.IsAlive()) continue;
            (least, sum, living) = (Math.Min(least, z), sum + z, living + 1);
        }
        if (camera.IsEnterTeamDungeon) return living == 0 ? Nobody : least - Offset.Z;
        if (living > 0) return sum / living - Offset.Z;
        return candidate == Nobody ? Nobody : candidate - Offset.Z;
    }

    bool IsThere(Vector3 p) => Vector3.Abs(p - tempTransitionPos) is { X: <= Close, Y: <= Close, Z: <= Close };

    static float Snap(float value, float goal) => MathF.Abs(value - goal) <= Close ? goal : value;

    /// <summary>From the world's forward axis, clockwise as seen from above; degrees.</summary>
    public static float CalcAngle(Vector3 from, Vector3 to)
    {
        var way = (to - from) with { Y = 0 };
        return Angles.Between(Vector3.UnitZ, way) * (way.X < 0 ? -1 : 1);
    }
}
