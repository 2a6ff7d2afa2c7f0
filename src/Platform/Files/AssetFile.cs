using System;
using Platform.Devices;

namespace Platform.Files;

/// <summary>The content of one file, and the place it came from for others that it names.</summary>
/// <param name="Path">With its extension, segments separated by "/".</param>
public sealed record AssetFile(string Path, byte[] Bytes, IAssetSource Source)
{
    /// <summary>The last segment without its extension.</summary>
    public string Name => AssetPath.WithoutExtension(AssetPath.Last(Path));

    /// <summary>A file named relative to this one; none if it does not exist.</summary>
    public byte[]? ReadBeside(string relative)
    {
        var slash = Path.LastIndexOf('/');
        return Source.Read(slash < 0 ? relative : Path[..(slash + 1)] + Uri.UnescapeDataString(relative));
    }
}
