/*
 * Finds targets in two ways. The TryGet methods fill targetList with living fighters of a
 * container, let FilterTargets narrow it and return the first one left. For skills, FindSkillPos
 * gives the point an effect starts from, and FindSkillTargets adds those it reaches to a list of
 * the caller, through SkillSplashChecker when the effect covers an area. Each search of the first
 * kind clears targetList, so its content holds only until the next one on the same object.
 */
namespace ZoneServerLib;

/// <summary>Whom a fighter, or one of its effects, can reach.</summary>
/// <remarks>The searches of the whole map leave their candidates in targetList.</remarks>
public static class TargetSearch
{
    extension(FieldObject self)
    {
        // A target from GetSneerTarget goes before everything else, without regard to distance.
        // Only when there is none is the container searched.
        public bool TryGetNeareastEnemyTarget(IFieldObjectContainer? container, out FieldObject? target)
        {
            self.GetSneerTarget(out target);
            return target != null || self.TryGetNeareastTarget(container, out target);
        }

        // The same precedence as in TryGetNeareastEnemyTarget: the farthest enemy is looked for
        // only when GetSneerTarget gives nobody.
        public bool TryGetFartheastEnemyTarget(IFieldObjectContainer? container, out FieldObject? target)
        {
            self.GetSneerTarget(out target);
            return target != null || self.TryGetTarget(container, TargetFilterType.FarthestEnemy, out target);
        }

        public bool TryGetNeareastTarget(IFieldObjectContainer? container, out FieldObject? target) =>
            self.TryGetTarget(container, TargetFilterType.NeareastEnemy, out target);

        // Searches just one kind of fighter. Unlike GetEnemyInMap it also takes heroes who are
        // hiding. Any kind other than MONSTER and HERO leaves the list empty, and the result is
        // false.
        public bool TryGetNeareastTarget(IFieldObjectContainer? container, TYPE kind, out FieldObject? target)
        {
            self.targetList.Clear();
            if (kind == TYPE.MONSTER) self.AddLivingMonsters(container);
            else if (kind == TYPE.HERO && container != null)
                foreach (var hero in container.GetHeros().Values)
                    if (!hero.IsDead) self.targetList.Add(hero);
            // The filter still demands an enemy, so fighters of the right kind but the wrong side
            // drop out here.
            return self.ChooseTarget(TargetFilterType.NeareastEnemy, out target);
        }

        public bool TryGetMaxHateRatioTarget(IFieldObjectContainer? container, out FieldObject? target) =>
            self.TryGetTarget(container, TargetFilterType.MaxHateRatioEnemy, out target);

        public bool TryGetMaxHateRatioAndNeareastTarget(IFieldObjectContainer? container, out FieldObject? target) =>
            self.TryGetTarget(container, TargetFilterType.MaxHateRatioNeareastEnemy, out target);

        // Without a container the list stays empty, so target is null and the result false.
        bool TryGetTarget(IFieldObjectContainer? container, TargetFilterType filterType, out FieldObject? target)
        {
            self.GetEnemyInMap(container);
            return self.ChooseTarget(filterType, out target);
        }

        /// <summary>Everybody whom one can aim at, of both sides; the filters choose among them.</summary>
        public void GetEnemyInMap(IFieldObjectContainer? container)
        {
            // Must come first: the list still holds what the previous search left, and the steps
            // below only add.
            self.targetList.Clear();
            self.AddLivingMonsters(container);
            if (container != null)
                foreach (var hero in container.GetHeros().Values)
                    if (!hero.IsDead && !hero.Hiding) self.targetList.Add(hero);
        }

        // Adds to targetList without clearing it, which is up to the caller. Monsters still being
        // born are left out here already, before any filter makes its choice.
        void AddLivingMonsters(IFieldObjectContainer? container)
        {
            if (container != null)
                foreach (var monster in container.GetMonsters().Values)
                    if (!monster.IsDead && !monster.Borning) self.targetList.Add(monster);
        }

        bool ChooseTarget(TargetFilterType filterType, out FieldObject? target)
        {
            // Narrows targetList itself, so after a search it no longer holds all candidates.
            self.FilterTargets(self.targetList, filterType);
            target = self.targetList.Count > 0 ? self.targetList[0] : null;
            return target != null;
        }

        /// <summary>The point from which an effect spreads.</summary>
        /// <param name="radius">The body radius of the target the effect starts from, else 0.</param>
        public Vec2? FindSkillPos(Vec2? destPos, int targetId, SkillEffectModel model, out float radius)
        {
            // Only an effect that starts from a target sets another value; every other way out,
            // null included, leaves 0.
            radius = 0;
            switch (model.StartType)
            {
                case StartType.Target:
                    // Without a map, or when the target is no longer on it, the effect has no
                    // starting point.
                    if (self.CurrentMap?.GetFieldObject(targetId) is not { } target) return null;
                    radius = target.Radius;
                    return target.Position;
                case StartType.This:
                    return self.Position;
                case StartType.Position:
                    // A fixed position in the model goes before the one the caller asked for. If
                    // neither is given the result is null.
                    return string.IsNullOrEmpty(model.FixedPos) ? destPos : new Vec2(model.FixedPos);
                default:
                    return null;
            }
        }

        // Adds to the given list and doesn't clear it. A TargetType other than Enemy or Ally adds
        // nobody.
        public void FindSkillTargets(
            List<FieldObject> targets, Vec2 lookDir, Vec2 point, int skillLevel, int targetId, SkillEffectModel model)
        {
            if (model.SplashType == SplashType.Target)
            {
                // The single target must be alive and on the side the model asks for: an enemy
                // fits only TargetType.Enemy, anyone else only TargetType.Ally. Range, maximum
                // count and model.Alive play no part in this branch.
                if (model.StartType == StartType.Target && self.CurrentMap?.GetFieldObject(targetId) is { IsDead: false } target
                    && model.TargetType == (self.IsEnemy(target) ? TargetType.Enemy : TargetType.Ally))
                    targets.Add(target);
                // Leaves even when the target didn't fit, so such an effect never turns into a
                // search of an area.
                return;
            }
            // The target is left out only when the effect starts from it and the model doesn't
            // include it. For other start types targetId has no bearing on the area.
            var withoutId = !model.ContainTarget && model.StartType == StartType.Target ? targetId : -1;
            // The limit can depend on the skill level, so it is calculated for each use rather
            // than read straight from the model.
            var maxCount = SkillEffectParamCalculator.CalcTargetMaxCount(model.Name, skillLevel, model.TargetMaxCount);
            if (model.TargetType == TargetType.Enemy)
                self.GetEnemyInSplash(self, model.SplashType, point, lookDir, model.Range, model.Width, model.HalfPanTangent,
                    targets, maxCount, withoutId, model.Alive);
            else if (model.TargetType == TargetType.Ally)
                self.GetAllyInSplash(self, model.SplashType, point, lookDir, model.Range, model.Width, model.HalfPanTangent,
                    targets, maxCount, withoutId, model.Alive);
        }

        /// <param name="pan">The tangent of half the opening angle.</param>
        /// <param name="withoutId">The instance id to leave out, -1 for none.</param>
        public void GetEnemyInSplash(FieldObject caster, SplashType splashType, Vec2 center, Vec2 lookDir, float range,
            float width, float pan, List<FieldObject> targets, int maxCount, int withoutId = -1, bool alive = true)
        {
            // The checker demands this argument by reference; what it leaves there isn't used.
            Rect? polygon = null;
            // When CanSplash refuses, the list stays as it was and the caller gets no other sign
            // of it.
            if (self.CanSplash(splashType))
                SkillSplashChecker.GetEnemyInSplash(caster, self.CurrentMap, splashType, center, lookDir, range, width, pan,
                    targets, maxCount, withoutId, alive, ref polygon);
        }

        /// <inheritdoc cref="GetEnemyInSplash"/>
        public void GetAllyInSplash(FieldObject caster, SplashType splashType, Vec2 center, Vec2 lookDir, float range,
            float width, float pan, List<FieldObject> targets, int maxCount, int withoutId = -1, bool alive = true)
        {
            Rect? polygon = null;
            // Follows the same condition as GetEnemyInSplash; only the side that the checker
            // collects differs.
            if (self.CanSplash(splashType))
                SkillSplashChecker.GetAllyInSplash(caster, self.CurrentMap, splashType, center, lookDir, range, width, pan,
                    targets, maxCount, withoutId, alive, ref polygon);
        }

        // Areas need a map in which everybody sees everybody.
        bool CanSplash(SplashType splashType) => splashType == SplashType.Map || self.CurrentMap is { AoiType: AOIType.All };
    }
}
