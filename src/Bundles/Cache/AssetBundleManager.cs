namespace HotFix;

/// <summary>Finds a resource in its bundle, and opens that with all it needs.</summary>
public static class AssetBundleManager
{
    static readonly Dictionary<string, Bundles> _bundles = [];
    static readonly Dictionary<string, AssetRequest<Bundle>> _bundleAsyncRequest = [];
    // Two may need each other.
    static readonly HashSet<string> opening = [];
    static readonly List<(Bundles Bundle, string[]? Needed)> justOpened = [];
    static DataList? mAllResList;
    static BundleManifest? mAssetBundleManifest;
    static AssetBundleUnload? unloadComponent;

    static AssetBundleManager() => Statics.Reset(typeof(AssetBundleManager));

    public static void Initialize()
    {
        unloadComponent = Objects.Find("HotFix").OrNull()?.Get<AssetBundleUnload>();
        if (unloadComponent == null) EngineLog.Error("[AssetBundleManager] there is no HotFix with AssetBundleUnload: no bundle will be closed");
        else unloadComponent.SetWork(true);
        LoadManifest();
    }

    public static void LoadManifest()
    {
        var bundle = Bundle.Open(AssetsUtil.GetAssetBundlePath("Assets.ab"), (long)AssetsUtil.ABOffset);
        if (bundle == null) return;
        mAssetBundleManifest = bundle.Load<BundleManifest>("AssetBundleManifest");
        bundle.Close(false);
    }

    /// <summary>Takes the table that names the bundle of every resource.</summary>
    public static void InitAllResources(string text)
    {
        DataListManager.Inst.Parse("", text);
        mAllResList = DataListManager.Inst.GetDataList("AllResource");
    }

    public static EngineObject? ResLoad(string path) => ResLoad(path, typeof(EngineObject));
    public static EngineObject? ResLoad(string path, Type type) => BundleOf(path)?.LoadAsset(GetResLastPath(path), type);

    public static void ResLoadAsync(string path, Action<EngineObject?> callback) => ResLoadAsync(path, typeof(EngineObject), callback);

    public static void ResLoadAsync(string path, Type type, Action<EngineObject?> callback)
    {
        if (NameOf(path) is not { } name)
        {
            callback(null);
            return;
        }
        LoadDependencies(name);
        LoadBundleAsync(name, bundle =>
        {
            // They may have been closed while this one was on its way.
            LoadDependencies(name);
            if (bundle == null) callback(null);
            // The bundle itself can be closed while it unpacks.
            else bundle.LoadAsset(GetResLastPath(path), type, loaded => callback(loaded.OrNull() ?? (bundle.IsUnloaded() ? ResLoad(path, type) : null)));
        });
    }

    /// <summary>Empty when there is no such scene.</summary>
    public static string ResLoadScene(string path) => BundleOf(path)?.GetAllScenePaths() is [var scene, ..] ? scene : "";

    public static Bundles? LoadBundle(string bundlePath)
    {
        if (_bundles.TryGetValue(bundlePath, out var known)) return known;
        if (!opening.Add(bundlePath)) return null;
        try
        {
            var needed = LoadDependencies(bundlePath);
            var opened = Bundle.Open(AssetsUtil.GetAssetBundlePath(bundlePath), (long)AssetsUtil.ABOffset);
            if (opened == null) return null;
            Bundles bundle = new(bundlePath, opened);
            AddAssetRef(bundlePath, bundle);
            justOpened.Add((bundle, needed));
            return bundle;
        }
        finally
        {
            opening.Remove(bundlePath);
            if (opening.Count == 0) LinkOpened();
        }
    }

    /// <summary>None when the bundle is open already; the callback has run then.</summary>
    public static AssetRequest<Bundle>? LoadBundleAsync(string bundlePath, Action<Bundles?> callback)
    {
        if (_bundles.TryGetValue(bundlePath, out var known))
        {
            callback(known);
            return null;
        }
        if (!_bundleAsyncRequest.TryGetValue(bundlePath, out var request))
        {
            request = _bundleAsyncRequest[bundlePath] = Bundle.OpenAsync(AssetsUtil.GetAssetBundlePath(bundlePath), (long)AssetsUtil.ABOffset);
            request.Then(opened => Arrive(bundlePath, opened));
        }
        // It is registered by then.
        request.Then(_ => LoadBundleAsync(bundlePath, callback));
        return request;
    }

    /// <summary>Opens everything that the bundle needs; none when it stands alone.</summary>
    public static string[]? LoadDependencies(string assetBundleName)
    {
        if (mAssetBundleManifest == null)
        {
            EngineLog.Error("Please initialize AssetBundleManifest");
            return null;
        }
        var needed = mAssetBundleManifest.AllDependencies(assetBundleName);
        foreach (var name in needed) LoadBundle(name);
        return needed.Length == 0 ? null : needed;
    }

    public static Bundles? LoadBundleFromCache(string path) => _bundles.GetValueOrDefault(path);
    public static string GetResLastPath(string path) => path[(path.LastIndexOf('/') + 1)..];
    public static void AddAssetRef(string name, Bundles bundle) => _bundles.TryAdd(name, bundle);

    public static void CheckBundlesCache(int count)
    {
        foreach (var bundle in _bundles.Values) bundle.CheckCache(count);
    }

    public static void AddUnloadQueue(Bundles bundle) => unloadComponent.OrNull()?.AddUnloadQueue(bundle);
    public static void RemoveUnloadQueue(Bundles bundle) => unloadComponent.OrNull()?.RemoveUnloadQueue(bundle);

    public static void UnloadBundle(Bundles bundle, bool unloadAllLoadedObjects)
    {
        if (LoadBundleFromCache(bundle.GetBundlePath()) == bundle) _bundles.Remove(bundle.GetBundlePath());
        bundle.Unload(unloadAllLoadedObjects);
    }

    /// <summary>Closes all but what was needed lately, for a change of scene.</summary>
    public static void UnloadUnusedAssetBundle()
    {
        if (unloadComponent == null) return;
        CheckBundlesCache(3);
        unloadComponent.UnloadImmediate();
    }

    // "UI/Skin#Panel" lies where "UI/Skin" does.
    static string? NameOf(string path) => mAllResList?.Get(path.Split('#')[0])?.GetString("bundlePath");

    static Bundles? BundleOf(string path)
    {
        if (NameOf(path) is not { } name) return null;
        var needed = LoadDependencies(name);
        var bundle = LoadBundle(name);
        bundle?.SetDependencies(needed);
        return bundle;
    }

    // Only now is everything registered that they need.
    static void LinkOpened()
    {
        foreach (var (bundle, needed) in justOpened) bundle.SetDependencies(needed);
        justOpened.Clear();
    }

    static void Arrive(string name, Bundle? opened)
    {
        _bundleAsyncRequest.Remove(name);
        if (!_bundles.ContainsKey(name)) AddAssetRef(name, new(name, opened));
        // Somebody couldn't wait for it.
        else if (opened != null) opened.Close(false);
    }
}
