/*
 * Serves trigger models by id from the table TriggerInMap; lookups do not depend on Init, which is
 * empty.
 */
using ServerModels;

namespace ServerShared;

public static class TriggerInMapLibrary
{
    static readonly ModelCache<TriggerModel> triggerList = new("TriggerInMap", row => new TriggerModel(row));

    public static void Init() { }

    public static TriggerModel? GetModel(int id) => triggerList.Get(id);
}
