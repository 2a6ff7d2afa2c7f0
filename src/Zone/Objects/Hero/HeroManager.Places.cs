namespace ZoneServerLib;

public partial class HeroManager
{
    static readonly Comparison<int> byHateRatio = (a, b) => GetHateRatio(a).CompareTo(GetHateRatio(b));

    // Hero ids by slot, from 1.
    readonly Dictionary<int, int> heroEquipList = [];

    // Ranks from 1 by hero id; reckoned once.
    readonly Dictionary<int, int> hateIndexed = [];
    bool hateIndexd;

    // Formation slots by hero id.
    readonly SortedDictionary<int, int> heroPos = [];

    public void AddHero2Equip(HeroInfo info)
    {
        if (info.EquipIndex > 0) heroEquipList[info.EquipIndex] = info.Id;
    }

    /// <returns>0 for an empty slot.</returns>
    public int GetEquipHeroId(int index) => heroEquipList.GetValueOrDefault(index);

    /// <returns>-1 for a hero without a slot.</returns>
    public int GetHeroIdEquip(int heroId)
    {
        foreach (var (index, id) in heroEquipList)
            if (id == heroId) return index;
        return -1;
    }

    /// <summary>The hero's rank by the hate it causes, from 1; 0 without an equip slot.</summary>
    public int GetHeroIdHateEquip(int heroId)
    {
        if (!hateIndexd) RankByHate();
        return hateIndexed.GetValueOrDefault(heroId);
    }

    void RankByHate()
    {
        hateIndexd = true;
        var ids = new List<int>();
        for (var index = 1; index <= heroEquipList.Count; index++)
            if (heroEquipList.TryGetValue(index, out var id)) ids.Add(id);
        ids.Sort(byHateRatio);
        for (var i = 0; i < ids.Count; i++)
            hateIndexed[ids[i]] = i + 1;
    }

    static float GetHateRatio(int heroId) => HeroLibrary.GetHeroModel(heroId)?.HateRatio ?? 0;

    public SortedDictionary<int, int> GetHeroPos() => heroPos;

    /// <param name="heroPosList">Nothing, hero id, slot.</param>
    public void InitHeroPos(List<CShapeCustomExtend.Tuple<int, int, int>> heroPosList)
    {
        foreach (var entry in heroPosList)
            InitHeroPosFromTransform(entry.Item2, entry.Item3);
    }

    public void InitHeroPosFromTransform(int heroId, int pos) => heroPos[heroId] = pos;

    /// <returns>Whether anything changed.</returns>
    public bool UpdateHeroPos(int hero, int pos)
    {
        if (heroPos.TryGetValue(hero, out var before) ? before == pos : heroPos.Count > HeroLibrary.HeroPosCount)
            return false;
        heroPos[hero] = pos;
        return true;
    }

    /// <summary>The place that the hero's own record names.</summary>
    public Vec2? GetHeroPos(int heroId) => GetHero(heroId) is { } hero ? HeroLibrary.GetHeroPos(hero.HeroInfo.Pos) : null;

    /// <returns>Hero id, slot and the slot's position.</returns>
    public CShapeCustomExtend.Tuple<int, int, Vec2>? GetHeroPosInfo(int heroId) =>
        heroPos.TryGetValue(heroId, out var slot) ? CShapeCustomExtend.Tuple.Create(heroId, slot, HeroLibrary.GetHeroPos(slot)) : null;
}
