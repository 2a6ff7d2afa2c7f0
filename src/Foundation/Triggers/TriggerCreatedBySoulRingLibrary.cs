/*
 * Serves trigger models by id from the table TriggerCreatedBySoulRing; Init is empty, so lookups
 * do not depend on it.
 */
using ServerModels;

namespace ServerShared;

public static class TriggerCreatedBySoulRingLibrary
{
    static readonly ModelCache<TriggerModel> triggerList = new("TriggerCreatedBySoulRing", row => new TriggerModel(row));

    public static void Init() { }

    public static TriggerModel? GetModel(int id) => triggerList.Get(id);
}
