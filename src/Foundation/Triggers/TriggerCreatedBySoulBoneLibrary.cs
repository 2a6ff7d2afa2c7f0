/*
 * Serves trigger models by id, built from rows of the table TriggerCreatedBySoulBone, from a cache
 * that Init has to fill first.
 */
using ServerModels;

namespace ServerShared;

public static class TriggerCreatedBySoulBoneLibrary
{
    static readonly FilledCache<TriggerModel> triggerList = new("TriggerCreatedBySoulBone", row => new TriggerModel(row));

    public static void Init() => triggerList.Fill();

    /// <summary>None before the first <see cref="Init"/>.</summary>
    public static TriggerModel? GetModel(int id) => triggerList.Get(id);
}
