/*
 * Turns the materials of a glTF file into the game's materials, in two stages. Unpack decodes the
 * pictures without making any texture; Get then makes a material on demand, and its texture from
 * the decoded picture. Unpack has to run before Get, because TextureOf expects an entry in the
 * pictures for each texture it is asked for. Materials and textures are kept by their index, so
 * meshes that name the same one share it.
 */
using System.Collections.Generic;
using System.Text.Json;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.World.Models;

/// <summary>Materials of a model. The extra "shader" names one of the game's own; numbers and colours beside it are its values.</summary>
sealed class MaterialReader(GltfData data, AssetFile file)
{
    readonly Dictionary<int, Material> made = [];
    readonly Dictionary<int, Texture?> textures = [];
    readonly Dictionary<int, Picture?> pictures = [];

    /// <summary>On any thread: the pictures of all materials.</summary>
    public void Unpack()
    {
        foreach (var source in GltfData.List(data.Root, "materials"))
            if (TextureIn(source) is >= 0 and var texture) pictures.TryAdd(texture, Unpack(texture));
    }

    public Material Get(int index)
    {
        if (made.TryGetValue(index, out var m)) return m;
        // Primitives without a material ask for -1 and share one plain material, kept under that
        // key.
        if (index < 0) return made[index] = new(Shader.Find("Lit")!);
        var source = data.Root.GetProperty("materials")[index];
        var hasExtras = source.TryGetProperty("extras", out var extras);
        var shader = hasExtras ? GltfData.Text(extras, "shader", "Lit") : "Lit";
        m = made[index] = new(Shader.Find(shader) ?? Shader.Find("Lit")!) { Name = GltfData.Text(source, "name") };
        if (source.TryGetProperty("pbrMetallicRoughness", out var surface))
        {
            if (GltfData.Floats(surface, "baseColorFactor") is { Length: 4 } c) m.Color = new(c[0], c[1], c[2], c[3]);
            if (TextureIn(source) is >= 0 and var texture) m.MainTexture = TextureOf(texture);
        }
        if (hasExtras) Values(m, extras);
        return m;
    }

    static void Values(Material m, JsonElement extras)
    {
        foreach (var p in extras.EnumerateObject())
        {
            // Only names with a leading underscore are values of the shader, which also passes
            // over "shader" itself.
            if (!p.Name.StartsWith('_')) continue;
            // Three numbers make an opaque colour: [1, 0.5, 0] becomes (1, 0.5, 0, 1). Shorter
            // lists are ignored.
            if (p.Value.ValueKind == JsonValueKind.Number) m.Set(p.Name, p.Value.GetSingle());
            else if (GltfData.Floats(extras, p.Name) is { Length: >= 3 } v) m.Set(p.Name, new Color(v[0], v[1], v[2], v.Length > 3 ? v[3] : 1));
        }
    }

    Texture? TextureOf(int index)
    {
        if (textures.TryGetValue(index, out var t)) return t;
        // A picture that could not be found leaves null, which is remembered like a texture.
        t = pictures[index] is { } picture ? TextureFile.Make(picture, GltfData.Text(ImageOf(index), "name", file.Name), mipmaps: true) : null;
        if (t is not null) (t.Wrap, t.Filter) = (TextureWrap.Repeat, TextureFilter.Trilinear);
        return textures[index] = t;
    }

    Picture? Unpack(int texture)
    {
        var image = ImageOf(texture);
        // The picture lies either in a buffer of the model or in a file beside it.
        var bytes = GltfData.Int(image, "bufferView") is >= 0 and var view ? data.View(view).ToArray() : file.ReadBeside(GltfData.Text(image, "uri"));
        return bytes is null ? null : TextureFile.Unpack(bytes, premultiply: false);
    }

    JsonElement ImageOf(int texture) => data.Root.GetProperty("images")[GltfData.Int(data.Root.GetProperty("textures")[texture], "source", 0)];

    static int TextureIn(JsonElement material) =>
        material.TryGetProperty("pbrMetallicRoughness", out var surface) && surface.TryGetProperty("baseColorTexture", out var t) ? GltfData.Int(t, "index") : -1;
}
