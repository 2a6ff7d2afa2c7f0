/*
 * Read turns the text of a file into a list of paths, and WarmUp later asks the asset search for
 * each of them as a shader, in the source the file came from.
 */
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Platform.Graphics;

/// <summary>Shaders to compile before they are needed: a text with one path on each line.</summary>
public sealed class ShaderCollection : EngineObject
{
    readonly List<string> paths = [];
    readonly IAssetSource source;

    ShaderCollection(IAssetSource source) => this.source = source;

    public void WarmUp()
    {
        // A missing shader only gives a warning; the rest are still looked up.
        foreach (var path in paths)
        {
            if (AssetSearch.Find(source, path, typeof(Shader)) is null) EngineLog.Warning($"{Name}: there is no shader {path}");
        }
    }

    internal static ShaderCollection Read(AssetFile file)
    {
        var result = new ShaderCollection(file.Source);
        foreach (var line in new TextAsset(file.Bytes).Text.Split('\n'))
        {
            // Trim also takes the carriage return that splitting at the newline leaves. Empty
            // lines and those starting with # are skipped.
            if (line.Trim() is { Length: > 0 } path && path[0] != '#') result.paths.Add(path);
        }
        return result;
    }
}
