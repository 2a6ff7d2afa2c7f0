/*
 * Serves assets from a folder on disk, by paths relative to its root; a path that leads outside or
 * to no file reads as null.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Platform.Devices;

namespace Platform.Files;

public sealed class AssetFolder(string root) : IAssetSource
{
    public string Root { get; } = root;

    public bool Has(string path) => AssetPath.IsInside(path) && File.Exists(Path.Combine(Root, path));
    public byte[]? Read(string path) => Has(path) ? File.ReadAllBytes(Path.Combine(Root, path)) : null;

    public IEnumerable<string> Paths(string folder)
    {
        var full = Path.Combine(Root, folder);
        // An empty name means the whole root and so skips the inside check.
        if (folder.Length > 0 && !AssetPath.IsInside(folder) || !Directory.Exists(full)) return [];
        var files = Directory.GetFiles(full, "*", SearchOption.AllDirectories);
        for (var i = 0; i < files.Length; i++) files[i] = Path.GetRelativePath(Root, files[i]).Replace('\\', '/');
        // The file system promises no order; sorting by ordinal value gives the same list whatever
        // the machine's culture.
        Array.Sort(files, StringComparer.Ordinal);
        return files;
    }
}
