using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;

namespace Platform.Files;

/// <summary>Which files become which assets. Each part of the engine adds its own kinds at start.</summary>
public static class AssetKinds
{
    sealed record Kind(Type Type, string[] Extensions, Func<AssetFile, object>? Prepare, Func<AssetFile, object?, EngineObject> Make,
        Func<string, EngineObject>? Placeholder);

    static readonly List<Kind> kinds = [];
    static readonly Dictionary<Type, (Type Whole, Func<EngineObject, string, EngineObject?> Find)> parts = [];
    static readonly HashSet<(string Path, Type Type)> reading = [];

    /// <param name="placeholder">Stands in for a broken file, given its name; without one the asset is none.</param>
    public static void Add<T>(Func<AssetFile, T> read, Func<string, T>? placeholder, params string[] extensions) where T : EngineObject =>
        kinds.Add(new(typeof(T), extensions, null, (file, _) => read(file), placeholder));

    /// <summary>For what takes long to unpack: the first step may run on any thread and touches neither scenes nor devices.</summary>
    public static void Add<T, TData>(Func<AssetFile, TData> prepare, Func<AssetFile, TData, T> make, Func<string, T>? placeholder, params string[] extensions)
        where T : EngineObject where TData : class =>
        kinds.Add(new(typeof(T), extensions, prepare, (file, data) => make(file, (TData)data!), placeholder));

    /// <summary>"Model#run" names one of several parts inside the file "Model".</summary>
    public static void AddPart<TWhole, TPart>(Func<TWhole, string, TPart?> find) where TWhole : EngineObject where TPart : EngineObject =>
        parts[typeof(TPart)] = (typeof(TWhole), (whole, name) => find((TWhole)whole, name));

    internal static bool IsPart(string path, Type type, out AssetPart part)
    {
        part = default;
        if (path.LastIndexOf('#') is not (> 0 and var mark) || !parts.TryGetValue(type, out var way)) return false;
        part = new(path[..mark], way.Whole, path[(mark + 1)..], way.Find);
        return true;
    }

    /// <summary>A path without extension may mean several files: the first kind that gives the type and has its file.</summary>
    internal static string? FindFile(IAssetSource source, string path, Type type)
    {
        foreach (var kind in kinds)
            if (type.IsAssignableFrom(kind.Type))
                foreach (var extension in kind.Extensions)
                    if (source.Has(path + extension)) return path + extension;
        return AssetPath.Extension(path).Length > 0 && source.Has(path) ? path : null;
    }

    internal static bool HasTwoSteps(string path, Type type) => KindOf(path, type)?.Prepare is not null;

    /// <summary>On any thread: what <see cref="Read"/> then needs not do. None for kinds with one step and for broken files.</summary>
    internal static object? Prepare(AssetFile file, Type type)
    {
        try { return KindOf(file.Path, type)?.Prepare?.Invoke(file); }
        // Read meets the same fault and reports it.
        catch (Exception) { return null; }
    }

    /// <summary>None, after one line in the log, when the file cannot become such an asset.</summary>
    internal static EngineObject? Read(AssetFile file, Type type, object? prepared = null)
    {
        var kind = KindOf(file.Path, type);
        // Any file can be had as bytes.
        if (kind is null && type.IsAssignableFrom(typeof(TextAsset))) return new TextAsset(file.Bytes) { Name = file.Name };
        if (kind is null) return null;
        EngineObject? asset;
        if (!reading.Add((file.Path, type)))
        {
            EngineLog.Error($"{file.Path} needs itself");
            return null;
        }
        try { asset = kind.Make(file, prepared ?? kind.Prepare?.Invoke(file)); }
        catch (Exception e)
        {
            EngineLog.Error($"{file.Path}: {e.GetType().Name}: {e.Message}");
            asset = kind.Placeholder?.Invoke(file.Name);
        }
        finally { reading.Remove((file.Path, type)); }
        if (asset is { Name: "" }) asset.Name = file.Name;
        return asset;
    }

    static Kind? KindOf(string path, Type type)
    {
        var extension = AssetPath.Extension(path);
        return kinds.Find(k => type.IsAssignableFrom(k.Type) && Array.IndexOf(k.Extensions, extension) >= 0);
    }
}
