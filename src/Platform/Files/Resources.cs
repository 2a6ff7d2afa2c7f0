using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using Platform.Core;
using Platform.Devices;

namespace Platform.Files;

/// <summary>The assets that come with the program, by path without extension. One asset serves all who ask.</summary>
public static class Resources
{
    static readonly Dictionary<(string Path, Type Type), EngineObject> held = [];
    static readonly Dictionary<(string Path, Type Type), WeakReference<EngineObject>> released = [];
    static readonly Dictionary<(string Path, Type Type), Task<(AssetFile File, object? Prepared)>> ahead = [];
    static AssetFolder folder = new(App.ContentFolder);

    static AssetFolder Folder => folder.Root == App.ContentFolder ? folder : folder = new(App.ContentFolder);

    static Resources() => FrameLoop.Resetting += Forget;

    public static T? Load<T>(string path) where T : EngineObject => (T?)Load(path, typeof(T));

    /// <summary>None when there is no such file. "UI/Skin#Panel" is a part of one.</summary>
    public static EngineObject? Load(string path, Type type)
    {
        if (AssetKinds.IsPart(path, type, out var part)) return part.In(Load(part.Path, part.Type));
        if (Known(path, type) is { } known) return known;
        if (ahead.Remove((path, type), out var begun))
        {
            var (read, prepared) = begun.GetAwaiter().GetResult();
            return Keep(path, type, read, prepared);
        }
        return AssetKinds.FindFile(Folder, path, type) is { } file ? Keep(path, type, new(file, Folder.Read(file)!, Folder)) : null;
    }

    /// <summary>Reads and unpacks beside the game, so that the first load takes less time. There needn't be a window yet.</summary>
    public static void Prepare(string path, Type type)
    {
        var source = Folder;
        if (AssetKinds.FindFile(source, path, type) is not { } file) return;
        ahead[(path, type)] = Task.Run(() =>
        {
            AssetFile read = new(file, source.Read(file)!, source);
            return (read, AssetKinds.Prepare(read, type));
        });
    }

    /// <summary>Reads and unpacks beside the game and finishes in a later frame; at once for what is loaded.</summary>
    public static AssetRequest<EngineObject> LoadAsync(string path, Type type)
    {
        AssetRequest<EngineObject> request = new();
        var (source, world) = (Folder, FrameLoop.World);
        if (AssetKinds.IsPart(path, type, out var part)) LoadAsync(part.Path, part.Type).Then(whole => request.Finish(part.In(whole)));
        else if (Known(path, type) is { } known) request.Finish(known);
        else if (AssetKinds.FindFile(source, path, type) is not { } file) request.Finish(null);
        else Task.Run(() =>
        {
            AssetFile? read = null;
            object? prepared = null;
            try
            {
                if (source.Read(file) is { } bytes) prepared = AssetKinds.Prepare(read = new(file, bytes, source), type);
            }
            catch (Exception e) { EngineLog.Error($"{file}: {e.Message}"); }
            FrameLoop.Post(() => request.Finish(Known(path, type) ?? (read is null ? null : Keep(path, type, read, prepared))), world);
        });
        return request;
    }

    /// <summary>Everything of the type below a folder, sorted by path.</summary>
    public static List<EngineObject> LoadAll(string path, Type type)
    {
        List<EngineObject> all = [];
        foreach (var file in Folder.Paths(path))
        {
            var name = AssetPath.WithoutExtension(file);
            if ((Known(name, type) ?? Keep(name, type, new(file, Folder.Read(file)!, Folder))) is { } asset) all.Add(asset);
        }
        return all;
    }

    /// <summary>Destroys one asset; the next load reads it anew.</summary>
    public static void Release(EngineObject? asset) => Objects.DestroyNow(asset);

    /// <summary>Lets go of everything; what is still in use elsewhere stays and is found again.</summary>
    public static void ReleaseUnused()
    {
        foreach (((string, Type) key, var asset) in held)
            if (asset) released[key] = new(asset);
        held.Clear();
    }

    static EngineObject? Known(string path, Type type)
    {
        if (held.GetValueOrDefault((path, type)) is { } asset && asset) return asset;
        if (!released.Remove((path, type), out var weak) || !weak.TryGetTarget(out asset) || !asset) return null;
        return held[(path, type)] = asset;
    }

    static EngineObject? Keep(string path, Type type, AssetFile file, object? prepared = null)
    {
        var asset = AssetKinds.Read(file, type, prepared);
        if (asset is not null) held[(path, type)] = asset;
        return asset;
    }

    static void Forget()
    {
        held.Clear();
        released.Clear();
        ahead.Clear();
    }
}
