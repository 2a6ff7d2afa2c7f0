/// <summary>What the table "SettingConfig" says as long as the player has chosen nothing.</summary>
static class SettingRow
{
    static readonly HashSet<string> missed = [];

    static SettingRow() => FrameLoop.Resetting += missed.Clear;

    /// <summary>A missing one costs one line in the log.</summary>
    public static Data? Find(string name)
    {
        var row = DataListManager.Inst.GetData("SettingConfig", name);
        if (row == null && missed.Add(name)) EngineLog.Error($"SettingConfig has no row {name}");
        return row;
    }

    /// <param name="first">Without a row.</param>
    /// <param name="isNumber">Only 1 is on, else also "true" and every number above 0.</param>
    public static bool IsOn(string key, string name, bool first, bool isNumber = true)
    {
        if (Find(name) is { } row) first = isNumber ? row.GetInt("param") == 1 : row.GetBoolean("param");
        return StoredSettings.GetInt(key, first ? 1 : 0) == 1;
    }

    /// <param name="first">Without a row.</param>
    public static float Number(string key, string name, float first) =>
        StoredSettings.GetFloat(key, Find(name)?.GetFloat("param") ?? first);
}
