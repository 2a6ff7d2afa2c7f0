/*
 * Builds a material from the parsed lines of an asset file, in one pass from top to bottom. Read
 * creates the material at the shader line and hands every line that is neither shader nor queue to
 * Set, which tells the kind of a value from its text alone. A missing shader or texture throws, so
 * no half-filled material is returned.
 */
using System;
using System.Globalization;
using Platform.Files;
using Platform.Maths;
using Platform.Templates;

namespace Platform.Graphics;

/// <summary>
/// Materials as text: "shader: Name", "queue: 3000", then the values by their names: a number, a colour ("#DB3A22"),
/// up to four numbers with blanks between them, or the path of a texture.
/// </summary>
static class MaterialFile
{
    public static Material Read(AssetFile file)
    {
        Material? m = null;
        foreach (var line in TextParser.Parse(new TextAsset(file.Bytes).Text).Children)
        {
            var value = line.Value ?? "";
            // A second shader line would start over with a new material and lose the values set so
            // far.
            if (line.Key == "shader") m = new(Shader.Find(value) ?? throw new FormatException($"line {line.Line}: there is no shader {value}")) { Name = file.Name };
            else if (m is null) throw new FormatException($"line {line.Line}: the shader comes first");
            else if (line.Key == "queue") m.Queue = int.Parse(value, CultureInfo.InvariantCulture);
            else Set(m, line, value, file);
        }
        return m ?? throw new FormatException("names no shader");
    }

    public static Material Placeholder(string name) => new(Shader.Find("Placeholder")!) { Name = name };

    static void Set(Material m, TextNode line, string value, AssetFile file)
    {
        var words = value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var v = new float[4];
        var numbers = words.Length is > 0 and <= 4;
        // Ends at the first word that is no number. "1 0.5" becomes (1, 0.5, 0, 0), while five
        // numbers are looked up as a texture path.
        for (var i = 0; numbers && i < words.Length; i++) numbers = float.TryParse(words[i], CultureInfo.InvariantCulture, out v[i]);
        if (numbers) m.Set(line.Key, new System.Numerics.Vector4(v[0], v[1], v[2], v[3]));
        else if (value.StartsWith('#') && Color.TryParse(value, out var c)) m.Set(line.Key, c);
        else m.Set(line.Key, (Texture?)AssetSearch.Find(file.Source, value, typeof(Texture)) ?? throw new FormatException($"line {line.Line}: there is no texture {value}"));
    }
}
