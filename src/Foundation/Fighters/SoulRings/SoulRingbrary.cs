/*
 * Looks up soul rings and their specials by id through two ModelCaches, each with a factory that
 * builds a model from its row. For either table, the Get and Init methods do the same lookup.
 */
using ServerModels;

namespace ServerShared;

public static class SoulRingbrary
{
    static readonly ModelCache<SoulRingModel> soulRingItems = new("SoulRing", row => new SoulRingModel(row));
    /// <summary>
    /// SPAttrType of a SoulRingModel is the id to look up here.
    /// </summary>
    static readonly ModelCache<SoulRingSpecModel> soulRingSpec = new("SoulRingSpec", row => new SoulRingSpecModel(row));

    public static void Init() { }

    public static SoulRingModel? GetSoulRingModel(int id) => soulRingItems.Get(id);

    public static SoulRingModel? InitSoulRingItems(int id) => soulRingItems.Get(id);

    public static SoulRingSpecModel? GetSoulRingSpecModel(int id) => soulRingSpec.Get(id);

    public static SoulRingSpecModel? InitSoulRingSpec(int id) => soulRingSpec.Get(id);
}
