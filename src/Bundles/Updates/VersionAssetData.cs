namespace HotFix;

/// <summary>One bundle in a version list.</summary>
public class VersionAssetData
{
    public string ID { get; set; } = "";
    /// <summary>32 hexadecimal digits in capitals.</summary>
    public string Md5 { get; set; } = "";
    /// <summary>In bytes; 0 when the list doesn't tell.</summary>
    public int Size { get; set; }
}
