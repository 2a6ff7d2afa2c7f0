namespace HotFix;

/// <summary>One file on its way.</summary>
public class DowloadNode
{
    public required VersionAssetData vaData;
    public required HttpRequest httpRequest;
}
