/*
 * Reduces a list of candidates in place, for searches that want one target and for skills that
 * prefer certain ones. FilterTargets picks the filter by type and afterwards drops everyone still
 * in the MONSTER_BORN state. Most filters hand a side and a comparison to KeepBest, which leaves
 * one fighter or none; FilterTarget_InDebuff keeps everyone who matches. The caller's list is
 * overwritten, so whoever still needs all candidates must copy it first.
 */
namespace ZoneServerLib;

/// <summary>Narrows a list of targets to those whom a skill prefers.</summary>
/// <remarks>Among equals the first of the list wins. "Enemy" and "ally" are meant from the side of the first argument.</remarks>
public static class TargetFilters
{
    /// <summary>
    /// In the instance members the receiver is whoever the call is made on: the searching fighter
    /// in FilterTargets and RangePowerTo, but the candidate in HpShare.
    /// </summary>
    extension(FieldObject chooser)
    {
        /// <summary>Narrows the list in place; sides are seen from this object.</summary>
        public void FilterTargets(List<FieldObject>? targets, TargetFilterType filterType)
        {
            if (targets == null || targets.Count == 0) return;
            // A type without a case narrows nothing, and only the removal after the switch
            // applies.
            switch (filterType)
            {
                case TargetFilterType.MinHp: FilterTarget_MinHp(chooser, targets); break;
                case TargetFilterType.RandomOne: FilterTarget_RandomOne(targets); break;
                case TargetFilterType.NeareastEnemy: FilterTarget_NeareastEnemy(chooser, targets); break;
                case TargetFilterType.MaxHateRatioEnemy: FilterTarget_MaxHateRatioEnemy(chooser, targets); break;
                case TargetFilterType.MinHpRatio: FilterTarget_MinHpRatio(chooser, targets); break;
                case TargetFilterType.MaxDefEnemy: FilterTarget_MaxDefEnemy(chooser, targets); break;
                case TargetFilterType.MaxDefAlly: FilterTarget_MaxDefAlly(chooser, targets); break;
                case TargetFilterType.MaxAtkEnemy: FilterTarget_MaxAtkEnemy(chooser, targets); break;
                case TargetFilterType.MaxAtkAlly: FilterTarget_MaxAtkAlly(chooser, targets); break;
                case TargetFilterType.MinMaxHp: FilterTarget_MinMaxHp(chooser, targets); break;
                case TargetFilterType.MaxHateRatioNeareastEnemy: FilterTarget_MaxHateRatioNeareastEnemy(chooser, targets); break;
                case TargetFilterType.FarthestEnemy: FilterTarget_FarthestEnemy(chooser, targets); break;
                case TargetFilterType.InDebuff: FilterTarget_InDebuff(targets); break;
            }
            // Comes after the choice and doesn't look for a runner-up: if the one chosen is in
            // MONSTER_BORN, the list ends up empty.
            FilterTarget_Born(targets);
        }

        // Compares absolute hit points of both sides. Between 100 of 1000 and 50 of 60 it keeps
        // the second, while FilterTarget_MinHpRatio keeps the first.
        public static void FilterTarget_MinHp(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, null, static (_, one, best) => one.GetHp() < best.GetHp());

        public static void FilterTarget_RandomOne(List<FieldObject>? targets)
        {
            // The upper bound is the last valid index, and an empty list is skipped because it has
            // none.
            if (targets is { Count: > 0 }) Keep(targets, targets[RAND.Range(0, targets.Count - 1)]);
        }

        // Fighters who aren't enemies are passed over, so a list without enemies ends up empty.
        public static void FilterTarget_NeareastEnemy(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, true, static (self, one, best) => self.RangePowerTo(one) < self.RangePowerTo(best));

        public static void FilterTarget_FarthestEnemy(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, true, static (self, one, best) => self.RangePowerTo(one) > self.RangePowerTo(best));

        public static void FilterTarget_MaxHateRatioEnemy(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, true, static (_, one, best) => one.HateRatio > best.HateRatio);

        // Distance decides only when the hate is exactly equal. With hate 5 at range value 9, hate
        // 5 at 4 and hate 3 at 1, the second is kept.
        public static void FilterTarget_MaxHateRatioNeareastEnemy(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, true, static (self, one, best) => one.HateRatio > best.HateRatio
                || one.HateRatio == best.HateRatio && self.RangePowerTo(one) < self.RangePowerTo(best));

        // HpShare gives the largest float to a fighter whose maximum is 0 or less, so it is kept
        // only when nobody before or after it has a lower share.
        public static void FilterTarget_MinHpRatio(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, null, static (_, one, best) => one.HpShare() < best.HpShare());

        public static void FilterTarget_MaxDefEnemy(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, true, HasMoreDef);

        // Here false means that only those count for whom IsEnemy is false; without any, the list
        // ends up empty.
        public static void FilterTarget_MaxDefAlly(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, false, HasMoreDef);

        /// <summary>The first entry stands, of whatever side, until an enemy with more attack comes.</summary>
        public static void FilterTarget_MaxAtkEnemy(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, null, static (self, one, best) => self.IsEnemy(one) && HasMoreAtk(self, one, best));

        // The side is checked before the comparison, so unlike in FilterTarget_MaxAtkEnemy the
        // first entry has no special standing.
        public static void FilterTarget_MaxAtkAlly(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, false, HasMoreAtk);

        // Looks at the maximum, not at the current hit points, so wounds make no difference.
        public static void FilterTarget_MinMaxHp(FieldObject self, List<FieldObject>? targets) =>
            KeepBest(self, targets, null, static (_, one, best) => one.GetMaxHp() < best.GetMaxHp());

        // Keeps everyone with a debuff in the old order, and may leave several. A fighter without
        // a BuffManager counts as having none.
        public static void FilterTarget_InDebuff(List<FieldObject>? targets) =>
            targets?.RemoveAll(static one => one.BuffManager is not { } buffs || !buffs.HaveDeBuff());

        public static void FilterTarget_Born(List<FieldObject>? targets) =>
            targets?.RemoveAll(static one => one.CurFsmStateType == FsmStateType.MONSTER_BORN);

        /// <param name="enemies">The side that counts; none for both.</param>
        static void KeepBest(FieldObject self, List<FieldObject>? targets, bool? enemies,
            Func<FieldObject, FieldObject, FieldObject, bool> isBetter)
        {
            // A missing or empty list is left as it is, so callers need no check of their own.
            if (targets == null || targets.Count == 0) return;
            FieldObject? best = null;
            // The first fighter of the right side is taken without comparison. Later ones replace
            // it only if isBetter is true, and the strict comparisons are what let the first of
            // equals win.
            foreach (var one in targets)
                if ((enemies == null || enemies == self.IsEnemy(one)) && (best == null || isBetter(self, one, best)))
                    best = one;
            // When nobody was of the right side, best is still null and the list is emptied.
            Keep(targets, best);
        }

        // The chosen fighter must be read from the list before this call, because the list is
        // cleared first.
        static void Keep(List<FieldObject> targets, FieldObject? chosen)
        {
            targets.Clear();
            if (chosen != null) targets.Add(chosen);
        }

        // Doesn't need self, but takes it to fit the comparison that KeepBest expects.
        static bool HasMoreDef(FieldObject self, FieldObject one, FieldObject best) =>
            one.GetNatureValue(NatureType.PRO_DEF) > best.GetNatureValue(NatureType.PRO_DEF);

        static bool HasMoreAtk(FieldObject self, FieldObject one, FieldObject best) =>
            one.GetNatureValue(NatureType.PRO_ATK) > best.GetNatureValue(NatureType.PRO_ATK);

        double RangePowerTo(FieldObject other) => Vec2.GetRangePower(chooser.Position, other.Position);

        // A fighter that has lost its attributes must not pass for the weakest.
        float HpShare() => chooser.GetMaxHp() is > 0 and var max ? (float)chooser.GetHp() / max : float.MaxValue;
    }
}
