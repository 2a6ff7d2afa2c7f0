using HotFix;

/// <summary>What <see cref="AssetsUtil"/> does with files, as scripts get it: only in the game's own folders.</summary>
static class AssetsUtilFront
{
    // Both become parts of paths, so scripts can only read them.
    public static string LocalAssetPath => AssetsUtil.LocalAssetPath;
    public static string streamingResPath => AssetsUtil.streamingResPath;

    public static bool DeleteAsset(string strFilePath) => AssetsUtil.DeleteAsset(PlayerFolders.Check(strFilePath));

    public static string? ReadPersistResRes(string fileName)
    {
        PlayerFolders.Check(AssetsUtil.GetLocalResPath() + fileName);
        return AssetsUtil.ReadPersistResRes(fileName);
    }

    /// <param name="data">A text: scripts have no other bytes.</param>
    public static void WriteFile(string filePath, object data) => AssetsUtil.WriteFile(PlayerFolders.Check(filePath), data);
    public static bool WriteLocalAsset(string strPath, byte[] bytes) => AssetsUtil.WriteLocalAsset(PlayerFolders.Check(strPath), bytes);
}
