namespace ZoneServerLib;

/// <summary>Who stands in the area of a skill.</summary>
/// <remarks>
/// <c>pan</c> is the tangent of half the opening angle; <c>withoutId</c> leaves one instance id out, -1 nobody.
/// Start <c>polygon</c> as none and pass the same variable to each test of one query: it is built once.
/// </remarks>
public static class SkillSplashChecker
{
    public static bool CheckTargetValid(FieldObject target, int withoutId, bool alive) => throw new NotImplementedException();

    public static bool CheckTargetInCircle(
        FieldObject? caster, FieldObject target, Vec2 center, float range, int withoutId, bool alive) => throw new NotImplementedException();

    public static bool CheckTargetInSplash(FieldObject? caster, FieldObject target, SplashType splashType, Vec2 center,
        Vec2 lookDir, float range, float pan, float width, int withoutId, bool alive, ref Rect? polygon) => throw new NotImplementedException();

    public static void GetAllyInSplash(FieldObject caster, IFieldObjectContainer? container, SplashType splashType,
        Vec2 center, Vec2 lookDir, float range, float width, float pan, List<FieldObject> targetList, int maxCount,
        int withoutId, bool alive, ref Rect? polygon) => throw new NotImplementedException();

    public static void GetEnemyInSplash(FieldObject caster, IFieldObjectContainer? container, SplashType splashType,
        Vec2 center, Vec2 lookDir, float range, float width, float pan, List<FieldObject> targetList, int maxCount,
        int withoutId, bool alive, ref Rect? polygon) => throw new NotImplementedException();

    public static void GetAllyInMap(FieldObject caster, FieldMap? map, List<FieldObject> targetList) => throw new NotImplementedException();

    /// <summary>Finds dead heroes and monsters, too, unless a monster asks.</summary>
    public static void GetEnemyInMap(FieldObject caster, FieldMap? map, List<FieldObject> targetList) => throw new NotImplementedException();
}
