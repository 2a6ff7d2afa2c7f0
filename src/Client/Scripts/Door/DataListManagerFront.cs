/// <summary>Reads tables from texts, or from files in the game's own folders.</summary>
static class DataListManagerFront
{
    public static bool Parse(DataListManager tables, string? path, string? text) => tables.Parse(Check(path, text), text);
    public static bool ParseCSV(DataListManager tables, string? path, string? text) => tables.ParseCSV(Check(path, text), text);

    public static string ReadFile(string? path) => DataListManager.ReadFile(Check(path, null));

    static string? Check(string? path, string? text) => string.IsNullOrEmpty(text) && path != null ? PlayerFolders.Check(path) : path;
}
