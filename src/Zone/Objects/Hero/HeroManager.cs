namespace ZoneServerLib;

using CShapeCustomExtend; // here, so that its Tuple wins over System's

/// <summary>A player's heroes: their records, the heroes made of them, and where each stands.</summary>
public class HeroManager
{
    readonly PlayerChar owner;

    /// <summary>The ratio table of the main hero; set before the heroes are bound.</summary>
    public Dictionary<int, int>? NatureRatio { get; set; }

    public HeroManager(PlayerChar owner) => this.owner = owner;

    public void BindHeroInfo(HeroInfo? info) => throw new NotImplementedException();

    public HeroInfo? GetHeroInfo(int heroId) => throw new NotImplementedException();

    public HeroInfo? GetPlayerHeroInfo() => throw new NotImplementedException();

    public Dictionary<int, HeroInfo> GetHeroInfos() => throw new NotImplementedException();

    public Dictionary<int, HeroInfo> GetHeroInfoList() => GetHeroInfos();

    public Hero? GetHero(int heroId) => throw new NotImplementedException();

    public Dictionary<int, Hero> GetHeros() => throw new NotImplementedException();

    public Hero AddHero(int heroId, Dictionary<int, int>? natureRatio) => throw new NotImplementedException();

    public void AddHeroList(Hero hero) => throw new NotImplementedException();

    public void AddHero2Equip(HeroInfo info) => throw new NotImplementedException();

    public void InitHeroNatureInfo(HeroInfo info) { }

    /// <summary>Brings all heroes into the owner's map; a second call brings nobody.</summary>
    public void CallHero2Map() => throw new NotImplementedException();

    public void CallHero(int heroId) => throw new NotImplementedException();

    public int GetEquipHeroId(int index) => throw new NotImplementedException();

    public int GetHeroIdEquip(int heroId) => throw new NotImplementedException();

    public int GetHeroIdHateEquip(int heroId) => throw new NotImplementedException();

    /// <returns>True when a count is NOT met.</returns>
    public bool CheckJobPermission(Dictionary<int, int> job2Count) => throw new NotImplementedException();

    public int GetJobCount(int job) => throw new NotImplementedException();

    public SortedDictionary<int, int> GetHeroPos() => throw new NotImplementedException();

    /// <param name="heroPosList">Nothing, hero id, slot.</param>
    public void InitHeroPos(List<Tuple<int, int, int>> heroPosList) => throw new NotImplementedException();

    public void InitHeroPosFromTransform(int heroId, int pos) => throw new NotImplementedException();

    public bool UpdateHeroPos(int hero, int pos) => throw new NotImplementedException();

    public Vec2? GetHeroPos(int heroId) => throw new NotImplementedException();

    /// <returns>Hero id, slot and the slot's position.</returns>
    public Tuple<int, int, Vec2>? GetHeroPosInfo(int heroId) => throw new NotImplementedException();
}
