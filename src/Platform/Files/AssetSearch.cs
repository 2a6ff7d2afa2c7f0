using System;
using Platform.Core;

namespace Platform.Files;

/// <summary>
/// Where an asset that another one names is looked for: beside it, in the open bundles, among the built-in ones.
/// "Model#run" is one of several clips in a model, "UI/Skin#Panel" one of the sprites in a sheet.
/// </summary>
static class AssetSearch
{
    public static EngineObject? Find(IAssetSource? first, string path, Type type)
    {
        if (AssetKinds.IsPart(path, type, out var part)) return part.In(Find(first, part.Path, part.Type));
        if (first is Bundle own && own.LoadPath(path, type) is { } near) return near;
        foreach (var bundle in Bundle.All)
            if (!ReferenceEquals(bundle, first) && bundle.LoadPath(path, type) is { } found) return found;
        return Resources.Load(path, type);
    }
}
