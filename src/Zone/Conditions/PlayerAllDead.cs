/*
 * Searches the map's players for a living one and fails at the first.
 */
namespace ZoneServerLib;

/// <summary>Holds in a map without players, too.</summary>
public sealed class PlayerAllDead(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check()
    {
        // Having no map fails, unlike a map without players.
        if (CurMap == null) return false;
        foreach (var player in CurMap.PcList.Values)
            if (!player.IsDead) return false;
        return true;
    }
}
