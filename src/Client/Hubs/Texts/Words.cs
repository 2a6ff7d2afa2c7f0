/// <summary>The words of the screens by keys such as "Town.Map", which is the row "Map" of the table "Text_Town".</summary>
public static class Words
{
    public const string Prefix = "Text_";

    static readonly HashSet<string> missing = [];

    static Words() => Statics.Reset(typeof(Words));

    /// <summary>The key itself where there is no such text.</summary>
    public static string Of(string key)
    {
        if (Find(key) is { } text) return text;
        if (missing.Add(key)) EngineLog.Warning($"there is no text {key}");
        return key;
    }

    public static bool Has(string key) => Find(key) != null;

    /// <summary>Players choose their names; the names of the towns' own people, with ids below 0, are translated.</summary>
    public static string NameOf(int uid, string name) => uid < 0 ? Find("Folk." + name) ?? name : name;

    /// <summary>In the player's language; once the tables are there, and after each change.</summary>
    public static void NameWindow() => Screen.Window.Title = Of("Common.game");

    static string? Find(string key) => key.Split('.') is [not "", not ""] parts ? DataListManager.Inst.GetData(Prefix + parts[0], parts[1])?.GetString("text") : null;
}
