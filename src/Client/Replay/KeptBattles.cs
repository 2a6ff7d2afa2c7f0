using System.Collections;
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
    /// <summary>Of a server's name for a battle.</summary>
    const int LongestName = 100;

    static readonly List<string> onTheirWay = [];

    static KeptBattles() => Statics.Reset(typeof(KeptBattles));

    static string Uid => PLAYER.uid.ToString(CultureInfo.InvariantCulture);

    /// <summary>Nobody would take them when the gate is only played.</summary>
    static string Owner => NET.Protocol?.Gate == null ? "-" + Uid : "";

    public static string NewPath() => ReplayFolder.Path + Begin + LocalClock.Wall.ToString("yyyyMMdd_HHmmss_fff", CultureInfo.InvariantCulture) + Owner;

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
        Send();
    }

    /// <summary>Gives the server what it hasn't taken yet from the character that plays. What doesn't come there waits for the next time.</summary>
    public static void Send()
    {
        var address = DataListManager.Inst.GetData("UrlConfig", 1)?.GetString("upGameVideoUrl");
        if (string.IsNullOrEmpty(address) || Owner == "") return;
        foreach (var path in Paths().Reverse().Where(static path => path.EndsWith(Owner, StringComparison.Ordinal)).Except(onTheirWay).ToList())
        {
            onTheirWay.Add(path);
            HttpPostGetManager.Inst.Run(Send(path, address));
        }
    }

    static IEnumerator Send(string path, string address)
    {
        var web = HttpPostGetManager.Inst;
        string? answer = null;
        yield return web.Upload(address, Uid, path, text => answer = text);
        if (answer != null && web.ParseJsonString(answer) == (int)ErrorCode.Success)
        {
            // From now on it comes back by download, under the server's name. Who watches it already may want to see it again.
            if (JsonSerializer.Deserialize<HttpPostGetJson>(answer)?.message is { } name && IsName(name)) BattleNotes.Rename(Path.GetFileName(path), name);
            while (VideoManager.Inst.IsPlayVideo()) yield return null;
            File.Delete(path);
        }
        onTheirWay.Remove(path);
    }

    static bool IsName(string text) => text.Length is > 0 and <= LongestName && text.All(static letter => char.IsAsciiLetterOrDigit(letter) || "_-./".Contains(letter));
}
