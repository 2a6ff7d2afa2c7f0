/*
 * Looks up soul bone items and specials by id through two ModelCaches. GetSpecModel4ItemId joins
 * them: it walks the item's SpecSkills and pairs each special found with the item's growth.
 */
using System.Collections.Generic;
using ServerModels;

namespace ServerShared;

public static class SoulBoneLibrary
{
    static readonly ModelCache<SoulBoneSpecModel> soulBoneSpec = new("SoulBoneSpec", row => new SoulBoneSpecModel(row));
    static readonly ModelCache<SoulBoneItemInfo> items = new("SoulBoneItems", row => new SoulBoneItemInfo(row));

    public static void Init() { }

    public static SoulBoneItemInfo? GetItemInfo(int typeId) => items.Get(typeId);

    public static SoulBoneItemInfo? InitItem(int id) => items.Get(id);

    public static SoulBoneSpecModel? InitSoulBoneSpec(int id) => soulBoneSpec.Get(id);

    /// <summary>Copies of the item's specials, each with the growth that the item gives it.</summary>
    public static List<SoulBoneSpecModel> GetSpecModel4ItemId(int typeId)
    {
        var specs = new List<SoulBoneSpecModel>();
        // An unknown item gives an empty list, not null.
        if (GetItemInfo(typeId) is not { } item) return specs;
        foreach (var (id, growth) in item.SpecSkills)
        {
            // The growth belongs to the item, while the looked-up special may serve several items,
            // so it is written to a clone. Ids without a special are left out.
            if (soulBoneSpec.Get(id)?.Clone() is not { } spec) continue;
            spec.growth = growth;
            specs.Add(spec);
        }
        return specs;
    }
}
