/*
 * Finds kinds of god by id through a cache over "HeroGodDetail"; the Init methods are empty, so
 * lookups don't depend on them.
 */
using ServerModels;

namespace ServerShared;

public static class GodHeroLibrary
{
    static readonly ModelCache<HeroGodDetailModel> heroGodCostList = new("HeroGodDetail", row => new HeroGodDetailModel(row));

    public static void Init() { }

    public static void InitHeroGodCost() { }

    public static HeroGodDetailModel? GetHeroGodDetailModel(int godType) => heroGodCostList.Get(godType);
}
