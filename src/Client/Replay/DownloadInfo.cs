public struct DownloadInfo
{
    /// <summary>The kept battle's path on the server.</summary>
    public string? fileName;
    public int videoType;
}
