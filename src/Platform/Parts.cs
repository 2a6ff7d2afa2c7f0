/*
 * Registers, when the module loads, what lower code calls without knowing who provides it. Join
 * starts AppNews, hands delegates to Scenes and ToolPanel, and has AddKinds tell AssetKinds how
 * files of each extension are read. After that it adds two lookups for named parts inside an
 * asset, clips in a controller and sprites in a sheet.
 */
using System.Linq;
using System.Runtime.CompilerServices;
using Platform.Animation;
using Platform.Collisions;
using Platform.Core;
using Platform.Files;
using Platform.Film;
using Platform.Graphics;
using Platform.Interface;
using Platform.Sound;
using Platform.Templates;
using Platform.Text;
using Platform.World.Models;

namespace Platform;

/// <summary>Where the upper floors hang themselves into the lower ones, which don't know them. The only file that sees all of them.</summary>
static class Parts
{
#pragma warning disable CA2255 // Whatever is used first, the parts are there.
    /// <summary>
    /// The runtime calls this by itself before other code of the module runs. The method must
    /// therefore stay static, without parameters or result, and visible within the module.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Join()
    {
        AppNews.Listen();
        // An asset of another type becomes null here and doesn't throw.
        Scenes.Find = static path => AssetSearch.Find(null, path, typeof(SceneAsset)) as SceneAsset;
        ToolPanel.Pass = ToolColumn.Pass;
        AddKinds();
        // Names must match exactly; the first clip with the name wins, and null means there is
        // none.
        AssetKinds.AddPart<ControllerAsset, AnimClip>(static (model, name) => model.Clips.FirstOrDefault(c => c.Name == name));
        AssetKinds.AddPart<SpriteSheet, Sprite>(static (sheet, name) => sheet.Find(name));
    }

    // The order decides between files that differ only in their extension.
    static void AddKinds()
    {
        AssetKinds.Add(TemplateFile.ReadObject, static name => new SceneObject(name, typeof(Transform)), ".template");
        AssetKinds.Add(TemplateFile.ReadScene, static _ => new SceneAsset([]), ".scene");
        // Four registrations share .glb and .gltf, so the extension alone doesn't tell what a file
        // becomes. Here the work is split into Unpack and Make.
        AssetKinds.Add(ModelFile.Unpack, ModelFile.Make, ModelFile.Placeholder, ".glb", ".gltf");
        // ReadController already gives the finished result, so the second step only passes it on.
        AssetKinds.Add(ModelFile.ReadController, static (_, clips) => clips, null, ".glb", ".gltf");
        AssetKinds.Add(ModelFile.ReadClip, null, ".glb", ".gltf");
        AssetKinds.Add(CollisionMeshFile.Read, null, ".glb", ".gltf");
        AssetKinds.Add(ClipFile.ReadClip, static name => new AnimClip(name), ".clip");
        AssetKinds.Add(ClipFile.ReadController, static _ => new ControllerAsset(), ".controller");
        AssetKinds.Add(TextureFile.Unpack, TextureFile.Make, TextureFile.Placeholder, ".png", ".jpg", ".webp");
        AssetKinds.Add(SpriteFile.ReadSprite, SpriteFile.Placeholder, ".sprite");
        // Shares Unpack with the textures above; only Make and the placeholder differ, so one
        // picture can serve as either kind.
        AssetKinds.Add(TextureFile.Unpack, SpriteFile.Make, SpriteFile.Placeholder, ".png", ".jpg", ".webp");
        AssetKinds.Add(SpriteFile.ReadSheet, static _ => new SpriteSheet(), ".sheet");
        AssetKinds.Add(static file => new Font(file), static name => new Font(name), ".ttf", ".otf", ".ttc");
        AssetKinds.Add(MaterialFile.Read, MaterialFile.Placeholder, ".material");
        AssetKinds.Add(static file => Shader.Load(new TextAsset(file.Bytes).Text, file.Path), null, ".shader");
        AssetKinds.Add(ShaderCollection.Read, null, ".shaders");
        AssetKinds.Add(static file => new BundleManifest(new TextAsset(file.Bytes).Text), null, ".manifest");
        AssetKinds.Add(static file => WaveFile.Read(file.Bytes), null, ".wav");
        AssetKinds.Add(static file => new FilmClip(file.Bytes), null, ".film", ".usm");
        AssetKinds.Add(static file => new TextAsset(file.Bytes), null, ".txt", ".bytes", ".xml", ".csv", ".json", ".lua", ".pb");
    }
}
