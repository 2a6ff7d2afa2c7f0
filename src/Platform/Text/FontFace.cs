using SkiaSharp;

namespace Platform.Text;

/// <summary>One typeface with its measures, as shares of the font size.</summary>
public sealed class FontFace
{
    // Measured large and without hinting, so that a line is equally long at every scale.
    const float MeasureSize = 256;
    static int lastId;

    readonly SKFont measure;

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        measure = new SKFont(typeface, MeasureSize) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        Ascent = -measure.Metrics.Ascent / MeasureSize;
        Descent = measure.Metrics.Descent / MeasureSize;
    }

    public int Id { get; } = ++lastId;
    public SKTypeface Typeface { get; }
    public float Ascent { get; }
    public float Descent { get; }

    public ushort GlyphOf(int rune) => Typeface.GetGlyph(rune);
    public float AdvanceOf(ushort glyph) => measure.GetGlyphWidths([glyph])[0] / MeasureSize;
}
