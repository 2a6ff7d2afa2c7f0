using System.Text;
using System.Text.Json.Nodes;

namespace HotFix;

/// <summary>Where resources come from: the addresses of the servers, and the folders of shipped and downloaded bundles.</summary>
public static class AssetsUtil
{
    public const string AssetBundleSuffix = ".ab";
    public const string AssetBundles = "AssetBundles";
    public const string AssetBundlesBuildPath = "Temp_Build";
    public const string AssetBundlesBuildBakPath = "Temp_Build_bak";
    public const string AssetsManifestAsset = "Assets/Scripts/Hotfix/Manifest/Manifest.asset";

    /// <summary>Bytes before the bundle in every bundle file. Whoever builds bundles writes as many.</summary>
    public static readonly ulong ABOffset = 16;
    /// <summary>Bundle files are named by the digest of the bundle's name.</summary>
    public static bool MixAssetBundlePath = true;
    public static string? dataPath;
    public static string ResVersionPattern = "<idspace.* id=\"Res\" Version=\"(.*?)\">";
    /// <summary>What the signer of the channel list knows, too. Every copy of the project has its own; empty proves nothing.</summary>
    public static string textSignKey = "";
    /// <summary>Below the local resource folder.</summary>
    public static string LocalAssetPath = "Assets";
    /// <summary>Below the shipped files.</summary>
    public static string streamingResPath = "LocalRes/";
    public static bool IsCleanResOnQuit;

    static string persistPath = "";

    static AssetsUtil() => Statics.Reset(typeof(AssetsUtil));

    /// <summary>Short name of the channel's category, which chooses the address table; the account service above gives it.</summary>
    public static Func<string> ChannelCategoryAbbr { get; set; } = () => "";

    public static string RouteTxt => "route.txt";
    public static string ServerListXml => "ServerList.xml";
    public static string ServerListConfigTxt => "config.txt";
    public static string ResXml => "Res.xml";
    public static string TempResXml => "Res_temp.xml";
    public static string LocalResXml => "DownloadRes.xml";

    public static string? ChannelURL { get; set; }
    public static string? ChannelBackUpURL { get; set; }
    public static string? RouteURL { get; set; }
    public static string? RouteBackUpURL { get; set; }
    public static string? ResUrl { get; set; }
    public static string? ResBackUpUrl { get; set; }
    public static string? ResXMLUrl { get; set; }
    public static string? ResXMLBackUpUrl { get; set; }
    public static string? ServerListUrl { get; set; }
    public static string? ServerListBackUpUrl { get; set; }

    public static string AssetBundlesFull => App.ProgramFolder + "/../AssetBundles";
    public static string AssetBundlesTempFull => AssetBundlesFull + "/Temp";
    public static string AssetBundlesTempBuildFull => AssetBundlesFull + "/Temp_Build";

    /// <summary>Before anything else here.</summary>
    public static void Init()
    {
        IsCleanResOnQuit = false;
        persistPath = App.DataFolder + "/Res/";
        LocalFiles.DeleteUnfinished(persistPath + LocalAssetPath);
        var key = Resources.Load<TextAsset>("XML/Local/SignKey");
        if (key != null) textSignKey = key.Text.Trim();
    }

    /// <summary>Reads the route's addresses from the built-in table of the channel's category.</summary>
    public static void InitClientAddress()
    {
        var category = ChannelCategoryAbbr();
        (RouteURL, RouteBackUpURL) = ServerAddresses.Read("XML/Local/ClientAddress" + (category == "" ? "" : "_" + category), "ClientAddress", "routeAddress");
    }

    public static string GetChannelURL(bool isUseBackupUrl)
    {
        if (string.IsNullOrEmpty(ChannelURL)) (ChannelURL, ChannelBackUpURL) = ServerAddresses.Read("XML/Local/ChannelAddress", "ChannelAddress", "channelAddress");
        return (isUseBackupUrl ? ChannelBackUpURL : ChannelURL) ?? "";
    }

    /// <summary>Takes the addresses of the resources and of the server list.</summary>
    public static void InitRouteData(JsonObject? json)
    {
        ResUrl = GetStringValue(json, "resAddr");
        ResBackUpUrl = ServerAddresses.Or(GetStringValue(json, "resAddr2"), ResUrl);
        (ResXMLUrl, ResXMLBackUpUrl) = (ResUrl + ResXml, ResBackUpUrl + ResXml);
        ServerListUrl = GetStringValue(json, "serverListAddr") + ServerListXml;
        var other = GetStringValue(json, "serverListAddr2");
        ServerListBackUpUrl = other == "" ? ServerListUrl : other + ServerListXml;
    }

    public static string GetRouteURL(string filename, bool isUseBackupUrl) =>
        Path.Combine((isUseBackupUrl ? RouteBackUpURL : RouteURL) ?? "", filename);

    /// <summary>Empty for a missing member.</summary>
    public static string GetStringValue(JsonObject? json, string keyName)
    {
        if (json == null || string.IsNullOrEmpty(keyName)) return "";
        if (json[keyName] is JsonValue value && value.TryGetValue(out string? text)) return text;
        EngineLog.Error($"JsonData Error: key:{keyName},   Exception ==> there is no such text");
        return "";
    }

    public static bool HasKey(JsonObject? json, string keyName) => json != null && !string.IsNullOrEmpty(keyName) && json.ContainsKey(keyName);

    /// <summary>Ends in a slash.</summary>
    public static string GetLocalResPath() => persistPath;
    /// <summary>The file of a bundle: the downloaded one if there is one, else the shipped one.</summary>
    public static string GetAssetBundlePath(string path)
    {
        var name = MixAssetBundlePath ? GetMd5(path) + AssetBundleSuffix : path;
        return Versions.IsDownloadBundle(name) ? Path.Combine(persistPath, "Assets/" + name) : Path.Combine(GetStreamingAssetLoadPath(), streamingResPath + name);
    }

    public static string GetStreamingAssetLoadPath() => App.ProgramFolder + "!assets/";
    public static string GetStreamingAssetWWWPath() => "jar:file://" + App.ProgramFolder + "!/assets/";

    /// <summary>In lower case, unlike the digests of bytes.</summary>
    public static string? GetMd5(string? text) => Digests.Of(text);
    public static string GetMd5(FileStream file) => Digests.Of(file);
    public static string GetMd5(byte[] bytes) => Digests.Of(bytes);
    /// <summary>Scrambles, and unscrambles what is scrambled.</summary>
    public static byte[]? MixBytes(byte[]? arr) => ByteMixer.Mix(arr);

    /// <summary>False when there was none.</summary>
    public static bool DeleteAsset(string strFilePath) => LocalFiles.Delete(strFilePath, nameof(DeleteAsset));

    /// <summary>None when there is no such file.</summary>
    public static string? ReadPersistResRes(string fileName) => File.Exists(persistPath + fileName) ? File.ReadAllText(persistPath + fileName) : null;

    /// <param name="data">A text or bytes.</param>
    public static void WriteFile(string filePath, object data) => LocalFiles.Write(filePath, data as byte[] ?? Encoding.UTF8.GetBytes((string)data));

    public static bool WriteLocalAsset(string strPath, byte[] bytes)
    {
        try
        {
            LocalFiles.Write(strPath, bytes);
            return true;
        }
        catch (Exception e)
        {
            EngineLog.Error($"WriteLocalAsset {e.Message} strPath {strPath} bytes len {bytes.Length}");
            return false;
        }
    }

    /// <summary>Ends the game; the next start then checks every bundle anew.</summary>
    public static void FixClientRes()
    {
        IsCleanResOnQuit = true;
        App.Quit();
    }

    public static void CleanDownResOnQuit() => LocalFiles.Delete(persistPath + LocalResXml, nameof(CleanDownResOnQuit));
}
