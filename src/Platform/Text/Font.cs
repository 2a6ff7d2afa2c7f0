namespace Platform.Text;

using System;
using System.Collections.Generic;
using System.Globalization;
using Platform.Devices;
using Platform.Objects;
using SkiaSharp;

/// <summary>Font files in order of preference; a character that none of them has comes from the fonts of the system.</summary>
public sealed class Font : EngineObject
{
    readonly List<FontFace> faces = [];
    readonly Dictionary<int, FontGlyph> glyphs = [];

    public Font(string name, params ReadOnlySpan<string> files)
    {
        Name = name;
        foreach (string file in files)
        {
            // Read through memory: the native library takes no path outside the locale's encoding.
            using SKData? data = System.IO.File.Exists(file) ? SKData.Create(System.IO.File.OpenRead(file)) : null;
            if (data is not null && SKTypeface.FromData(data) is { } typeface) faces.Add(new FontFace(typeface));
            else EngineLog.Error($"font {name}: cannot read {file}");
        }
        if (faces.Count == 0) faces.Add(SystemFace('\u4e2d') ?? new FontFace(SKTypeface.Default));
        Ascent = faces[0].Ascent;
        Descent = faces[0].Descent;
    }

    /// <summary>What texts without a font of their own use. The program sets it at start.</summary>
    public static Font Default { get => field ??= new Font("system"); set; }

    /// <summary>Above and below the base line, as shares of the font size.</summary>
    public float Ascent { get; }
    public float Descent { get; }

    public FontGlyph Find(int rune)
    {
        if (glyphs.TryGetValue(rune, out FontGlyph known)) return known;
        return glyphs[rune] = IsInvisible(rune) ? new FontGlyph(faces[0], 0, 0) : Search(rune);
    }

    FontGlyph Search(int rune)
    {
        foreach (FontFace face in faces)
            if (face.GlyphOf(rune) is > 0 and var id) return new FontGlyph(face, id, face.AdvanceOf(id));
        if (SystemFace(rune) is { } found)
        {
            faces.Add(found);
            ushort id = found.GlyphOf(rune);
            return new FontGlyph(found, id, found.AdvanceOf(id));
        }
        // Glyph 0 is the typeface's own sign for "missing".
        return new FontGlyph(faces[0], 0, faces[0].AdvanceOf(0));
    }

    static FontFace? SystemFace(int rune) =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, ["zh-Hans"], rune) is { } typeface ? new FontFace(typeface) : null;

    // Joiners, variation selectors and control characters take no room and show no box.
    static bool IsInvisible(int rune) => rune is >= 0xFE00 and <= 0xFE0F
        || CharUnicodeInfo.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format;
}
