/*
 * Serves assets out of one packed file. Opening reads the table of entries and keeps a handle; the
 * bytes of an asset are read when it is asked for. A load goes from a name and type to an entry,
 * then to the asset already made for that pair, and only then to the file and AssetKinds. The
 * async calls do the file work in a task and post the rest to the frame loop, because the list of
 * open bundles and the loaded assets have no lock.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Microsoft.Win32.SafeHandles;
using Platform.Core;
using Platform.Devices;

namespace Platform.Files;

/// <summary>One file that holds many assets. They are asked for by the last segment of their path, with or without extension.</summary>
public sealed class Bundle : EngineObject, IAssetSource
{
    static readonly List<Bundle> open = [];

    readonly SafeFileHandle file;
    readonly long offset;
    readonly List<BundleEntry> entries;
    /// <summary>
    /// Names holds last segments with and without extension, paths the whole path with extension.
    /// </summary>
    readonly Dictionary<string, BundleEntry> names = [], paths = [];
    // The paths that end in a name, all without extension.
    readonly ILookup<string, string> homes;
    /// <summary>
    /// The type is part of the key, so one file loaded as two types gives two assets.
    /// </summary>
    readonly Dictionary<(string, Type), EngineObject> loaded = [];

    Bundle(string path, long offset)
    {
        this.offset = offset;
        // The table is read before the lasting handle is opened, so a broken one throws with
        // nothing left open.
        using (var stream = File.OpenRead(path)) entries = BundleEntry.ReadAll(stream, offset);
        file = File.OpenHandle(path);
        Name = Path.GetFileName(path);
        // The first entry keeps the short name: of "a/hero.png" and "b/hero.wav", "hero" means the
        // picture. Full names come second and overwrite, so an exact name wins, and the last of
        // two equal ones.
        foreach (var entry in entries) names.TryAdd(AssetPath.WithoutExtension(AssetPath.Last(entry.Path)), entry);
        foreach (var entry in entries) names[AssetPath.Last(entry.Path)] = paths[entry.Path] = entry;
        homes = entries.Select(static e => AssetPath.WithoutExtension(e.Path)).Distinct().ToLookup(AssetPath.Last);
    }

    /// <summary>
    /// Close must take the bundle out of the list, by way of Release, or this loop would not end.
    /// </summary>
    static Bundle() => FrameLoop.Resetting += static () =>
    {
        while (open.Count > 0) open[^1].Close(false);
    };

    /// <summary>In the order in which they were opened.</summary>
    public static IReadOnlyList<Bundle> All => open;

    public string[] ScenePaths => [.. entries.Select(e => e.Path).Where(p => p.EndsWith(SceneAsset.Extension, StringComparison.Ordinal))];

    /// <summary>None, after one line in the log, for a missing or broken file.</summary>
    public static Bundle? Open(string path, long offset = 0) => Register(TryOpen(path, offset));

    public static AssetRequest<Bundle> OpenAsync(string path, long offset = 0)
    {
        AssetRequest<Bundle> request = new();
        var world = FrameLoop.World;
        Task.Run(() =>
        {
            var bundle = TryOpen(path, offset);
            FrameLoop.Post(() => request.Finish(Register(bundle)), world);
        });
        return request;
    }

    public EngineObject? Load(string name) => Load(name, typeof(EngineObject));
    public T? Load<T>(string name) where T : EngineObject => (T?)Load(name, typeof(T));

    /// <summary>One name can hold several kinds, such as a picture and a sheet; the type decides.</summary>
    public EngineObject? Load(string name, Type type)
    {
        if (AssetKinds.IsPart(name, type, out var part)) return part.In(Load(part.Path, part.Type));
        return Find(name, type) is { } entry ? Load(entry, type) : null;
    }

    /// <summary>Reads and unpacks beside the game what takes long, and finishes in a later frame; at once for all else.</summary>
    public AssetRequest<EngineObject> LoadAsync(string name, Type type)
    {
        AssetRequest<EngineObject> request = new();
        var world = FrameLoop.World;
        if (AssetKinds.IsPart(name, type, out var part)) LoadAsync(part.Path, part.Type).Then(whole => request.Finish(part.In(whole)));
        else if (Find(name, type) is not { } entry) request.Finish(null);
        else if (Known(entry, type) is null && AssetKinds.HasTwoSteps(entry.Path, type)) Task.Run(() =>
        {
            AssetFile? read = null;
            object? prepared = null;
            // If reading fails, read stays null and the request ends with null; bytes count as
            // read before they are prepared.
            try { prepared = AssetKinds.Prepare(read = new(entry.Path, Read(entry), this), type); }
            // Who closes the bundle meanwhile has no more use for it.
            catch (Exception e) when (e is IOException or ObjectDisposedException) { }
            // Looks again for a known asset, since another load may have finished the same one
            // while this task ran.
            FrameLoop.Post(() => request.Finish(read is null ? null : Known(entry, type) ?? Keep(entry, type, read, prepared)), world);
        });
        else request.Finish(Load(entry, type));
        return request;
    }

    /// <summary>By its whole path without extension.</summary>
    internal EngineObject? LoadPath(string path, Type type) =>
        AssetKinds.FindFile(this, path, type) is { } found ? Load(paths[found], type) : null;

    public EngineObject[] LoadAll() => IsDestroyed ? [] : [.. entries.Select(e => Load(e, typeof(EngineObject))).OfType<EngineObject>()];

    /// <param name="withAssets">Else what was taken from it stays usable.</param>
    public void Close(bool withAssets)
    {
        // Must come before the bundle is destroyed, as Release empties the list of loaded assets.
        if (withAssets) foreach (var asset in loaded.Values) Objects.DestroyNow(asset);
        Objects.DestroyNow(this);
    }

    public IEnumerable<string> Paths(string folder) => entries.Select(e => e.Path).Where(p => p.StartsWith(folder, StringComparison.Ordinal));
    public bool Has(string path) => !IsDestroyed && paths.ContainsKey(path);
    public byte[]? Read(string path) => Has(path) ? Read(paths[path]) : null;

    protected internal override void Release()
    {
        open.Remove(this);
        loaded.Clear();
        file.Dispose();
    }

    BundleEntry? Find(string name, Type type)
    {
        if (IsDestroyed) return null;
        // A name with extension has no homes and falls through to names. For "hero", each path
        // ending in it is tried until one has a file that fits the type.
        foreach (var path in homes[name])
            if (AssetKinds.FindFile(this, path, type) is { } found) return paths[found];
        // The type plays no part here; an unknown "hero.psd" still finds what "hero" stands for.
        return names.TryGetValue(name, out var entry) || names.TryGetValue(AssetPath.WithoutExtension(name), out entry) ? entry : null;
    }

    EngineObject? Load(BundleEntry entry, Type type) => Known(entry, type) ?? Keep(entry, type, new(entry.Path, Read(entry), this));

    /// <summary>
    /// A destroyed asset counts as false, so it is read anew.
    /// </summary>
    EngineObject? Known(BundleEntry entry, Type type) => loaded.GetValueOrDefault((entry.Path, type)) is { } known && known ? known : null;

    EngineObject? Keep(BundleEntry entry, Type type, AssetFile file, object? prepared = null)
    {
        var asset = AssetKinds.Read(file, type, prepared);
        // A failed read is not remembered, so the next load tries again.
        if (asset is not null) loaded[(entry.Path, type)] = asset;
        return asset;
    }

    byte[] Read(BundleEntry entry)
    {
        var bytes = new byte[entry.Length];
        for (var at = 0; at < bytes.Length;)
        {
            // May return fewer bytes than asked, hence the loop. The position is given each time,
            // so reads in several tasks can share the handle. With offset 100, start 30 and 10
            // bytes done, it goes on at 140.
            var read = RandomAccess.Read(file, bytes.AsSpan(at), offset + entry.Start + at);
            if (read == 0) throw new EndOfStreamException($"{Name} ends inside {entry.Path}");
            at += read;
        }
        return bytes;
    }

    static Bundle? TryOpen(string path, long offset)
    {
        try { return new(AssetPath.Resolve(path), offset); }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
            EngineLog.Error($"bundle {path}: {e.Message}");
            return null;
        }
    }

    static Bundle? Register(Bundle? bundle)
    {
        if (bundle is not null) open.Add(bundle);
        return bundle;
    }
}
