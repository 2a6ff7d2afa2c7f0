/*
 * Turns sprite text and plain pictures into sprites. ReadSheet walks the top lines of the parsed
 * text, remembers the texture named last, and has Read build a sprite from each other line and its
 * details. ReadSprite takes the same path and adds the demand for exactly one sprite. Numbers
 * reads the value lists for Read; what these methods reject ends in a FormatException.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Platform.Files;
using Platform.Graphics;
using Platform.Templates;

namespace Platform.Interface;

/// <summary>
/// Sprites as text: "texture: path", then one line for each sprite with its name, "coin: 0 0 32 32", and below it
/// "border:", "padding:" (left, bottom, right, top), "pivot:" and "density:" where they matter. Pixels count from the bottom left.
/// A ".sprite" file holds one, a ".sheet" any number. A plain picture is a sprite too.
/// </summary>
static class SpriteFile
{
    public static SpriteSheet ReadSheet(AssetFile file)
    {
        // Holds until the next texture line, so one sheet can draw on several textures. A sprite
        // line before the first texture is refused.
        Texture? texture = null;
        List<Sprite> sprites = [];
        foreach (var line in TextParser.Parse(new TextAsset(file.Bytes).Text).Children)
        {
            if (line.Key == "texture")
                texture = (Texture?)AssetSearch.Find(file.Source, line.Value ?? "", typeof(Texture))
                    ?? throw new FormatException($"line {line.Line}: there is no texture {line.Value}");
            else sprites.Add(Read(line, texture ?? throw new FormatException($"line {line.Line}: the texture comes first")));
        }
        return new SpriteSheet { Name = file.Name, Sprites = sprites };
    }

    public static Sprite ReadSprite(AssetFile file) =>
        ReadSheet(file).Sprites is [var only] ? only : throw new FormatException("must hold one sprite");

    public static Sprite Make(AssetFile file, Picture picture) => new(TextureFile.Make(file, picture), file.Name);
    public static Sprite Placeholder(string name) => new(TextureFile.Placeholder(name), name);

    static Sprite Read(TextNode line, Texture texture)
    {
        Vector4 place = Numbers(line, 4), border = default, padding = default;
        // Stays null without a pivot line, which keeps a missing pivot apart from one written as 0
        // 0.
        Vector2? pivot = null;
        float density = 1;
        // Details may come in any order, and of a repeated one the last wins. An unknown key is
        // refused instead of skipped.
        foreach (var detail in line.Children)
        {
            if (detail.Key == "border") border = Numbers(detail, 4);
            else if (detail.Key == "padding") padding = Numbers(detail, 4);
            else if (detail.Key == "pivot") pivot = new Vector2(Numbers(detail, 2).X, Numbers(detail, 2).Y);
            else if (detail.Key == "density") density = Numbers(detail, 1).X is > 0 and var d ? d : throw new FormatException($"line {detail.Line}: the density must be above 0");
            else throw new FormatException($"line {detail.Line}: a sprite has no {detail.Key}");
        }
        return new Sprite(texture, new Vector2(place.X, place.Y), new Vector2(place.Z, place.W), pivot, line.Key) { Border = border, Padding = padding, Density = density };
    }

    /// <summary>
    /// Places beyond the count stay 0, so callers read only those they asked for: X for the
    /// density, X and Y for the pivot.
    /// </summary>
    static Vector4 Numbers(TextNode line, int count)
    {
        // A missing value becomes no words and fails the count at the end; doubled spaces add no
        // empty words.
        var words = (line.Value ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Vector4 v = default;
        // Stops at four because the vector has no more places. A fifth word is not parsed but
        // still fails the count.
        for (var i = 0; i < words.Length && i < 4; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out var part)) throw new FormatException($"line {line.Line}: \"{words[i]}\" is no number");
            else v[i] = part;
        return words.Length == count ? v : throw new FormatException($"line {line.Line}: {line.Key} takes {count} numbers");
    }
}
