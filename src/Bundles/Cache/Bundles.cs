namespace HotFix;

/// <summary>One open bundle, which ages while nobody asks for it.</summary>
public class Bundles
{
    const string SharedByPanels = "ui/atlas/";

    readonly string bundlePath;
    Bundle? assetBundle;
    BundleState state;
    string[]? dependencies;
    CacheType cacheType;
    // Rounds of the unloader, not frames of the game.
    float cacheFrame, maxCacheFrame;

    /// <param name="asset">None when the file couldn't be opened.</param>
    public Bundles(string path, EngineObject? asset)
    {
        bundlePath = path;
        assetBundle = asset as Bundle;
        if (path.StartsWith(SharedByPanels, StringComparison.Ordinal)) cacheType = CacheType.ALWAYS_CACHE;
        UpdateMaxCacheFrame();
    }

    public string GetBundlePath() => bundlePath;
    public bool IsUnloaded() => state == BundleState.UNLOADED;
    public bool IsCacheMaxFrame() => cacheFrame > maxCacheFrame;

    public EngineObject? LoadAsset(string name) => LoadAsset(name, typeof(EngineObject));
    public T? LoadAsset<T>(string name) where T : EngineObject => LoadAsset(name, typeof(T)) as T;

    public EngineObject? LoadAsset(string name, Type type)
    {
        // One that couldn't be opened ages on, to be tried again later.
        if (assetBundle == null) return null;
        RefreshAccess();
        return assetBundle.Load(name, type);
    }

    /// <summary>Unpacks beside the game what takes long; calls back at once for all else.</summary>
    public void LoadAsset(string name, Type type, Action<EngineObject?> callback)
    {
        RefreshAccess();
        if (assetBundle == null) callback(null);
        else assetBundle.LoadAsync(name, type).Then(callback);
    }

    public EngineObject[]? LoadAllAssets()
    {
        RefreshAccess();
        return assetBundle == null ? null : assetBundle.LoadAll();
    }

    public string[]? GetAllScenePaths()
    {
        RefreshAccess();
        return assetBundle == null ? null : assetBundle.ScenePaths;
    }

    /// <summary>Counts once. What others need lives longer.</summary>
    public void SetDependencies(string[]? names)
    {
        if (names == null || dependencies != null || IsUnloaded()) return;
        dependencies = names;
        foreach (var name in names)
        {
            if (AssetBundleManager.LoadBundleFromCache(name) is { } needed) needed.SetCacheType(CacheType.DEPENDENCIES);
            else EngineLog.Error($"[Bundles SetDependencies] {bundlePath}依赖bundle为空 {name}");
        }
    }

    /// <summary>One that is always kept stays so.</summary>
    public void SetCacheType(CacheType type)
    {
        if (cacheType != CacheType.ALWAYS_CACHE) cacheType = type;
        RefreshAccess();
        UpdateMaxCacheFrame();
    }

    public void RefreshAccess()
    {
        if (IsUnloaded()) return;
        cacheFrame = 0;
        if (state != BundleState.WAIT_UNLOAD) return;
        state = BundleState.LOADED;
        AssetBundleManager.RemoveUnloadQueue(this);
    }

    public void CheckCache(int count)
    {
        if (IsUnloaded()) return;
        cacheFrame += count;
        if (!IsCacheMaxFrame() || state == BundleState.WAIT_UNLOAD) return;
        state = BundleState.WAIT_UNLOAD;
        AssetBundleManager.AddUnloadQueue(this);
    }

    public void Unload(bool unloadAllLoadedObjects)
    {
        if (assetBundle == null || IsUnloaded()) return;
        state = BundleState.UNLOADED;
        assetBundle.Close(unloadAllLoadedObjects);
        assetBundle = null;
    }

    // By chance, so that not all close at once.
    void UpdateMaxCacheFrame() => maxCacheFrame = cacheType switch
    {
        CacheType.NORMAL => 2 + Chance.Below(2),
        CacheType.DEPENDENCIES => 6 + Chance.Below(2),
        _ => 1L << 31,
    };
}
