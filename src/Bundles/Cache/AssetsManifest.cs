namespace HotFix;

/// <summary>What the builder of bundles put where. The game itself doesn't read it.</summary>
[Serializable]
public class AssetsManifest
{
    public string[] activeVariants = [];
    public string[] bundles = [];
    public string[] dirs = [];
    public AssetData[] assets = [];
}
