/// <summary>The texts of the tables, by number or by name. One that is missing reads as empty.</summary>
public static class TEXT
{
    /// <summary>
    /// Both sets hold the same texts: these by the row's name, those below by its number.
    /// </summary>
    static readonly Dictionary<string, string> labelmap_string = [], messagemap_string = [], floatmap_string = [], systemchat_string = [];
    static readonly Dictionary<int, string> labelmap_int = [], messagemap_int = [], floatmap_int = [], systemchat_int = [];

    static TEXT() => Statics.Reset(typeof(TEXT));

    /// <summary>Stops with an error where a table is missing or has two rows of one name.</summary>
    public static void BindTable()
    {
        // Emptied first, because Bind only adds: binding again would otherwise stop at the first
        // row that is already there.
        foreach (var map in new[] { labelmap_string, messagemap_string, floatmap_string, systemchat_string }) map.Clear();
        foreach (var map in new[] { labelmap_int, messagemap_int, floatmap_int, systemchat_int }) map.Clear();
        Bind("String_UI", labelmap_string, labelmap_int);
        Bind("String_Message", messagemap_string, messagemap_int);
        Bind("String_Floating", floatmap_string, floatmap_int);
        Bind("String_SystemChat", systemchat_string, systemchat_int);
    }

    /// <summary>
    /// The argument's type chooses the map: LABEL(5) looks by number, LABEL("5") by name. An
    /// unknown key gives "", but null as a name throws.
    /// </summary>
    public static string LABEL(int id) => labelmap_int.GetValueOrDefault(id, "");
    public static string LABEL(string key) => labelmap_string.GetValueOrDefault(key, "");
    public static string MESSAGE(int id) => messagemap_int.GetValueOrDefault(id, "");
    public static string MESSAGE(string key) => messagemap_string.GetValueOrDefault(key, "");
    public static string FLOAT(int id) => floatmap_int.GetValueOrDefault(id, "");
    public static string FLOAT(string key) => floatmap_string.GetValueOrDefault(key, "");
    public static string CHATSYSTEM(int id) => systemchat_int.GetValueOrDefault(id, "");
    public static string CHATSYSTEM(string key) => systemchat_string.GetValueOrDefault(key, "");

    static void Bind(string table, Dictionary<string, string> byName, Dictionary<int, string> byId)
    {
        // A missing table stops here with its name in the error. BindTable has emptied all maps by
        // then, so those of the tables after it stay empty.
        foreach (var row in (DataListManager.Inst.GetDataList(table) ?? throw new KeyNotFoundException($"there is no table {table}")).AllData.Values)
        {
            var text = row.GetString("text");
            byName.Add(row.Name, text);
            // Add throws on a number that occurs twice, just as on a name; the rows before it are
            // in the maps by then.
            byId.Add(row.ID, text);
        }
    }
}
