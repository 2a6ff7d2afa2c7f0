namespace HomeServer;

/// <summary>The tables that the server reads, in a manager of its own: the one that everybody shares is the client's.</summary>
sealed class HomeTables
{
    static readonly string[] shared =
    [
        "CampConfig", "ConstConfig", "Dungeon", "DungeonReward", "GameConfig", "GuideConfig", "HeroCard", "HeroConfig", "Newcomer",
        "ShovelDungeon_Diff", "SoulRing", "Task", "Zone", "ZoneGoods", "ZoneNPC",
    ];

    readonly DataListManager tables = new();

    public HomeTables(string contentFolder)
    {
        ContentFolder = contentFolder;
        var own = Path.Combine(contentFolder, "XML", "Server");
        foreach (var file in shared.Select(name => Path.Combine(contentFolder, "XML", "Client", name + ".xml")).Concat(Directory.GetFiles(own, "*.xml")))
            if (File.Exists(file)) tables.Parse(file, null);
    }

    public string ContentFolder { get; }

    // Asked for a missing table, the manager would load it into the client's.
    public IEnumerable<Data> Rows(string table) => tables.IsParse(table) ? tables.GetDataList(table)!.AllData.Values : [];

    public Data? Row(string table, int id) => tables.IsParse(table) ? tables.GetData(table, id) : null;

    /// <summary>The form in which one of the townsfolk is seen: a row of "HeroGodDetailClient", or 0 for the hero's own.</summary>
    public static int LooksOf(Data person) => Math.Max(0, person.GetInt("Looks"));

    /// <summary>What a character begins with; none when nobody looks like that.</summary>
    public Data? Newcomer(int job, int sex) => Rows("Newcomer").FirstOrDefault(row => (row.GetInt("Job"), row.GetInt("Sex")) == (job, sex));

    /// <summary>Units that one keeps from somebody to whom one is led.</summary>
    public float TalkDistance => Parse.ToFloat(Config("TalkDistance"));

    /// <summary>A column of "HeroConfig".</summary>
    public int HeroConfig(string column) => Math.Max(0, Row("HeroConfig", 1)?.GetInt(column) ?? 0);

    public string Config(string name) => tables.IsParse("GameConfig") ? tables.GetData("GameConfig", name)?.GetString("default") ?? "" : "";
}
