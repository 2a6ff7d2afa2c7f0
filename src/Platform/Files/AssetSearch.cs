namespace Platform.Files;

using System;
using Platform.Objects;

/// <summary>Where an asset that another one names is looked for: beside it, in the open bundles, among the built-in ones.</summary>
static class AssetSearch
{
    public static EngineObject? Find(IAssetSource? first, string path, Type type)
    {
        if (first is Bundle own && own.LoadPath(path, type) is { } near) return near;
        foreach (Bundle bundle in Bundle.All)
            if (!ReferenceEquals(bundle, first) && bundle.LoadPath(path, type) is { } found) return found;
        return Resources.Load(path, type);
    }
}
