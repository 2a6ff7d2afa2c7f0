/// <summary>The sprite atlases by name, each made once and kept.</summary>
public static class AtlasManager
{
    [Unbuilt] public static UGUIAtlas? GetAtlas(string atlasName) => null;
    /// <summary>Loads it beside the game for later.</summary>
    [Unbuilt] public static void CheckAtlas(string atlasName) { }
    public static void AtlasCleanup() { }
}
