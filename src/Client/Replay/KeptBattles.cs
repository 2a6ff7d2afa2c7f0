using System.Globalization;
using System.IO;
using System.Linq;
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

    /// <summary>Gives a whole recording to the server, if that takes any.</summary>
    public static void Add(string path)
    {
        foreach (var old in Paths().Skip(Most)) File.Delete(old);
        var address = DataListManager.Inst.GetData("UrlConfig", 1)?.GetString("upGameVideoUrl");
        if (string.IsNullOrEmpty(address)) return;
        var web = HttpPostGetManager.Inst;
        web.SendPostWithUrlUidPath(address, PLAYER.uid.ToString(CultureInfo.InvariantCulture), path, answer =>
        {
            // From now on it comes back by download.
            if (web.ParseJsonString(answer) == (int)ErrorCode.Success) File.Delete(path);
        });
    }
}
