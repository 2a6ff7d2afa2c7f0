using System.Collections.Generic;
using System.IO;
using System.Linq;
using HotFix;

namespace Packer;

/// <summary>All that is made from one folder of content.</summary>
/// <param name="Version">Grows by 1 with each change.</param>
/// <param name="Files">How many are handed out.</param>
public sealed record Pack(int Version, int Files, long Bytes)
{
    /// <exception cref="InvalidDataException">There is no such content.</exception>
    public static Pack Make(string source, string target)
    {
        Content content = new(source);
        PackFolder folder = new(target);
        StartFolder start = new(content);
        start.Write(folder);
        Shelves shelves = new(content);
        List<(string Id, byte[] Bytes)> files = [.. Bundling.Write(shelves)];
        files.AddRange(content.Paths.Where(path => Shelves.IsFileOfItsOwn(path) && !start.Has(path)).Select(path => (path, content.Bytes(path))));
        var version = new ServerFolder(folder).Publish(files);
        File.WriteAllText(Path.Combine(target, Path.GetFileName(AssetsUtil.AssetsManifestAsset)), Records.Of(shelves));
        return new(version, files.Count, files.Sum(static file => (long)file.Bytes.Length));
    }
}
