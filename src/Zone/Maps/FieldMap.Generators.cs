/*
 * Builds the monster generators of the map from their models and looks after them. The constructor
 * runs InitMonsterGens, which leaves out the type GodHeroCount; IniMonsterGensByGodHeroCount adds
 * those for a given count. Both go through AddMonsterGen into one table by model id.
 */
using ServerModels.Monster;

namespace ZoneServerLib;

public partial class FieldMap
{
    readonly Dictionary<int, BaseMonsterGen> monsterGenList = [];

    public BaseMonsterGen? GetMonsterGen(int genId) => monsterGenList.GetValueOrDefault(genId);

    /// <summary>Counts those that were just created, too.</summary>
    public int GetAliveMonsterCountByGenId(int genId)
    {
        var count = 0;
        foreach (var monster in MonsterList.Values)
            if (monster.Generator.Id == genId && !monster.IsDead) count++;
        // AddNewMonsters empties this list before it fills MonsterList, so no monster counts
        // twice.
        foreach (var monster in monsterAddList)
            if (monster.Generator.Id == genId) count++;
        return count;
    }

    /// <summary>Adds the generators that are made for parties with so many heroes.</summary>
    public void IniMonsterGensByGodHeroCount(int count)
    {
        foreach (var model in MonsterGenLibrary.GetModelsByMap(MapId) ?? [])
            if (model.GenType == MonsterGenType.GodHeroCount && Parse.TryInt(model.GenParam, out var wanted) && wanted == count)
                AddMonsterGen(model);
    }

    /// <summary>
    /// Runs after each monster removal, as that may bring the number below a generator's threshold.
    /// </summary>
    public void MonsterGenCheck()
    {
        foreach (var generator in monsterGenList.Values)
            if (generator.GenType == MonsterGenType.UntilMonsterLess) generator.CheckGen();
    }

    void InitMonsterGens()
    {
        foreach (var model in MonsterGenLibrary.GetModelsByMap(MapId) ?? [])
            if (model.GenType != MonsterGenType.GodHeroCount) AddMonsterGen(model);
    }

    /// <summary>
    /// The first generator with an id stays, so a repeated call replaces none.
    /// </summary>
    void AddMonsterGen(MonsterGenModel model) => monsterGenList.TryAdd(model.Id, MonsterGenFactory.CreateMonsterGen(this, model));
}
