/*
 * Scans the map's monsters at each check, so it tests a lasting state and not a noted death.
 */
namespace ZoneServerLib;

/// <summary>Somebody of the listed generators lies dead in the map.</summary>
public sealed class MonsterAnyDeadTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly List<int> monsterList = ParamText.Ints(param, '|');

    public override bool Check()
    {
        // Without a map, or with an empty list, it fails.
        if (CurMap != null)
            foreach (var monster in CurMap.MonsterList.Values)
                if (monster.IsDead && monsterList.Contains(monster.Generator.Id)) return true;
        return false;
    }
}
