namespace Skin.Painting;

static class Colors
{
    public static readonly SKColor Paper = Of("F4ECDA"), Silk = Of("6D6350"), PaleSilk = Of("B9A981"), Ink = Of("2A2421"),
        Wood = Of("4A3527"), Vermilion = Of("C4361F"), Jade = Of("1D8F78"), Gold = Of("E0A024"),
        Violet = Of("7A48B0"), Pine = Of("4E7A58"), Blue = Of("3F5877"), Rust = Of("9A4636");

    public static SKColor Of(string hex) => SKColor.Parse(hex);
    public static SKColor Fade(this SKColor color, float alpha) => color.WithAlpha((byte)(alpha * 255));
    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new((byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
            (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));
}
