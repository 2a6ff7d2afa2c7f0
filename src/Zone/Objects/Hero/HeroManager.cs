namespace ZoneServerLib;

/// <summary>A player's heroes: their records, the heroes made of them, and where each stands.</summary>
public partial class HeroManager
{
    readonly PlayerChar owner;

    // By hero id, in the order in which they came.
    readonly Dictionary<int, Hero> heroList = [];
    readonly Dictionary<int, HeroInfo> heroInfoList = [];

    /// <summary>The ratio table of the main hero; set before the heroes are bound.</summary>
    public Dictionary<int, int>? NatureRatio { get; set; }

    public HeroManager(PlayerChar owner) => this.owner = owner;

    /// <summary>A later record of the same hero replaces the earlier one.</summary>
    public void BindHeroInfo(HeroInfo? info)
    {
        if (info == null) return;
        info.BindData();
        heroInfoList[info.Id] = info;
        AddHero2Equip(info);
    }

    public HeroInfo? GetHeroInfo(int heroId) => heroInfoList.GetValueOrDefault(heroId);

    public HeroInfo? GetPlayerHeroInfo() => GetHeroInfo(owner.HeroId);

    public Dictionary<int, HeroInfo> GetHeroInfos() => heroInfoList;

    public Dictionary<int, HeroInfo> GetHeroInfoList() => heroInfoList;

    public Hero? GetHero(int heroId) => heroList.GetValueOrDefault(heroId);

    public Dictionary<int, Hero> GetHeros() => heroList;

    /// <returns>None without a record of the hero, or when the tables do not know it.</returns>
    public Hero? AddHero(int heroId, Dictionary<int, int>? natureRatio)
    {
        if (GetHeroInfo(heroId) is not { } info) return null;
        var hero = new Hero(owner, info);
        if (hero.HeroDataModel.IsHeroModleNull()) return null;
        hero.Init(info);
        AddHeroList(hero);
        return hero;
    }

    public void AddHeroList(Hero hero) => heroList[hero.HeroId] = hero;

    public void InitHeroNatureInfo(HeroInfo info) { }

    /// <summary>Brings all heroes into the owner's map; a second call brings nobody.</summary>
    public void CallHero2Map()
    {
        if (owner.CurrentMap?.GetMapType() != ServerModels.Map.MapType.NoCheckSingleDungeon) return;
        foreach (var id in heroInfoList.Keys)
            CallHero(id);
    }

    public void CallHero(int heroId)
    {
        if (GetHero(heroId) == null && AddHero(heroId, NatureRatio) is { } hero) owner.CurrentMap?.CreateHero(hero);
    }

    /// <returns>True when a count is NOT met.</returns>
    public bool CheckJobPermission(Dictionary<int, int> job2Count)
    {
        foreach (var (job, count) in job2Count)
            if (GetJobCount(job) < count) return true;
        return false;
    }

    public int GetJobCount(int job)
    {
        var count = 0;
        foreach (var info in heroInfoList.Values)
            if (info.GetData() is { } row && row.GetInt("Job") == job) count++;
        return count;
    }
}
