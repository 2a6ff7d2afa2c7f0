/*
 * Adds c to the hate that enemy players, heroes and monsters on the owner's map bear it, and
 * subtracts c again at the end.
 */
namespace ZoneServerLib;

/// <summary>All enemies hate the owner more.</summary>
public sealed class DrowHateBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Start()
    {
        if (owner.IsDead) OnEnd();
        else
            AddHate((int)c);
    }

    protected override void End() => AddHate(-(int)c);

    void AddHate(int hate)
    {
        // Without a map there is nobody to hate the owner, so nothing changes.
        if (owner.CurrentMap is not { } map) return;
        foreach (var player in map.PcList.Values)
            AddHate(player, hate);
        foreach (var hero in map.HeroList.Values)
            AddHate(hero, hate);
        foreach (var monster in map.MonsterList.Values)
            AddHate(monster, hate);
    }

    void AddHate(FieldObject fighter, int hate)
    {
        // The hate is kept by the enemy, not the owner; a fighter without a hate manager is passed
        // over.
        if (fighter.IsEnemy(owner)) fighter.HateManager?.AddHate(owner, hate);
    }
}
