/*
 * Turns palette entries and hex strings into Skia colours, and fades and mixes them for the
 * painting code.
 */
using Looks;
using Platform.Maths;

namespace Skin.Painting;

static class Colors
{
    public static readonly SKColor Paper = Of(Palette.Sheet), Silk = Of(Palette.Silk), PaleSilk = Of(Palette.PaleSilk), Ink = Of(Palette.Ink),
        Vermilion = Of(Palette.Vermilion), Jade = Of(Palette.Jade), Gold = Of(Palette.Amber),
        Violet = Of(Palette.Violet), Pine = Of(Palette.Pine), Blue = Of(Palette.Blue), Rust = Of(Palette.FoeLife);

    static SKColor Of(Color32 color) => new(color.R, color.G, color.B);
    public static SKColor Of(string hex) => SKColor.Parse(hex);
    /// <summary>
    /// Sets the alpha and does not multiply the old one. Expects 0 to 1.
    /// </summary>
    public static SKColor Fade(this SKColor color, float alpha) => color.WithAlpha((byte)(alpha * 255));
    /// <summary>
    /// T is not limited here, so callers must keep it within 0 to 1.
    /// </summary>
    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new((byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
            (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));
}
