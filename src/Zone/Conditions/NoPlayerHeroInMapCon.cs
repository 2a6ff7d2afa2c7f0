/*
 * Searches the map's heroes for a living attacker and fails at the first one found.
 */
namespace ZoneServerLib;

/// <summary>No hero of the attacking side is alive.</summary>
public sealed class NoPlayerHeroInMapCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check()
    {
        if (CurMap == null) return false;
        foreach (var hero in CurMap.HeroList.Values)
            if (!hero.IsDead && hero.IsAttacker) return false;
        // A map without heroes gets here and holds.
        return true;
    }
}
