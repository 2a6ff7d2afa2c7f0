/*
 * Finds where a skill effect starts and whom it hits. FindSkillPos turns the model's StartType
 * into a point, and FindSkillTargets takes a point and adds those hit to the caller's list, which
 * it does not clear. A SplashType of Target checks the one chosen object here; other shapes go
 * through GetEnemyInSplash or GetAllyInSplash to SkillSplashChecker.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>The point from which an effect spreads.</summary>
    /// <param name="radius">The body radius of the target the effect starts from, else 0.</param>
    public Vec2? FindSkillPos(Vec2? destPos, int targetId, SkillEffectModel model, out float radius)
    {
        // Set first so that each way out, even one returning null, leaves a valid radius.
        radius = 0;
        switch (model.StartType)
        {
            case StartType.Target:
                // A target that is not found gives no point. Whether it is alive is not asked
                // here.
                if (currentMap?.GetFieldObject(targetId) is not { } target) return null;
                radius = target.Radius;
                // No Clone is made here, so treat the point as read-only.
                return target.Position;
            case StartType.This:
                return Position;
            case StartType.Position:
                // A position fixed in the model wins over the requested one; without either the
                // result is null.
                return string.IsNullOrEmpty(model.FixedPos) ? destPos : new Vec2(model.FixedPos);
            default:
                return null;
        }
    }

    public void FindSkillTargets(
        List<FieldObject> targets, Vec2 lookDir, Vec2 point, int skillLevel, int targetId, SkillEffectModel model)
    {
        if (model.SplashType == SplashType.Target)
        {
            // The single target must be alive and on the side the model names. Range, Alive and
            // the maximum count play no part on this path.
            if (model.StartType == StartType.Target && currentMap?.GetFieldObject(targetId) is { IsDead: false } target
                && model.TargetType == (IsEnemy(target) ? TargetType.Enemy : TargetType.Ally))
                targets.Add(target);
            return;
        }
        // With target 42, StartType Target and ContainTarget false, 42 is left out; if the effect
        // starts elsewhere this is -1 and the target may be hit like others.
        var withoutId = !model.ContainTarget && model.StartType == StartType.Target ? targetId : -1;
        var maxCount = SkillEffectParamCalculator.CalcTargetMaxCount(model.Name, skillLevel, model.TargetMaxCount);
        // A TargetType other than these two adds nobody.
        if (model.TargetType == TargetType.Enemy)
            GetEnemyInSplash(this, model.SplashType, point, lookDir, model.Range, model.Width, model.HalfPanTangent,
                targets, maxCount, withoutId, model.Alive);
        else if (model.TargetType == TargetType.Ally)
            GetAllyInSplash(this, model.SplashType, point, lookDir, model.Range, model.Width, model.HalfPanTangent,
                targets, maxCount, withoutId, model.Alive);
    }

    /// <param name="pan">The tangent of half the opening angle.</param>
    /// <param name="withoutId">The instance id to leave out, -1 for none.</param>
    public void GetEnemyInSplash(FieldObject caster, SplashType splashType, Vec2 center, Vec2 lookDir, float range,
        float width, float pan, List<FieldObject> targets, int maxCount, int withoutId = -1, bool alive = true)
    {
        // The checker takes this by ref; it starts as null in each call, so no shape carries over
        // from an earlier one. The map searched is this object's, even if the caster is another.
        Rect? polygon = null;
        if (CanSplash(splashType))
            SkillSplashChecker.GetEnemyInSplash(caster, currentMap, splashType, center, lookDir, range, width, pan,
                targets, maxCount, withoutId, alive, ref polygon);
    }

    /// <inheritdoc cref="GetEnemyInSplash"/>
    public void GetAllyInSplash(FieldObject caster, SplashType splashType, Vec2 center, Vec2 lookDir, float range,
        float width, float pan, List<FieldObject> targets, int maxCount, int withoutId = -1, bool alive = true)
    {
        // Fresh for each call, as for enemies. If the map does not allow the shape, the list stays
        // as it was.
        Rect? polygon = null;
        if (CanSplash(splashType))
            SkillSplashChecker.GetAllyInSplash(caster, currentMap, splashType, center, lookDir, range, width, pan,
                targets, maxCount, withoutId, alive, ref polygon);
    }

    // Areas need a map in which everybody sees everybody.
    bool CanSplash(SplashType splashType) => splashType == SplashType.Map || currentMap is { AoiType: AOIType.All };
}
