namespace HotFix;

/// <summary>Finds a resource in its bundle, and opens that with all it needs.</summary>
[Unbuilt]
public static class AssetBundleManager
{
    public static void Initialize() { }
    public static void LoadManifest() { }
    /// <summary>Takes the table that names the bundle of every resource.</summary>
    public static void InitAllResources(string text) { }

    public static EngineObject? ResLoad(string path) => ResLoad(path, typeof(EngineObject));
    public static EngineObject? ResLoad(string path, Type type) => null;
    public static void ResLoadAsync(string path, Action<EngineObject?> callback) => ResLoadAsync(path, typeof(EngineObject), callback);
    public static void ResLoadAsync(string path, Type type, Action<EngineObject?> callback) => callback(null);
    /// <summary>Empty when there is no such scene.</summary>
    public static string ResLoadScene(string path) => "";

    public static Bundles? LoadBundle(string bundlePath) => null;

    /// <summary>None when the bundle is open already; the callback has run then.</summary>
    public static AssetRequest<Bundle>? LoadBundleAsync(string bundlePath, Action<Bundles?> callback)
    {
        callback(null);
        return null;
    }

    public static string[]? LoadDependencies(string assetBundleName) => null;
    public static Bundles? LoadBundleFromCache(string path) => null;
    public static string GetResLastPath(string path) => path[(path.LastIndexOf('/') + 1)..];
    public static void AddAssetRef(string name, Bundles bundle) { }

    public static void CheckBundlesCache(int count) { }
    public static void AddUnloadQueue(Bundles bundle) { }
    public static void RemoveUnloadQueue(Bundles bundle) { }
    public static void UnloadBundle(Bundles bundle, bool unloadAllLoadedObjects) { }
    public static void UnloadUnusedAssetBundle() { }
}
