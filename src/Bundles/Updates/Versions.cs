namespace HotFix;

/// <summary>Compares the lists of shipped, offered and downloaded bundles: what to load, what to delete, where to read each from.</summary>
public static class Versions
{
    public static List<VersionAssetData>? mDownloadResList;
    /// <summary>What was downloaded, by id. The downloader adds to it.</summary>
    public static Dictionary<string, VersionAssetData>? localResVersion;

    [Unbuilt] public static Dictionary<string, VersionAssetData>? ParserResVersionList(string? xmlString) => null;
    [Unbuilt] public static void CompareVersions(string? streamAssetRes, string? serverRes, string? localRes) { }

    public static Dictionary<string, VersionAssetData>? GetLocalResVersion() => localResVersion;
    public static List<VersionAssetData>? GetDownloadList() => mDownloadResList;
    public static bool IsDownloadBundle(string? name) => localResVersion != null && !string.IsNullOrEmpty(name) && localResVersion.ContainsKey(name);

    /// <summary>Reports downloaded files that are gone.</summary>
    [Unbuilt] public static void ValidateDownloadBundle() { }
    [Unbuilt] public static void WriteLocalRes() { }
    public static string GetAssetBundlePath(string id, string path) => AssetsUtil.GetLocalResPath() + "/" + path + "/" + id;

    /// <summary>The list of what was downloaded stays: it tells where to read a bundle from.</summary>
    public static void Dispose() => mDownloadResList?.Clear();
}
