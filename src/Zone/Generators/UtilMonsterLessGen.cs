/*
 * Holds back its wave until other generators have spawned and run low, then orders it once. The
 * constructor turns the parameter into thresholds by generator id, CheckGen tests them when a
 * monster has left the map, and the inherited Update counts the delay down.
 */
using ServerModels.Monster;

namespace ZoneServerLib;

/// <summary>One wave when the monsters of other generators have dwindled.</summary>
/// <remarks>Parameter: generators and the number that each must fall below, as in "901:1|902:3".</remarks>
public class UtilMonsterLessGen : BaseMonsterGen
{
    readonly Dictionary<int, int> monsterLessList = [];
    bool operated;

    public UtilMonsterLessGen(FieldMap map, MonsterGenModel model) : base(map, model)
    {
        // Items without exactly one colon, or with nothing before it, are skipped silently;
        // "901:x" gets as far as the warning. A repeated id keeps its last number.
        foreach (var item in StringSplit.GetArray("|", model.GenParam))
            if (item.Split(':') is [not "", _] parts)
            {
                if (Parse.TryInt(parts[0], out var genId) && Parse.TryInt(parts[1], out var count))
                    monsterLessList[genId] = count;
                else
                    Log.Warn("monster gen {0}: not a pair of integers: {1}", Id, item);
            }
    }

    public override void CheckGen()
    {
        if (operated || curDungeon == null) return;
        // With "901:1|902:3", no monster of 901 and at most two of 902 may live. A generator that
        // is missing or has not spawned holds the wave back.
        foreach (var (genId, count) in monsterLessList)
            if (curDungeon.GetMonsterGen(genId) is not { Generated: true } || curDungeon.GetAliveMonsterCountByGenId(genId) >= count)
                return;
        GenerateMonstersDelay(Model.GenCount, Model.GenDelay);
        operated = true;
    }
}
