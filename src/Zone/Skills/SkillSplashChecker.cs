namespace ZoneServerLib;

/// <summary>Who stands in the area of a skill.</summary>
/// <remarks>
/// <c>pan</c> is the tangent of half the opening angle; <c>withoutId</c> leaves one instance id out, -1 nobody.
/// Start <c>polygon</c> as none and pass the same variable to each test of one query: it is built once.
/// </remarks>
public static partial class SkillSplashChecker
{
    public static bool CheckTargetValid(FieldObject target, int withoutId, bool alive) =>
        target.IsDead != alive && target.InstanceId != withoutId;

    public static bool CheckTargetInCircle(
        FieldObject? caster, FieldObject target, Vec2 center, float range, int withoutId, bool alive)
    {
        if (!CheckTargetValid(target, withoutId, alive)) return false;
        var reach = (caster?.Radius ?? 0) + range + target.Radius;
        return Vec2.GetRangePower(center, target.Position) < reach * reach;
    }

    /// <summary>The fan opens from the caster, not from the centre.</summary>
    public static bool CheckTargetInPan(FieldObject caster, FieldObject target, Vec2 center, Vec2 lookDir, float range,
        float pan, int withoutId, bool alive) =>
        CheckTargetInCircle(caster, target, center, range, withoutId, alive)
        && Vec2.InSector(lookDir, target.Position - caster.Position, pan);

    /// <summary>The rectangle runs from the centre along the look direction.</summary>
    public static bool CheckTargetInSquare(FieldObject caster, FieldObject target, Vec2 center, Vec2 lookDir, float range,
        float width, int withoutId, bool alive, ref Rect? polygon)
    {
        if (!CheckTargetInCircle(caster, target, center, range, withoutId, alive)) return false;
        polygon ??= BuildSquare(center, lookDir, range, width);
        // Bodies touch before their middles do.
        var point = target.Position;
        var reach = caster.Radius + target.Radius;
        var toCaster = caster.Position - point;
        if (toCaster.magnitude > reach)
        {
            toCaster.Normalize();
            point += toCaster * reach;
        }
        return polygon.InPolygon(point);
    }

    static Rect BuildSquare(Vec2 center, Vec2 lookDir, float range, float width)
    {
        var ahead = lookDir.Clone();
        ahead.Normalize();
        var left = center + ahead.GetCounterclockwiseOrthogonalVec2s() * (width / 2);
        var right = center * 2 - left;
        ahead *= range;
        return new(left + ahead, right + ahead, right, left);
    }

    public static bool CheckTargetInSplash(FieldObject? caster, FieldObject target, SplashType splashType, Vec2 center,
        Vec2 lookDir, float range, float pan, float width, int withoutId, bool alive, ref Rect? polygon) => splashType switch
        {
            SplashType.Circle => CheckTargetInCircle(caster, target, center, range, withoutId, alive),
            SplashType.Square => caster != null
                && CheckTargetInSquare(caster, target, center, lookDir, range, width, withoutId, alive, ref polygon),
            SplashType.Pan => caster != null
                && CheckTargetInPan(caster, target, center, lookDir, range, pan, withoutId, alive),
            SplashType.Map => CheckTargetValid(target, withoutId, alive),
            _ => false,
        };
}
