using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.Json;
using ServerShared;

/// <summary>The battles that this device has recorded itself. They wait here until the server has taken them.</summary>
static class KeptBattles
{
    const string Begin = "battle_";
    const int Most = 20;

    public static string NewPath() => ReplayFolder.Path + Begin + LocalClock.Now.ToString("yyyyMMdd_HHmmss_fff", CultureInfo.InvariantCulture);

    /// <summary>The newest first.</summary>
    public static string[] Paths() => !Directory.Exists(ReplayFolder.Path) ? []
        : [.. Directory.GetFiles(ReplayFolder.Path, Begin + "*").Where(static path => Path.GetExtension(path) == "").OrderDescending(StringComparer.Ordinal)];

    /// <param name="number">1 is the newest.</param>
    public static string Name(int number) => Path.GetFileName(Paths().ElementAtOrDefault(number - 1)) ?? "";

    /// <summary>Gives a whole recording to the server, if that takes any.</summary>
    /// <param name="about">What there is to say of the battle.</param>
    public static void Add(string path, string about)
    {
        BattleNotes.Add(Path.GetFileName(path), about);
        foreach (var old in Paths().Skip(Most)) File.Delete(old);
        var address = DataListManager.Inst.GetData("UrlConfig", 1)?.GetString("upGameVideoUrl");
        // Nobody would take them when the gate is only played.
        if (string.IsNullOrEmpty(address) || NET.Protocol?.Gate != null) return;
        var web = HttpPostGetManager.Inst;
        web.SendPostWithUrlUidPath(address, PLAYER.uid.ToString(CultureInfo.InvariantCulture), path, answer =>
        {
            if (web.ParseJsonString(answer) != (int)ErrorCode.Success) return;
            // From now on it comes back by download, under the server's name. Who watches it already may want to see it again.
            if (!VideoManager.Inst.IsPlayVideo()) File.Delete(path);
            if (JsonSerializer.Deserialize<HttpPostGetJson>(answer)?.message is { } name) BattleNotes.Add(name, about);
        });
    }
}
