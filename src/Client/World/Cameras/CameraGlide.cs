using SimpleEasing;

/// <summary>Carries the main camera of a battle to its reference camera, wherever the rig takes that one meanwhile.</summary>
sealed class CameraGlide(BattleCameraController camera)
{
    /// <summary>Degrees, from -180 up to 180.</summary>
    Vector3 fromAngle, saveAngle;
    Vector3 fromPosition, savePosition;
    /// <summary>Seconds.</summary>
    float curTransitionTime, startLerpTime;

    public bool isTransition;
    /// <summary>Another glide may take its place.</summary>
    public bool isOpen;
    public Transform? followed;

    Transform Main => camera.mainCamera.Transform;

    /// <summary>180 becomes -180.</summary>
    public static float GetAngle(float angle) => angle is >= 180 and <= 360 ? angle - 360 : angle;

    public void Begin(Transform from, float seconds)
    {
        (fromPosition, fromAngle) = (from.Position, GetAngles(from));
        (isTransition, isOpen, startLerpTime, curTransitionTime) = (true, false, Time.Now, seconds);
    }

    /// <summary>The rig goes to another character at once, the picture doesn't leap. Who watches may zoom meanwhile.</summary>
    public void BeginToNext(Transform? target)
    {
        if (camera.isAutoTransition && followed != null && followed != target)
        {
            Begin(Main, camera.transitionTime);
            isOpen = true;
        }
        followed = target;
    }

    public void Place(Transform from) => (Main.Position, Main.EulerAngles) = (from.Position, GetAngles(from));

    public void SaveCurState()
    {
        var goal = camera.mainCameraRef.Transform;
        (savePosition, saveAngle) = (goal.Position, GetAngles(goal));
    }

    public void MainCameraTransition()
    {
        var t = (Time.Now - startLerpTime) / curTransitionTime;
        Vector3 position = default, angle = default;
        for (var i = 0; i < 3; i++)
        {
            position[i] = EasingFunctions.EasingLerp(EasingTypes.QuadOut, fromPosition[i], savePosition[i], t);
            angle[i] = EasingFunctions.EasingAngleLerp(EasingTypes.QuadOut, fromAngle[i], saveAngle[i], t);
        }
        (Main.Position, Main.EulerAngles) = (position, angle);
        if (t >= 1) isTransition = false;
    }

    static Vector3 GetAngles(Transform t)
    {
        var angles = t.EulerAngles;
        return new(GetAngle(angles.X), GetAngle(angles.Y), GetAngle(angles.Z));
    }
}
