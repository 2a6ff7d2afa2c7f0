/*
 * Serves trigger models by id, built from rows of the table TriggerCreatedByGod, from a cache that
 * Init has to fill first.
 */
using ServerModels;

namespace ServerShared;

public static class TriggerCreatedByGodLibrary
{
    static readonly FilledCache<TriggerModel> triggerList = new("TriggerCreatedByGod", row => new TriggerModel(row));

    public static void Init() => triggerList.Fill();

    /// <summary>None before the first <see cref="Init"/>.</summary>
    public static TriggerModel? GetModel(int id) => triggerList.Get(id);
}
