using System.Collections.Generic;
using System.IO;
using System.Text;

namespace Platform.Files;

/// <summary>Writes bundles: mark, number of files, then path and length of each, then their bytes in the same order.</summary>
public static class BundleWriter
{
    internal const uint Mark = 0x31444E42;

    /// <param name="lead">Written before the bundle; its length is the offset to open it at.</param>
    public static void Write(string file, IReadOnlyList<(string Path, byte[] Bytes)> content, byte[]? lead = null)
    {
        using var stream = File.Create(file);
        Write(stream, content, lead);
    }

    public static void Write(Stream stream, IReadOnlyList<(string Path, byte[] Bytes)> content, byte[]? lead = null)
    {
        using BinaryWriter writer = new(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(lead ?? []);
        writer.Write(Mark);
        writer.Write(content.Count);
        foreach (var (path, bytes) in content)
        {
            writer.Write(path);
            writer.Write(bytes.Length);
        }
        foreach ((_, var bytes) in content) writer.Write(bytes);
    }
}
