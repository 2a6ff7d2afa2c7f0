using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security;
using System.Text;
using HotFix;
using Platform.Devices;
using Platform.Files;

namespace Packer;

/// <summary>Makes the files of all bundles, with the list of what each needs and the table that leads from a path to its bundle.</summary>
static class Bundling
{
    const string Tables = "xml/client_xml.ab";

    /// <returns>Named as the client looks for them.</returns>
    public static IEnumerable<(string Id, byte[] Bytes)> Write(Shelves shelves)
    {
        StringBuilder manifest = new();
        foreach (var bundle in shelves.Bundles)
        {
            manifest.Append($"{bundle.Key}: {string.Join(", ", shelves.NeededBy(bundle))}\n");
            var files = bundle.Select(path => (NameInside(path), IsMixed(path) ? AssetsUtil.MixBytes(shelves.Content.Bytes(path))! : shelves.Content.Bytes(path)));
            if (bundle.Key == Tables) files = files.Append(("AllResource.xml", AssetsUtil.MixBytes(Encoding.UTF8.GetBytes(AllResource(shelves)))!));
            yield return File(bundle.Key, [.. files]);
        }
        yield return File("Assets.ab", [("AssetBundleManifest.manifest", Encoding.UTF8.GetBytes(manifest.ToString()))]);
    }

    /// <summary>As callers write it; none for what is asked of its bundle directly.</summary>
    public static string? Asked(string path) => path.Split('/') switch
    {
        ["Lua" or "Shader" or "Shaders", ..] => null,
        ["Scene", _] when IsScene(path) => "Assets/" + AssetPath.WithoutExtension(path),
        // The table of films names whole files.
        ["Movie", ..] => path,
        _ => AssetPath.WithoutExtension(path),
    };

    public static bool IsScene(string path) => AssetPath.Extension(path) == ".scene";

    static string AllResource(Shelves shelves)
    {
        StringBuilder text = new("<idspace id=\"AllResource\">\n");
        var id = 0;
        foreach (var bundle in shelves.Bundles)
            foreach (var path in bundle.Select(Asked).OfType<string>().Distinct())
                text.Append($"  <row id=\"{++id}\" name=\"{SecurityElement.Escape(path)}\" bundlePath=\"{bundle.Key}\"/>\n");
        return text.Append("</idspace>\n").ToString();
    }

    static bool IsMixed(string path) => path.StartsWith("XML/", StringComparison.Ordinal);

    /// <summary>Scripts and their schemas lie side by side, whatever folder they come from.</summary>
    static string NameInside(string path)
    {
        if (!path.StartsWith("Lua/", StringComparison.Ordinal)) return path;
        var name = path["Lua/".Length..].Replace('/', '$');
        return AssetPath.Extension(name) == ".lua" ? AssetPath.WithoutExtension(name) + ".bytes" : name;
    }

    static (string, byte[]) File(string name, IReadOnlyList<(string, byte[])> files)
    {
        using MemoryStream stream = new();
        BundleWriter.Write(stream, files, new byte[AssetsUtil.ABOffset]);
        return (AssetsUtil.GetMd5(name) + AssetsUtil.AssetBundleSuffix, stream.ToArray());
    }
}
