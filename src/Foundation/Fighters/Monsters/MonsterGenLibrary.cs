using System.Collections.Generic;
using DataProperty;
using ServerModels.Monster;

namespace ServerShared;

public static class MonsterGenLibrary
{
    static readonly ModelCache<MonsterGenModel> modelList = new("ZoneMonster", row => new MonsterGenModel(row));
    static readonly Dictionary<int, List<MonsterGenModel>> mapModelList = LibraryCaches.Track(new Dictionary<int, List<MonsterGenModel>>());

    public static void Init() { }

    /// <summary>All generators of the map in the order of the table, always the same list; none for a map without any.</summary>
    public static List<MonsterGenModel>? GetModelsByMap(int mapId)
    {
        if (mapModelList.TryGetValue(mapId, out var models)) return models;
        if (DataListManager.Inst.GetDataList("ZoneMonster") is not { } table) return null;
        models = [];
        foreach (var (id, row) in table)
            if (row.GetInt("MapId") == mapId && GetModelById(id) is { } model) models.Add(model);
        if (models.Count == 0) return null;
        mapModelList.Add(mapId, models);
        return models;
    }

    public static MonsterGenModel? GetModelById(int id) => modelList.Get(id);
}
