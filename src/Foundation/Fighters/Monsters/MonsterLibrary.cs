/*
 * Hands out monster models by id. Plain monsters go through a ModelCache, while monster heroes sit
 * in a dictionary that only CreateMonsterHeroModel fills, so it must run for an id before
 * GetMonsterHeroModel can find it.
 */
using System.Collections.Generic;
using DataProperty;
using ServerModels;

namespace ServerShared;

public static class MonsterLibrary
{
    static readonly ModelCache<MonsterModel> monsterList = new("Monster", row => new MonsterModel(row));
    /// <summary>
    /// Callers asking for the same id share one instance with writable fields, so a change made by
    /// one shows up for the others.
    /// </summary>
    static readonly Dictionary<int, MonsterHeroModel> monsterHeroList = LibraryCaches.Track(new Dictionary<int, MonsterHeroModel>());

    public static void Init() { }

    public static MonsterModel? GetMonsterModel(int id) => monsterList.Get(id);

    public static MonsterModel? CreateMonsterModel(int id) => monsterList.Get(id);

    /// <summary>Builds the model, or gives the one built before.</summary>
    public static MonsterHeroModel? CreateMonsterHeroModel(int id)
    {
        // A missing row leaves the model null and stores nothing, so the next call asks the table
        // again.
        if (!monsterHeroList.TryGetValue(id, out var model) && DataListManager.Inst.GetData("MonsterHero", id) is { } row)
            monsterHeroList.Add(id, model = new MonsterHeroModel(row));
        return model;
    }

    /// <summary>Never builds one: none before <see cref="CreateMonsterHeroModel"/>.</summary>
    public static MonsterHeroModel? GetMonsterHeroModel(int id) => monsterHeroList.GetValueOrDefault(id);
}
