namespace HotFix;

/// <summary>Reads the two addresses of a server from a table that comes with the program.</summary>
static class ServerAddresses
{
    /// <returns>The second is the first where the table has no other.</returns>
    public static (string Main, string BackUp) Read(string resource, string table, string row)
    {
        var file = Resources.Load<TextAsset>(resource);
        if (file != null) DataListManager.Inst.Parse("", file.Text);
        string main = Value(table, row), other = Value(table, row + "2");
        return (main, Or(other, main));
    }

    public static string Or(string text, string other) => text == "" ? other : text;

    static string Value(string table, string row) => DataListManager.Inst.GetData(table, row)?.GetString("value") ?? "";
}
