namespace HotFix;

/// <summary>One asset in an <see cref="AssetsManifest"/>; the numbers are places in its lists.</summary>
[Serializable]
public class AssetData
{
    public int variant;
    public int bundle;
    public int dir;
    public string name = "";
    /// <summary>Whether the game can ask for it by path.</summary>
    public bool isWriteAllResources;
}
