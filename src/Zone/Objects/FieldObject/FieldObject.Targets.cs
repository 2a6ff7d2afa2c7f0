/*
 * Picks one target from the living monsters and heroes of a container. A search clears targetList,
 * fills it with candidates, has FilterTargets reduce it by the wanted rule and takes the first
 * entry left. The nearest and farthest enemy searches ask for a sneer target before that, and it
 * overrides the rule.
 */
namespace ZoneServerLib;

// The searches of the whole map leave their candidates in targetList.
public partial class FieldObject
{
    public bool TryGetNeareastEnemyTarget(IFieldObjectContainer? container, out FieldObject? target)
    {
        // With a sneer target the search is skipped, so this method does not refill targetList.
        GetSneerTarget(out target);
        return target != null || TryGetNeareastTarget(container, out target);
    }

    public bool TryGetFartheastEnemyTarget(IFieldObjectContainer? container, out FieldObject? target)
    {
        GetSneerTarget(out target);
        return target != null || TryGetTarget(container, TargetFilterType.FarthestEnemy, out target);
    }

    /// <summary>
    /// Goes straight to the search, without the sneer check of TryGetNeareastEnemyTarget.
    /// </summary>
    public bool TryGetNeareastTarget(IFieldObjectContainer? container, out FieldObject? target) =>
        TryGetTarget(container, TargetFilterType.NeareastEnemy, out target);

    public bool TryGetNeareastTarget(IFieldObjectContainer? container, TYPE kind, out FieldObject? target)
    {
        targetList.Clear();
        // A kind other than these two leaves the list empty and gives false. Hiding heroes are
        // candidates here, while GetEnemyInMap leaves them out.
        if (kind == TYPE.MONSTER) AddLivingMonsters(container);
        else if (kind == TYPE.HERO && container != null)
            foreach (var hero in container.GetHeros().Values)
                if (!hero.IsDead) targetList.Add(hero);
        return ChooseTarget(TargetFilterType.NeareastEnemy, out target);
    }

    public bool TryGetMaxHateRatioTarget(IFieldObjectContainer? container, out FieldObject? target) =>
        TryGetTarget(container, TargetFilterType.MaxHateRatioEnemy, out target);

    public bool TryGetMaxHateRatioAndNeareastTarget(IFieldObjectContainer? container, out FieldObject? target) =>
        TryGetTarget(container, TargetFilterType.MaxHateRatioNeareastEnemy, out target);

    bool TryGetTarget(IFieldObjectContainer? container, TargetFilterType filterType, out FieldObject? target)
    {
        GetEnemyInMap(container);
        return ChooseTarget(filterType, out target);
    }

    /// <summary>Everybody whom one can aim at, of both sides; the filters choose among them.</summary>
    public void GetEnemyInMap(IFieldObjectContainer? container)
    {
        // Cleared even for a null container, so that the search then ends with false and not with
        // a candidate from an earlier one.
        targetList.Clear();
        AddLivingMonsters(container);
        if (container != null)
            foreach (var hero in container.GetHeros().Values)
                if (!hero.IsDead && !hero.Hiding) targetList.Add(hero);
    }

    void AddLivingMonsters(IFieldObjectContainer? container)
    {
        if (container != null)
            foreach (var monster in container.GetMonsters().Values)
                if (!monster.IsDead && !monster.Borning) targetList.Add(monster);
    }

    bool ChooseTarget(TargetFilterType filterType, out FieldObject? target)
    {
        // Works on the list itself, so the first entry may be read only afterwards.
        FilterTargets(targetList, filterType);
        target = targetList.Count > 0 ? targetList[0] : null;
        return target != null;
    }
}
