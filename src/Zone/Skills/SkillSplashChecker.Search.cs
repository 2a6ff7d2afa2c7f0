/*
 * Collects the allies or enemies of a caster, either within a splash area or on a whole map. Each
 * search first picks a side: players, robots, pets and heroes are served by one branch, monsters
 * by the other, and a caster that is neither finds nobody. The splash searches leave the geometry
 * and the test for dead or alive to CheckTargetInSplash and stop at a limit; the map searches know
 * neither area nor limit.
 */
namespace ZoneServerLib;

// All searches append to the list; those with a limit stop when it holds that many.
public static partial class SkillSplashChecker
{
    static bool OnHeroSide(FieldObject caster) =>
        caster.FieldObjectType is TYPE.PC or TYPE.ROBOT or TYPE.PET or TYPE.HERO;

    /// <summary>
    /// Takes width before pan, whereas CheckTargetInSplash takes pan before width. Both are floats,
    /// so the compiler will not notice a swap.
    /// </summary>
    public static void GetAllyInSplash(FieldObject caster, IFieldObjectContainer? container, SplashType splashType,
        Vec2 center, Vec2 lookDir, float range, float width, float pan, List<FieldObject> targetList, int maxCount,
        int withoutId, bool alive, ref Rect? polygon)
    {
        if (container == null) return;
        if (OnHeroSide(caster))
        {
            foreach (var hero in container.GetHeros().Values)
                if (hero.IsAlly(caster) && !hero.IsDead && CheckTargetInSplash(
                        caster, hero, splashType, center, lookDir, range, pan, width, withoutId, alive, ref polygon)
                    && AddAndFull(targetList, hero, maxCount))
                    return;
        }
        else if (caster.IsMonster)
            foreach (var monster in container.GetMonsters().Values)
                if (CheckTargetInSplash(
                        caster, monster, splashType, center, lookDir, range, pan, width, withoutId, alive, ref polygon)
                    && AddAndFull(targetList, monster, maxCount))
                    return;
    }

    /// <summary>
    /// On the hero side, enemy heroes are tried before monsters, so they can use up the limit: with
    /// maxCount 3 and three heroes in reach, no monster is looked at.
    /// </summary>
    public static void GetEnemyInSplash(FieldObject caster, IFieldObjectContainer? container, SplashType splashType,
        Vec2 center, Vec2 lookDir, float range, float width, float pan, List<FieldObject> targetList, int maxCount,
        int withoutId, bool alive, ref Rect? polygon)
    {
        if (container == null) return;
        if (OnHeroSide(caster))
        {
            // Also false when the caster has no map; then only monsters are searched.
            if (caster.CurrentMap is { PVPType: not 0 })
                foreach (var hero in container.GetHeros().Values)
                    if (hero.IsEnemy(caster) && CheckTargetInSplash(
                            caster, hero, splashType, center, lookDir, range, pan, width, withoutId, alive, ref polygon)
                        && AddAndFull(targetList, hero, maxCount))
                        return;
            // Monsters that are still being born cannot be found.
            foreach (var monster in container.GetMonsters().Values)
                if (!monster.Borning && CheckTargetInSplash(
                        caster, monster, splashType, center, lookDir, range, pan, width, withoutId, alive, ref polygon)
                    && AddAndFull(targetList, monster, maxCount))
                    return;
        }
        else if (caster.IsMonster)
            foreach (var hero in container.GetHeros().Values)
                if (!hero.IsDead && CheckTargetInSplash(
                        caster, hero, splashType, center, lookDir, range, pan, width, withoutId, alive, ref polygon)
                    && AddAndFull(targetList, hero, maxCount))
                    return;
    }

    /// <summary>
    /// Counts the whole list, not just this search's finds: with maxCount 3 and two targets in it
    /// beforehand, the first find ends the search.
    /// </summary>
    static bool AddAndFull(List<FieldObject> targetList, FieldObject found, int maxCount)
    {
        targetList.Add(found);
        return targetList.Count >= maxCount;
    }

    /// <summary>
    /// Needs no polygon or excluded id: side and life alone decide.
    /// </summary>
    public static void GetAllyInMap(FieldObject caster, FieldMap? map, List<FieldObject> targetList)
    {
        if (map == null) return;
        if (OnHeroSide(caster))
        {
            foreach (var hero in map.GetHeros().Values)
                if (hero.IsAlly(caster) && !hero.IsDead) targetList.Add(hero);
        }
        else if (caster.IsMonster)
            foreach (var monster in map.GetMonsters().Values)
                if (monster.IsAlly(caster) && !monster.IsDead) targetList.Add(monster);
    }

    /// <summary>Finds dead heroes and monsters, too, unless a monster asks.</summary>
    public static void GetEnemyInMap(FieldObject caster, FieldMap? map, List<FieldObject> targetList)
    {
        if (map == null) return;
        if (OnHeroSide(caster))
        {
            // The map passed in decides here, while GetEnemyInSplash asks the caster's current
            // map.
            if (map.PVPType != 0)
                foreach (var hero in map.GetHeros().Values)
                    if (hero.IsEnemy(caster)) targetList.Add(hero);
            foreach (var monster in map.GetMonsters().Values)
                if (!monster.Borning) targetList.Add(monster);
        }
        else if (caster.IsMonster)
            foreach (var monster in map.GetMonsters().Values)
                if (monster.IsEnemy(caster) && !monster.IsDead) targetList.Add(monster);
    }
}
