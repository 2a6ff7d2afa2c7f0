using System;
using System.Linq;
using Platform.Animation;
using Platform.Core;
using Platform.Interface;

namespace Platform.Files;

/// <summary>
/// Where an asset that another one names is looked for: beside it, in the open bundles, among the built-in ones.
/// "Model#run" is one of several clips in a model, "UI/Skin#Panel" one of the sprites in a sheet.
/// </summary>
static class AssetSearch
{
    public static EngineObject? Find(IAssetSource? first, string path, Type type)
    {
        if (type == typeof(AnimClip) && path.LastIndexOf('#') is > 0 and var mark)
            return (Find(first, path[..mark], typeof(ControllerAsset)) as ControllerAsset)?.Clips.FirstOrDefault(c => c.Name == path[(mark + 1)..]);
        if (type == typeof(Sprite) && path.LastIndexOf('#') is > 0 and var cut)
            return (Find(first, path[..cut], typeof(SpriteSheet)) as SpriteSheet)?.Find(path[(cut + 1)..]);
        if (first is Bundle own && own.LoadPath(path, type) is { } near) return near;
        foreach (var bundle in Bundle.All)
            if (!ReferenceEquals(bundle, first) && bundle.LoadPath(path, type) is { } found) return found;
        return Resources.Load(path, type);
    }
}
