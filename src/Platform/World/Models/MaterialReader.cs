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

    public Material Get(int index)
    {
        if (made.TryGetValue(index, out var m)) return m;
        if (index < 0) return made[index] = new(Shader.Find("Lit")!);
        var source = data.Root.GetProperty("materials")[index];
        var hasExtras = source.TryGetProperty("extras", out var extras);
        var shader = hasExtras ? GltfData.Text(extras, "shader", "Lit") : "Lit";
        m = made[index] = new(Shader.Find(shader) ?? Shader.Find("Lit")!) { Name = GltfData.Text(source, "name") };
        if (source.TryGetProperty("pbrMetallicRoughness", out var surface))
        {
            if (GltfData.Floats(surface, "baseColorFactor") is { Length: 4 } c) m.Color = new(c[0], c[1], c[2], c[3]);
            if (surface.TryGetProperty("baseColorTexture", out var t)) m.MainTexture = TextureOf(GltfData.Int(t, "index"));
        }
        if (hasExtras) Values(m, extras);
        return m;
    }

    static void Values(Material m, JsonElement extras)
    {
        foreach (var p in extras.EnumerateObject())
        {
            if (!p.Name.StartsWith('_')) continue;
            if (p.Value.ValueKind == JsonValueKind.Number) m.Set(p.Name, p.Value.GetSingle());
            else if (GltfData.Floats(extras, p.Name) is { Length: >= 3 } v) m.Set(p.Name, new Color(v[0], v[1], v[2], v.Length > 3 ? v[3] : 1));
        }
    }

    Texture? TextureOf(int index)
    {
        if (textures.TryGetValue(index, out var t)) return t;
        var image = data.Root.GetProperty("images")[GltfData.Int(data.Root.GetProperty("textures")[index], "source", 0)];
        var bytes = GltfData.Int(image, "bufferView") is >= 0 and var view ? data.View(view).ToArray() : file.ReadBeside(GltfData.Text(image, "uri"));
        t = bytes is null ? null : TextureFile.Read(bytes, GltfData.Text(image, "name", file.Name), premultiply: false, mipmaps: true);
        if (t is not null) (t.Wrap, t.Filter) = (TextureWrap.Repeat, TextureFilter.Trilinear);
        return textures[index] = t;
    }
}
