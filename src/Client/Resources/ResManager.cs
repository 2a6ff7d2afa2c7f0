using System.Collections;
using System.Text;
using HotFix;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using ServerShared;
using BuiltIn = Platform.Files.Resources;

/// <summary>The one door to resources, scenes and tables: from the bundles where they have it, else from what comes with the game.</summary>
public class ResManager : Singleton<ResManager>
{
    // One path can hold several kinds, such as a picture and a material.
    readonly Dictionary<(string Path, Type Type), EngineObject> loadedObjectCache = [];
    readonly List<string> mOpenInitData = [];
    readonly List<string> mEnterInitData = [];
    readonly Seconds unloadResDelay = new(0.2f);
    readonly BundledFiles bundled = new();
    bool isFirstLaunch = true;

    /// <summary>From now on a table is loaded when somebody first asks for it.</summary>
    public void InitResData()
    {
        DataListManager.CustomParseXml = CustomParseXml;
        MapLibrary.LoadFile = path => ResLoad<TextAsset>(path)?.Bytes;
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        if (CFG.assetBundleMode) bundled.OpenTables();
        ParseTable("XML/Client/XmlMapping", isCsv: false);
        InitXmls();
        ResLoadList(mOpenInitData, "");
        if (!CFG.assetBundleMode) ParseTable("XML/Local/ServerList", isCsv: false);
        else if (DataListManager.Inst.GetData("GameConfig", "DebugMode_AB") is { } row) CFG.debugMode = row.GetBoolean("default");
        InitVersionConfig();
    }

    /// <summary>Opens the bundles that stay open, after <see cref="InitResData"/>.</summary>
    public void LoadBaseAssetBundle()
    {
        if (CFG.assetBundleMode) bundled.OpenShared();
    }

    /// <summary>Until the first login.</summary>
    public bool IsFirstLaunch() => isFirstLaunch;
    public void SetFirstLaunch(bool first) => isFirstLaunch = first;

    public T? ResLoad<T>(string path) where T : EngineObject => ResLoad(path, typeof(T)) as T;

    /// <summary>None when there is no such resource.</summary>
    public EngineObject? ResLoad(string path, Type type) => Cached(path, type) ?? Keep(path, type, bundled.Load(path, type).OrNull() ?? BuiltIn.Load(path, type));

    /// <summary>Calls back at once for what is loaded, with none for what isn't there.</summary>
    public void ResLoadAsync(string path, Type type, Action<EngineObject?> callback)
    {
        if (Cached(path, type) is { } cached) callback(cached);
        else if (CFG.assetBundleMode)
            AssetBundleManager.ResLoadAsync(path, type, found => callback(Cached(path, type) ?? Keep(path, type, found.OrNull() ?? BuiltIn.Load(path, type))));
        else BuiltIn.LoadAsync(path, type).Then(loaded => callback(Cached(path, type) ?? Keep(path, type, loaded)));
    }

    /// <param name="path">A bundle, or a folder of what comes with the game.</param>
    public EngineObject[] ResLoadAll(string path) =>
        (path.EndsWith(AssetsUtil.AssetBundleSuffix, StringComparison.Ordinal) ? LoadBundle(path) : null)?.LoadAllAssets() ?? [.. BuiltIn.LoadAll(path, typeof(EngineObject))];
    /// <summary>None or empty when the game's own scene is to be taken.</summary>
    public string? ResLoadScene(string path) => CFG.assetBundleMode ? AssetBundleManager.ResLoadScene(path) : null;
    public Bundles? LoadBundle(string bundlePath) => CFG.assetBundleMode ? AssetBundleManager.LoadBundle(bundlePath) : null;
    public AssetRequest<Bundle>? LoadBundleAsync(string name, Action<Bundles?> callback) => AssetBundleManager.LoadBundleAsync(name, callback);

    /// <summary>Only what is loaded already.</summary>
    public EngineObject? CheckExist(string path)
    {
        foreach (var (key, loaded) in loadedObjectCache)
            if (key.Path == path && loaded) return loaded;
        return null;
    }

    public bool CheckResFileValid(string path, string suffix) => true;

    public void UnloadRes(string path)
    {
        foreach (var (key, loaded) in loadedObjectCache)
        {
            if (key.Path != path) continue;
            loadedObjectCache.Remove(key);
            BuiltIn.Release(loaded);
        }
    }

    /// <summary>Lets go of everything that the last scene needed.</summary>
    public void UnloadAllRes()
    {
        loadedObjectCache.Clear();
        GameObjectPoolManager.Inst.ClearPool(PoolType.EFFECT_POOL);
        SoundManager.Inst.RemoveCueSheet();
        AssetBundleManager.UnloadUnusedAssetBundle();
        Run(nameof(UnloadAllResClear));
    }

    /// <param name="basePath">Has no effect.</param>
    public void ResLoadList(List<string> tables, string basePath)
    {
        foreach (var table in tables) Guard.Run(() => CustomParseXml(table));
    }

    public void OnEnterWorldResLoad() => ResLoadList(mEnterInitData, "");

    /// <summary>Loads the table that somebody has just asked for.</summary>
    public void CustomParseXml(string name)
    {
        if (string.IsNullOrEmpty(name) || DataListManager.Inst.GetData("XmlMapping", name) is not { } row) return;
        var path = row.GetString("path");
        if (path == "") return;
        var isCsv = row.GetString("type") == "csv";
        var isTranslated = !LocalizationUtil.IsDefault() && row.GetBoolean("localization")
            && ParseTable(path.Replace("XML/", $"XML/l10n_{LocalizationUtil.CurLocalizationTypeString}_gen/"), isCsv);
        if (!isTranslated) ParseTable(path, isCsv);
    }

    /// <summary>Notes which tables are read at the start, and which when the world is entered.</summary>
    public void InitXmls()
    {
        if (DataListManager.Inst.GetDataList("InitXml") is not { } list) return;
        foreach (var row in list.AllData.Values)
        {
            if (row.GetInt("time_type") == 1) mOpenInitData.Add(row.Name);
            else if (row.GetInt("time_type") == 2) mEnterInitData.Add(row.Name);
        }
    }

    public void InitVersionConfig()
    {
        if (DataListManager.Inst.GetData("GameConfig", "Version") is { } row) CFG.version = row.GetString("default");
    }

    /// <summary>A table or a list of words, wherever it lies; it isn't kept. None when there is no such file.</summary>
    public string? LoadText(string path)
    {
        var mixed = bundled.Load(path, typeof(TextAsset)) as TextAsset;
        var file = mixed.OrNull() ?? BuiltIn.Load<TextAsset>(path);
        if (file == null) return null;
        var text = mixed == null ? file.Text : LoadXMLStringFromAB(file.Bytes);
        BuiltIn.Release(file);
        return text;
    }

    /// <summary>The text of a table that lay in a bundle.</summary>
    public string? LoadXMLStringFromAB(byte[]? bytes) => AssetsUtil.MixBytes(bytes) is { } plain ? Encoding.UTF8.GetString(plain) : null;

    public void InitConfigFromLocal() => DevelopmentTables.ParseMissing();
    public void PCDebugLoadConfig() => DevelopmentTables.ParseAll();

    protected override void OnAppQuit() => CFG.IsApplicationQuit = true;

    EngineObject? Cached(string path, Type type) => loadedObjectCache.GetValueOrDefault((path, type)).OrNull();

    EngineObject? Keep(string path, Type type, EngineObject? loaded)
    {
        if (loaded != null && type != typeof(TextAsset)) loadedObjectCache[(path, type)] = loaded;
        return loaded;
    }

    IEnumerator UnloadAllResClear()
    {
        yield return unloadResDelay;
        BuiltIn.ReleaseUnused();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    bool ParseTable(string path, bool isCsv) =>
        LoadText(path) is { } text && (isCsv ? DataListManager.Inst.ParseCSV("", text) : DataListManager.Inst.Parse("", text));
}
