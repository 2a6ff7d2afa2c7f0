namespace ZoneServerLib;

/// <summary>So many monsters of each listed generator are dead: "301:2|302:1".</summary>
public sealed class MonsterAllDeadTriCon : BaseTriCon
{
    readonly Dictionary<int, int> monsterDeadCheckList = [];

    /// <summary>Deaths still needed.</summary>
    readonly Dictionary<int, int> monsterCheckList;

    /// <summary>Counted once for good: a death stays noted until the conditions are met, and is asked about again.</summary>
    readonly HashSet<int> deadMonsterList = [];

    public MonsterAllDeadTriCon(BaseTrigger trigger, TriggerCondition type, string counts) : base(trigger, type, counts)
    {
        foreach (var item in StringSplit.GetArray("|", counts))
            if (item.Split(':') is [var generator, var count])
            {
                var id = Parse.Int(generator);
                monsterDeadCheckList[id] = monsterDeadCheckList.GetValueOrDefault(id) + Parse.Int(count);
            }
        monsterCheckList = new(monsterDeadCheckList);
    }

    public override bool Check()
    {
        // One that has left the map has no generator any more.
        if (trigger.GetParam<Monster>(TriggerParamKey.Dead) is not { Generator.Id: var generator } monster
            || deadMonsterList.Contains(monster.InstanceId)
            || !monsterCheckList.TryGetValue(generator, out var needed))
            return false;
        monsterCheckList[generator] = needed - 1;
        deadMonsterList.Add(monster.InstanceId);
        foreach (var left in monsterCheckList.Values)
            if (left > 0) return false;
        return true;
    }

    public override void Reset()
    {
        base.Reset();
        foreach (var (id, count) in monsterDeadCheckList)
            monsterCheckList[id] = count;
    }
}
