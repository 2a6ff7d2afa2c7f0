namespace HotFix;

/// <summary>One open bundle, which ages while nobody asks for it.</summary>
public class Bundles
{
    readonly string bundlePath;
    Bundle? assetBundle;
    BundleState state;

    /// <param name="asset">None when the file couldn't be opened.</param>
    public Bundles(string path, EngineObject? asset)
    {
        bundlePath = path;
        assetBundle = asset as Bundle;
    }

    public string GetBundlePath() => bundlePath;
    public bool IsUnloaded() => state == BundleState.UNLOADED;
    [Unbuilt] public bool IsCacheMaxFrame() => false;

    public EngineObject? LoadAsset(string name) => LoadAsset(name, typeof(EngineObject));
    public T? LoadAsset<T>(string name) where T : EngineObject => LoadAsset(name, typeof(T)) as T;
    [Unbuilt] public EngineObject? LoadAsset(string name, Type type) => null;
    [Unbuilt] public EngineObject[]? LoadAllAssets() => null;
    [Unbuilt] public string[]? GetAllScenePaths() => null;

    /// <summary>Counts once. What others need lives longer.</summary>
    [Unbuilt] public void SetDependencies(string[]? names) { }
    /// <summary>One that is always kept stays so.</summary>
    [Unbuilt] public void SetCacheType(CacheType type) { }
    [Unbuilt] public void RefreshAccess() { }
    [Unbuilt] public void CheckCache(int count) { }

    [Unbuilt]
    public void Unload(bool unloadAllLoadedObjects)
    {
        if (assetBundle != null) assetBundle.Close(unloadAllLoadedObjects);
        assetBundle = null;
        state = BundleState.UNLOADED;
    }
}
