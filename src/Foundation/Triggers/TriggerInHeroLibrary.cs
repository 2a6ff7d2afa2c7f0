/*
 * Serves trigger models by id from the table TriggerInHero; lookups do not depend on Init, which
 * is empty.
 */
using ServerModels;

namespace ServerShared;

public static class TriggerInHeroLibrary
{
    static readonly ModelCache<TriggerModel> triggerList = new("TriggerInHero", row => new TriggerModel(row));

    public static void Init() { }

    public static TriggerModel? GetModel(int id) => triggerList.Get(id);
}
