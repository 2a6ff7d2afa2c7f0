using System;
using System.Collections.Generic;
using Platform.Animation;
using Platform.Collisions;
using Platform.Core;
using Platform.Devices;
using Platform.Film;
using Platform.Graphics;
using Platform.Interface;
using Platform.Sound;
using Platform.Templates;
using Platform.Text;
using Platform.World.Models;

namespace Platform.Files;

/// <summary>Which files become which assets. Each part of the engine adds its own kinds at start.</summary>
public static class AssetKinds
{
    sealed record Kind(Type Type, string[] Extensions, Func<AssetFile, EngineObject> Read, Func<string, EngineObject>? Placeholder);

    static readonly List<Kind> kinds = [];
    static readonly HashSet<(string Path, Type Type)> reading = [];

    static AssetKinds()
    {
        Add(TemplateFile.ReadObject, static name => new SceneObject(name, typeof(Transform)), ".template");
        Add(TemplateFile.ReadScene, static _ => new SceneAsset([]), ".scene");
        Add(ModelFile.ReadObject, ModelFile.Placeholder, ".glb", ".gltf");
        Add(ModelFile.ReadController, null, ".glb", ".gltf");
        Add(ModelFile.ReadClip, null, ".glb", ".gltf");
        Add(CollisionMeshFile.Read, null, ".glb", ".gltf");
        Add(ClipFile.ReadClip, static name => new AnimClip(name), ".clip");
        Add(ClipFile.ReadController, static _ => new ControllerAsset(), ".controller");
        Add(TextureFile.Read, TextureFile.Placeholder, ".png", ".jpg", ".webp");
        Add(SpriteFile.ReadSprite, SpriteFile.Placeholder, ".sprite");
        Add(SpriteFile.ReadPicture, SpriteFile.Placeholder, ".png", ".jpg", ".webp");
        Add(SpriteFile.ReadSheet, static _ => new SpriteSheet(), ".sheet");
        Add(static file => new Font(file), static name => new Font(name), ".ttf", ".otf", ".ttc");
        Add(MaterialFile.Read, MaterialFile.Placeholder, ".material");
        Add(static file => Shader.Load(new TextAsset(file.Bytes).Text, file.Path), null, ".shader");
        Add(ShaderCollection.Read, null, ".shaders");
        Add(static file => new BundleManifest(new TextAsset(file.Bytes).Text), null, ".manifest");
        Add(static file => WaveFile.Read(file.Bytes), null, ".wav");
        Add(static file => new FilmClip(file.Bytes), null, ".film");
        Add(static file => new TextAsset(file.Bytes), null, ".txt", ".bytes", ".xml", ".csv", ".json", ".lua", ".pb");
    }

    /// <param name="placeholder">Stands in for a broken file, given its name; without one the asset is none.</param>
    public static void Add<T>(Func<AssetFile, T> read, Func<string, T>? placeholder, params string[] extensions) where T : EngineObject =>
        kinds.Add(new(typeof(T), extensions, read, placeholder));

    /// <summary>A path without extension may mean several files: the first kind that gives the type and has its file.</summary>
    internal static string? FindFile(IAssetSource source, string path, Type type)
    {
        foreach (var kind in kinds)
            if (type.IsAssignableFrom(kind.Type))
                foreach (var extension in kind.Extensions)
                    if (source.Has(path + extension)) return path + extension;
        return AssetPath.Extension(path).Length > 0 && source.Has(path) ? path : null;
    }

    /// <summary>None, after one line in the log, when the file cannot become such an asset.</summary>
    internal static EngineObject? Read(AssetFile file, Type type)
    {
        var extension = AssetPath.Extension(file.Path);
        var kind = kinds.Find(k => type.IsAssignableFrom(k.Type) && Array.IndexOf(k.Extensions, extension) >= 0);
        // Any file can be had as bytes.
        if (kind is null && type.IsAssignableFrom(typeof(TextAsset))) return new TextAsset(file.Bytes) { Name = file.Name };
        if (kind is null) return null;
        EngineObject? asset;
        if (!reading.Add((file.Path, type)))
        {
            EngineLog.Error($"{file.Path} needs itself");
            return null;
        }
        try { asset = kind.Read(file); }
        catch (Exception e)
        {
            EngineLog.Error($"{file.Path}: {e.GetType().Name}: {e.Message}");
            asset = kind.Placeholder?.Invoke(file.Name);
        }
        finally { reading.Remove((file.Path, type)); }
        if (asset is { Name: "" }) asset.Name = file.Name;
        return asset;
    }
}
