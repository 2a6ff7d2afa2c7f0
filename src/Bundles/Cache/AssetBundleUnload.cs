namespace HotFix;

/// <summary>Ages the open bundles now and then, and closes those that nobody needed for long.</summary>
[Unbuilt]
public class AssetBundleUnload : Script
{
    /// <summary>In frames, as the next.</summary>
    public const int CHECK_BUNDLE_INTERVAL = 2000;
    public const int UNLOAD_BUNDLE_INTERVAL = 3003;

    [NotStored] public bool isWork { get; private set; }

    public void SetWork(bool work) => isWork = work;
    public void AddUnloadQueue(Bundles bundle) { }
    public void RemoveUnloadQueue(Bundles bundle) { }
    public void Check() { }
    public void Unload() { }
    public void UnloadImmediate() { }
}
