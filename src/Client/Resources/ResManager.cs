using HotFix;

/// <summary>The one door to resources, scenes and tables: from the bundles where they have it, else from what comes with the game.</summary>
[Unbuilt]
public class ResManager : Singleton<ResManager>
{
    bool isFirstLaunch = true;

    public void InitResData() { }
    /// <summary>Opens the bundles that stay open, after <see cref="InitResData"/>.</summary>
    public void LoadBaseAssetBundle() { }

    public bool IsFirstLaunch() => isFirstLaunch;
    public void SetFirstLaunch(bool first) => isFirstLaunch = first;

    public T? ResLoad<T>(string path) where T : EngineObject => ResLoad(path, typeof(T)) as T;
    public EngineObject? ResLoad(string path, Type type) => null;
    /// <summary>Calls back at once for what is loaded, with none for what isn't there.</summary>
    public void ResLoadAsync(string path, Type type, Action<EngineObject?> callback) => callback(null);
    /// <param name="path">A bundle, or a folder of what comes with the game.</param>
    public EngineObject[] ResLoadAll(string path) => [];
    /// <summary>None or empty when the game's own scene is to be taken.</summary>
    public string? ResLoadScene(string path) => null;
    public Bundles? LoadBundle(string bundlePath) => null;
    public AssetRequest<Bundle>? LoadBundleAsync(string name, Action<Bundles?> callback) => AssetBundleManager.LoadBundleAsync(name, callback);

    /// <summary>Only what is loaded already.</summary>
    public EngineObject? CheckExist(string path) => null;
    public bool CheckResFileValid(string path, string suffix) => true;
    public void UnloadRes(string path) { }
    public void UnloadAllRes() { }

    public void ResLoadList(List<string> tables, string basePath) { }
    public void OnEnterWorldResLoad() { }
    /// <summary>Loads the table that somebody has just asked for.</summary>
    public void CustomParseXml(string name) { }
    public void InitXmls() { }
    public void InitVersionConfig() { }
    public string? LoadXMLStringFromAB(byte[]? bytes) => null;

    public void InitConfigFromLocal() { }
    public void PCDebugLoadConfig() { }

    protected override void OnAppQuit() => CFG.IsApplicationQuit = true;
}
