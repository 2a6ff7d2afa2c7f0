/*
 * Turns the finished shelves into an indented JSON list in which each file points to its bundle
 * and its folder by their positions in two lists.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using HotFix;
using Platform.Devices;

namespace Packer;

/// <summary>The list of what lies where, for people who look for a file.</summary>
static class Records
{
    /// <summary>
    /// The serializer leaves out fields unless told otherwise.
    /// </summary>
    static readonly JsonSerializerOptions readable = new() { IncludeFields = true, WriteIndented = true };

    public static string Of(Shelves shelves)
    {
        // Both lists come from the same bundles as the files below, so each lookup finds its
        // entry.
        List<string> bundles = [.. shelves.Bundles.Select(static bundle => bundle.Key)], dirs = [.. shelves.Bundles.SelectMany(static bundle => bundle).Select(Folder).Distinct()];
        AssetsManifest manifest = new()
        {
            activeVariants = [""], bundles = [.. bundles], dirs = [.. dirs],
            assets = [.. from bundle in shelves.Bundles from path in bundle select new AssetData
            {
                bundle = bundles.IndexOf(bundle.Key), dir = dirs.IndexOf(Folder(path)), name = AssetPath.Last(path), isWriteAllResources = Bundling.Asked(path) != null,
            }],
        };
        return JsonSerializer.Serialize(manifest, readable);
    }

    /// <summary>
    /// A file at the top gives an empty folder.
    /// </summary>
    static string Folder(string path) => path[..^AssetPath.Last(path).Length].TrimEnd('/');
}
