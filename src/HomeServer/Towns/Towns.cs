/*
 * Builds one Town for each row of the table Zone whose MapType is Map, then fills them with
 * walkers from the table Townsfolk. All this happens in the constructor, which throws when no town
 * results, so First and Newcomers are never null. Afterwards Step drives everything, and NextId
 * numbers walkers from one counter across all towns.
 */
using MapType = ServerModels.Map.MapType;

namespace HomeServer;

/// <summary>All towns with the people who live there.</summary>
sealed class Towns
{
    readonly Dictionary<int, Town> towns = [];
    readonly List<Townsfolk> folk = [];
    int lastId;

    public Towns(HomeTables tables, HomeClock clock)
    {
        foreach (var zone in tables.Rows("Zone").Where(zone => zone.GetInt("MapType") == (int)MapType.Map))
        {
            var people = tables.Rows("ZoneNPC").Where(one => one.GetInt("ZoneId") == zone.ID).Select(one => new Vector2(one.GetFloat("PosX"), one.GetFloat("PosZ"))).ToList();
            towns[zone.ID] = new(zone.ID, new(tables.ContentFolder, zone.GetString("fileName")), new(zone.GetFloat("BeginPosX"), zone.GetFloat("BeginPosY")), people, clock);
        }
        if (towns.Count == 0) throw new InvalidDataException("the table Zone has no town");
        First = towns.Values.First();
        // Falls back to First when the setting is missing or names no town; Travel then sees no
        // newcomers' town to outgrow.
        Newcomers = Find(Parse.ToInt(tables.Row("GuideConfig", 1)?.GetString("default") ?? "")) ?? First;
        // A row whose Zone is no town is settled in both First and Newcomers, or once if they are
        // the same.
        foreach (var row in tables.Rows("Townsfolk"))
            foreach (var town in towns.TryGetValue(row.GetInt("Zone"), out var own) ? [own] : new[] { First, Newcomers }.Distinct()) Settle(row, town);
    }

    /// <summary>Where everybody lives.</summary>
    public Town First { get; }

    /// <summary>Where everybody is until the first victory.</summary>
    public Town Newcomers { get; }

    public Town? Find(int zone) => towns.GetValueOrDefault(zone);

    public int NextId() => ++lastId;

    public void Step(float seconds)
    {
        // Before the towns, so that a way chosen here is walked and told in the same step.
        foreach (var one in folk) one.Step(seconds);
        foreach (var town in towns.Values) town.Step(seconds);
    }

    void Settle(Data row, Town town)
    {
        // They begin at the first point; with only one they never walk.
        var round = StringSplit.GetArray("|", row.GetString("Round")).Select(point => new Vec2(point)).Select(point => new Vector2(point.x, point.y)).ToList();
        // Row 7 gets Uid -7 in each town it's settled in, but a separate InstanceId.
        var looks = new MSG_GC_CHAR_SIMPLE_INFO
        {
            InstanceId = NextId(), Uid = -row.ID, Name = row.Name, Sex = row.GetInt("Sex"), Level = row.GetInt("Level"),
            HeroId = row.GetInt("HeroId"), GodType = HomeTables.LooksOf(row), Hp = 1, MaxHp = 1, IsVisable = true,
        };
        var walker = new Walker(looks, town.Ground) { Speed = row.GetFloat("Speed"), Position = round[0] };
        folk.Add(new(walker, round, row.GetFloat("Rest")));
        town.Add(walker);
    }
}
