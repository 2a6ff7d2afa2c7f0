/*
 * Gives access to hero models and step specials through caches, and holds the settings and
 * positions used for a formation. Init reads the single configuration row first and the positions
 * after it. Both reading steps can be repeated: positions are rebuilt from nothing, whereas
 * collision values are written over what is there.
 */
using System.Collections.Generic;
using System.IO;
using CommonUtility;
using DataProperty;
using Engine;
using Logger;
using ServerModels;

namespace ServerShared;

/// <summary>Heroes, and the places they take in a formation.</summary>
public static class HeroLibrary
{
    static readonly ModelCache<HeroModel> heroList = new("HeroCard", row => new HeroModel(row));
    static readonly ModelCache<HeroStepSpecialModel> heroStepSpecialModels = new("HeroStepSpecial", row => new HeroStepSpecialModel(row));
    static readonly Dictionary<int, Vec2> heroPos = LibraryCaches.Track(new Dictionary<int, Vec2>());

    /// <summary>By place: which of two heroes gives way. Places that the table no longer names keep their value.</summary>
    public static readonly Dictionary<int, int> HeroPosCollisions = LibraryCaches.Track(new Dictionary<int, int>());

    public static int ResetTalentItem { get; private set; }
    public static int ResetTalentDiamond { get; private set; }
    public static int HeroPosCount { get; set; }

    /// <summary>Kept between two heroes, on top of their own radii.</summary>
    public static float HeroCollisionRadius { get; set; }

    public static void Init()
    {
        // Comes first and throws when row 1 is missing, so in that case the positions are left as
        // they were.
        BindHeroConfig();
        InitHeroPos();
    }

    public static void BindHeroConfig()
    {
        var row = DataListManager.Inst.GetData("HeroConfig", 1)
            ?? throw new InvalidDataException("Table HeroConfig has no row 1");
        ResetTalentItem = row.GetInt("ResetTalentItem");
        ResetTalentDiamond = row.GetInt("ResetTalentDiamond");
        HeroPosCount = row.GetInt("HeroPosCount");
        HeroCollisionRadius = row.GetFloat("HeroCollisionRadius");
        // "1:5|2:3" gives place 1 the value 5 and place 2 the value 3. Parts after the second are
        // ignored, a place named twice keeps its last value, and a bad item is logged without
        // stopping the rest.
        foreach (var item in DataWrapper.GetSplitString(row.GetString("HeroPosCollision"), '|'))
            if (DataWrapper.GetSplitString(item, ':') is [var place, var priority, ..]
                && Parse.TryInt(place, out var pos) && Parse.TryInt(priority, out var value))
                HeroPosCollisions[pos] = value;
            else
                PlatformLog.Error($"Table HeroConfig, row 1, column HeroPosCollision: not a pair of integers: \"{item}\"");
    }

    public static void InitHeroPos()
    {
        // Cleared before the table is looked up, so without a table no places remain.
        heroPos.Clear();
        if (DataListManager.Inst.GetDataList("HeroPos") is not { } table) return;
        // Places are keyed by the column Pos, not by row id; the first row for a place wins.
        foreach (var (id, row) in table)
            if (!heroPos.TryAdd(row.GetInt("Pos"), new Vec2(row.GetFloat("PosX"), row.GetFloat("PosY"))))
                PlatformLog.Error($"Table HeroPos, row {id}, column Pos: {row.GetInt("Pos")} is taken");
    }

    public static HeroModel? GetHeroModel(int heroId) => heroList.Get(heroId);

    public static HeroModel? CreateHeroModel(int id) => heroList.Get(id);

    public static HeroStepSpecialModel? GeHeroStepSpecialModel(int id) => heroStepSpecialModels.Get(id);

    public static HeroStepSpecialModel? CreateStepModel(int id) => heroStepSpecialModels.Get(id);

    /// <summary>A new vector every time, which the caller may change.</summary>
    public static Vec2 GetHeroPos(int id) => new(heroPos.GetValueOrDefault(id));

    /// <summary>
    /// A place without an entry gives 0, just like one whose value is 0.
    /// </summary>
    public static int GetHeroPosCollisions(int pos) => HeroPosCollisions.GetValueOrDefault(pos);
}
