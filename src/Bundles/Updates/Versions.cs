using System.Globalization;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;

namespace HotFix;

/// <summary>Compares the lists of shipped, offered and downloaded bundles: what to load, what to delete, where to read each from.</summary>
public static class Versions
{
    public static List<VersionAssetData>? mDownloadResList;
    /// <summary>What was downloaded, by id. The downloader adds to it.</summary>
    public static Dictionary<string, VersionAssetData>? localResVersion;

    static Versions() => Statics.Reset(typeof(Versions));

    /// <summary>By id; the first of an id counts. None for no text.</summary>
    public static Dictionary<string, VersionAssetData>? ParserResVersionList(string? xmlString)
    {
        if (string.IsNullOrEmpty(xmlString)) return null;
        Dictionary<string, VersionAssetData> list = [];
        try
        {
            foreach (var node in new XMLParser().Parse(xmlString).GetNodeList("idspace>0>class") ?? [])
            {
                var entry = Entry(node);
                // Ids become paths to write and delete.
                if (AssetPath.IsInside(entry.ID)) list.TryAdd(entry.ID, entry);
                else EngineLog.Error($"[Versions] '{entry.ID}' is no name for a bundle");
            }
        }
        catch (FormatException e) { EngineLog.Error(e.Message); }
        return list;
    }

    public static void CompareVersions(string? streamAssetRes, string? serverRes, string? localRes)
    {
        var shipped = ParserResVersionList(streamAssetRes);
        // A text that was cut, or is something else, must not cost the downloads.
        var offered = IsWhole(serverRes) ? ParserResVersionList(serverRes) : null;
        var local = localResVersion = ParserResVersionList(localRes);
        mDownloadResList = [];
        List<string> obsolete = [];
        if (shipped != null && offered != null)
        {
            foreach (var (id, entry) in offered)
            {
                if (!shipped.TryGetValue(id, out var own) || own.Md5 != entry.Md5) mDownloadResList.Add(entry);
                else if (local?.ContainsKey(id) == true) obsolete.Add(id);
            }
        }
        if (local == null) localResVersion = [];
        else if (offered != null)
        {
            foreach (var (id, entry) in local)
                if (!IsSame(offered, entry)) obsolete.Add(id);
            foreach (var id in obsolete)
                if (local.Remove(id)) AssetsUtil.DeleteAsset(GetAssetBundlePath(id, AssetsUtil.LocalAssetPath));
            WriteLocalRes();
            mDownloadResList.RemoveAll(entry => IsSame(local, entry));
        }
        TakeUnrecorded();
    }

    public static Dictionary<string, VersionAssetData>? GetLocalResVersion() => localResVersion;
    public static List<VersionAssetData>? GetDownloadList() => mDownloadResList;
    public static bool IsDownloadBundle(string? name) => localResVersion != null && !string.IsNullOrEmpty(name) && localResVersion.ContainsKey(name);

    /// <summary>Reports downloaded files that are gone.</summary>
    public static void ValidateDownloadBundle()
    {
        foreach (var id in localResVersion?.Keys ?? Enumerable.Empty<string>())
        {
            var file = Path.Combine(AssetsUtil.GetLocalResPath(), "Assets/" + id);
            if (!File.Exists(file)) EngineLog.Error("AssetBundle校验失败：" + file);
        }
    }

    /// <summary>An empty list leaves the old file.</summary>
    public static void WriteLocalRes()
    {
        if (localResVersion == null)
        {
            EngineLog.Error("[Versions] there is no list of downloads to write");
            return;
        }
        if (localResVersion.Count == 0) return;
        try { AssetsUtil.WriteFile(AssetsUtil.GetLocalResPath() + AssetsUtil.LocalResXml, Text(localResVersion.Values)); }
        // A full disk must not end the download.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { EngineLog.Error("[Versions] " + e.Message); }
    }

    /// <summary>What earlier starts downloaded, as far as it is still there and sound; none before the first download.</summary>
    public static string? ReadLocalRes() =>
        // A broken bundle would keep the player from the title, and so from the repair.
        ParserResVersionList(AssetsUtil.ReadPersistResRes(AssetsUtil.LocalResXml)) is { } list ? Text(list.Values.AsParallel().AsOrdered().Where(IsSound)) : null;

    public static string GetAssetBundlePath(string id, string path) => AssetsUtil.GetLocalResPath() + "/" + path + "/" + id;

    /// <summary>The list of what was downloaded stays: it tells where to read a bundle from.</summary>
    public static void Dispose() => mDownloadResList?.Clear();

    /// <summary>Whether the text is a server's list, up to its end. Other tables have another id.</summary>
    public static bool IsWhole(string? list) => list != null && list.AsSpan().TrimEnd().EndsWith("</idspace>") && Regex.IsMatch(list, "<idspace\\b(?![^>]*\\bid=\"(?!Res\"))");

    static string Text(IEnumerable<VersionAssetData> entries)
    {
        StringBuilder text = new("<idspace id=\"DownloadRes\">\n");
        foreach (var entry in entries) text.Append(CultureInfo.InvariantCulture, $"\t<class name=\"{entry.ID}\" Md5=\"{entry.Md5}\" />\n");
        return text.Append("</idspace>\n").ToString();
    }

    // A disk that took a bundle may have had no room for its record.
    static void TakeUnrecorded()
    {
        var found = mDownloadResList!.AsParallel().AsOrdered().Where(IsSound).ToList();
        if (found.Count == 0) return;
        foreach (var entry in found) localResVersion![entry.ID] = entry;
        mDownloadResList!.RemoveAll(found.Contains);
        WriteLocalRes();
    }

    static bool IsSound(VersionAssetData entry) => LocalFiles.DigestOf(GetAssetBundlePath(entry.ID, AssetsUtil.LocalAssetPath)) == entry.Md5;

    static bool IsSame(Dictionary<string, VersionAssetData> list, VersionAssetData entry) => list.TryGetValue(entry.ID, out var other) && other.Md5 == entry.Md5;

    static VersionAssetData Entry(XMLNode node)
    {
        VersionAssetData entry = new();
        if (node.GetValueOrDefault("@name") is string id) entry.ID = id;
        if (node.GetValueOrDefault("@Md5") is string digest) entry.Md5 = digest;
        if (node.GetValueOrDefault("@Size") is not string { Length: > 0 } size) return entry;
        if (int.TryParse(size, NumberStyles.Integer, CultureInfo.InvariantCulture, out var bytes)) entry.Size = bytes;
        else EngineLog.Error($"[Versions] '{size}' is no size");
        return entry;
    }
}
