/// <summary>
/// Moves an effect from fromPos to the place of another transform within a set duration, in a
/// straight line or an arc. Callers fill the fields and then call Play, which puts the effect at
/// its start and takes the first step. Further steps come with the updates and reckon the place
/// from the time elapsed, not from the last place. A straight flight ends with the effect held at
/// its parent's origin; an arc ends by switching the script off.
/// </summary>
public enum BulletType
{
    NONE = 0,
    STRAIGHT = 1,
    PARABOLA = 2,
}

/// <summary>Flies an effect from the caster to the target, which may move meanwhile.</summary>
public class BulletTween : Script
{
    /// <summary>How far the top of an arc lies above its start.</summary>
    public const float MaxY = 2.5f;

    public Vector3 fromPos;

    /// <summary>When it moves, the end point is read again.</summary>
    public Transform? target;
    public Transform? to;

    /// <summary>Seconds.</summary>
    public float duration = 2;
    public float speed = 10;
    public float verticalSpeed = 5;

    Vector3 toPos, targetPos;
    float startTime;
    bool isMoveEnd;
    BulletType bulletType;

    float Elapsed => Time.Now - startTime;

    public void Play(BulletType type)
    {
        if (to == null) return;
        bulletType = type;
        toPos = to.Position;
        Transform.Position = fromPos;
        Transform.LookAt(toPos);
        startTime = Time.Now;
        // An arc of an earlier use has switched it off.
        Enabled = true;
        Step();
        isMoveEnd = false;
    }

    protected override void OnUpdate()
    {
        if (!isMoveEnd) Step();
        else if (Transform.LocalPosition != default) Transform.LocalPosition = default;
    }

    void Step()
    {
        if (to == null) return;
        if (bulletType == BulletType.PARABOLA) ArcStep(to);
        else if (bulletType == BulletType.STRAIGHT && target != null) StraightStep(target, to);
    }

    void StraightStep(Transform target, Transform to)
    {
        Follow(target, to);
        if (Elapsed >= duration) isMoveEnd = true;
        Transform.LookAt(targetPos with { Y = Transform.Position.Y });
        Transform.Position = Angles.Mix(fromPos, toPos, Share());
    }

    void ArcStep(Transform to)
    {
        // Both speeds get the same value, so the angle below is 45 degrees, or 0 when no distance
        // or no duration is left.
        speed = verticalSpeed = duration > 0 ? 2 * Vector3.Distance(Transform.Position, to.Position) / duration : 0;
        var angle = float.RadiansToDegrees(MathF.Atan2(verticalSpeed, speed));
        var turn = Transform.EulerAngles with { X = -angle };
        Transform.EulerAngles = turn;
        if (target == null) return;
        Follow(target, to);
        if (Elapsed >= duration)
        {
            isMoveEnd = true;
            Enabled = false;
        }
        var share = Share();
        var top = fromPos.Y + MaxY;
        // From height 1 to 0 the top is 3.5: a quarter of the way gives 2.25, three quarters give
        // 1.75.
        var height = share <= 0.5f ? Mix(fromPos.Y, top, 2 * share) : Mix(top, toPos.Y, 2 * share - 1);
        Transform.Position = Angles.Mix(fromPos, toPos, share) with { Y = height };
        if (share <= 0.5f) turn.X = Mix(-angle, 5, 2 * share);
        else if (share >= 0.53f) turn.X = Mix(5, angle, 2.4f * share - 1);
        Transform.EulerAngles = turn;
    }

    void Follow(Transform target, Transform to)
    {
        // The end point is read again only after the target has moved; a move of the end transform
        // alone changes nothing.
        if (target.Position == targetPos) return;
        targetPos = target.Position;
        toPos = to.Position;
    }

    /// <summary>
    /// Without a duration the flight counts as finished at once.
    /// </summary>
    float Share() => duration > 0 ? Math.Clamp(Elapsed / duration, 0, 1) : 1;

    static float Mix(float from, float to, float share) => float.Lerp(from, to, Math.Clamp(share, 0, 1));
}
