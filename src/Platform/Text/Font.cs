using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using SkiaSharp;

namespace Platform.Text;

/// <summary>Font files in order of preference. A character that none of them has comes from the default font, then from those of the system, then from the spare one.</summary>
public sealed class Font : EngineObject
{
    readonly List<FontFace> faces = [];
    readonly Dictionary<int, FontGlyph> glyphs = [];

    /// <param name="files">A file that cannot be read is logged and left out.</param>
    public Font(string name, params ReadOnlySpan<string> files)
    {
        Name = name;
        foreach (var file in files)
            if (!File.Exists(file) || !Add(File.ReadAllBytes(file))) EngineLog.Error($"font {name}: cannot read {file}");
        if (faces.Count == 0) faces.Add(SystemFace('中') ?? new FontFace(SKTypeface.Default));
    }

    /// <exception cref="FormatException">The bytes are no font.</exception>
    internal Font(AssetFile file)
    {
        Name = file.Name;
        if (!Add(file.Bytes)) throw new FormatException("is no font");
    }

    /// <summary>What texts without a font of their own use. The program sets it at start.</summary>
    public static Font Default { get => field ??= new Font("system"); set; }

    /// <summary>For signs that the machine lacks, too.</summary>
    public static Font? Spare { get; set; }

    /// <summary>Above and below the base line, as shares of the font size.</summary>
    public float Ascent => faces[0].Ascent;
    public float Descent => faces[0].Descent;

    public FontGlyph Find(int rune)
    {
        if (glyphs.TryGetValue(rune, out var known)) return known;
        return glyphs[rune] = IsInvisible(rune) ? new FontGlyph(faces[0], 0, 0) : Search(rune);
    }

    bool Add(byte[] file)
    {
        if (SKTypeface.FromData(SKData.CreateCopy(file)) is not { } typeface) return false;
        faces.Add(new FontFace(typeface));
        return true;
    }

    FontGlyph Search(int rune)
    {
        foreach (var face in faces)
            if (face.GlyphOf(rune) is > 0 and var id) return new FontGlyph(face, id, face.AdvanceOf(id));
        if (Default != this) return Default.Find(rune);
        if (SystemFace(rune) is { } found)
        {
            faces.Add(found);
            var id = found.GlyphOf(rune);
            return new FontGlyph(found, id, found.AdvanceOf(id));
        }
        if (Spare.OrNull() is { } spare && spare != this && spare.faces[0].GlyphOf(rune) is > 0 and var sign)
            return new FontGlyph(spare.faces[0], sign, spare.faces[0].AdvanceOf(sign));
        // Glyph 0 is the typeface's own sign for "missing".
        return new FontGlyph(faces[0], 0, faces[0].AdvanceOf(0));
    }

    static FontFace? SystemFace(int rune) =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, ["zh-Hans"], rune) is { } typeface ? new FontFace(typeface) : null;

    // Joiners, variation selectors and control characters take no room and show no box.
    static bool IsInvisible(int rune) => rune is >= 0xFE00 and <= 0xFE0F
        || CharUnicodeInfo.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format;
}
