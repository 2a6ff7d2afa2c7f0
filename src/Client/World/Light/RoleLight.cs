/// <summary>The light that a character carries, so that it stays visible in dark scenes.</summary>
public class RoleLight : Script
{
    /// <summary>Seconds.</summary>
    public float transitionTime = 1;

    Light roleLight = null!;
    float transitionStartTime, originIntensity, originRange, srcIntensity, srcRange, destIntensity, destRange;
    /// <summary>
    /// True from Begin until the frame in which OnUpdate has written the end values.
    /// </summary>
    bool isLerp;

    /// <summary>What the scene asks for, at once.</summary>
    public void InitLight(float y, float intensity, float range, Color color)
    {
        (originIntensity, originRange) = (intensity, range);
        Transform.LocalPosition = Transform.LocalPosition with { Y = y };
        (roleLight.Intensity, roleLight.Range, roleLight.Color) = (intensity, range, color);
    }

    /// <summary>Begins at the scene's values, whatever shows now.</summary>
    public void ChangeLight(float intensity, float range) => Begin(originIntensity, originRange, intensity, range);
    /// <summary>
    /// Begins at what shows now, so calling it in the middle of a change makes no jump: from an
    /// origin of 2 on the way to 6, stopped at 4, it goes from 4 back to 2 in a full
    /// transitionTime.
    /// </summary>
    public void ChangeToNormal() => Begin(roleLight.Intensity, roleLight.Range, originIntensity, originRange);

    protected override void OnCreate() => roleLight = Object.Get<Light>()!;

    protected override void OnUpdate()
    {
        if (!isLerp) return;
        var t = (Time.Now - transitionStartTime) / transitionTime;
        // Clamped, so that a late frame, say t = 1.3, still lands on the target and not beyond it;
        // only then may the change end below.
        var share = Math.Clamp(t, 0, 1);
        (roleLight.Intensity, roleLight.Range) = (float.Lerp(srcIntensity, destIntensity, share), float.Lerp(srcRange, destRange, share));
        if (t > 1) isLerp = false;
    }

    /// <summary>
    /// A new call replaces a running change.
    /// </summary>
    void Begin(float fromIntensity, float fromRange, float toIntensity, float toRange)
    {
        (srcIntensity, srcRange, destIntensity, destRange) = (fromIntensity, fromRange, toIntensity, toRange);
        (isLerp, transitionStartTime) = (true, Time.Now);
    }
}
