namespace HotFix;

/// <summary>Ages the open bundles now and then, and closes those that nobody needed for long.</summary>
public class AssetBundleUnload : Script
{
    /// <summary>In frames, as the next.</summary>
    public const int CHECK_BUNDLE_INTERVAL = 2000;
    public const int UNLOAD_BUNDLE_INTERVAL = 3003;

    readonly Dictionary<string, Bundles> unloadObjsDict = [];
    int curCheckFrame, curUnloadFrame;

    [NotStored] public bool isWork { get; private set; }

    public void SetWork(bool work) => isWork = work;
    public void AddUnloadQueue(Bundles bundle) => unloadObjsDict.TryAdd(bundle.GetBundlePath(), bundle);
    public void RemoveUnloadQueue(Bundles bundle) => unloadObjsDict.Remove(bundle.GetBundlePath());
    public void Check() => AssetBundleManager.CheckBundlesCache(1);

    public void Unload()
    {
        foreach (var bundle in unloadObjsDict.Values) AssetBundleManager.UnloadBundle(bundle, false);
        unloadObjsDict.Clear();
    }

    public void UnloadImmediate()
    {
        Unload();
        curCheckFrame = curUnloadFrame = 0;
    }

    protected override void OnUpdate()
    {
        if (!isWork) return;
        if (++curCheckFrame >= CHECK_BUNDLE_INTERVAL)
        {
            Check();
            curCheckFrame = 0;
        }
        if (++curUnloadFrame < UNLOAD_BUNDLE_INTERVAL) return;
        Unload();
        curUnloadFrame = 0;
    }

    protected override void OnDestroy() => Unload();
}
