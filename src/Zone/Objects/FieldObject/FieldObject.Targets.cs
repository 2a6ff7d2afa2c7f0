namespace ZoneServerLib;

public partial class FieldObject
{
    public bool TryGetNeareastEnemyTarget(IFieldObjectContainer? container, out FieldObject? target) => throw new NotImplementedException();

    public bool TryGetFartheastEnemyTarget(IFieldObjectContainer? container, out FieldObject? target) => throw new NotImplementedException();

    public bool TryGetNeareastTarget(IFieldObjectContainer? container, out FieldObject? target) => throw new NotImplementedException();

    public bool TryGetNeareastTarget(IFieldObjectContainer? container, TYPE kind, out FieldObject? target) => throw new NotImplementedException();

    public bool TryGetMaxHateRatioTarget(IFieldObjectContainer? container, out FieldObject? target) => throw new NotImplementedException();

    public bool TryGetMaxHateRatioAndNeareastTarget(IFieldObjectContainer? container, out FieldObject? target) => throw new NotImplementedException();

    /// <param name="radius">The body radius of the target the effect starts from, else 0.</param>
    public Vec2? FindSkillPos(Vec2? destPos, int targetId, SkillEffectModel model, out float radius) => throw new NotImplementedException();

    public void FindSkillTargets(
        List<FieldObject> targets, Vec2 lookDir, Vec2 point, int skillLevel, int targetId, SkillEffectModel model) => throw new NotImplementedException();

    /// <summary>Narrows the list in place; sides are seen from this object.</summary>
    public void FilterTargets(List<FieldObject>? targets, TargetFilterType filterType) => throw new NotImplementedException();

    /// <param name="pan">The tangent of half the opening angle.</param>
    /// <param name="withoutId">The instance id to leave out, -1 for none.</param>
    public void GetEnemyInSplash(FieldObject caster, SplashType splashType, Vec2 center, Vec2 lookDir, float range,
        float width, float pan, List<FieldObject> targets, int maxCount, int withoutId = -1, bool alive = true) => throw new NotImplementedException();

    public void GetAllyInSplash(FieldObject caster, SplashType splashType, Vec2 center, Vec2 lookDir, float range,
        float width, float pan, List<FieldObject> targets, int maxCount, int withoutId = -1, bool alive = true) => throw new NotImplementedException();
}
