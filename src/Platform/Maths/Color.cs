/*
 * Does colour arithmetic in floats and reads colours from hex text. TryParse brings each accepted
 * length to one number laid out RRGGBBAA and splits that into parts; Parse wraps it and throws
 * where it returns false. The constructor and the operators don't clamp, so parts can leave 0 to
 * 1.
 */
using System;
using System.Globalization;
using System.Numerics;

namespace Platform.Maths;

/// <summary>Straight (not premultiplied) colour, each part 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0),
        Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1), Grey = new(.5f, .5f, .5f), Yellow = new(1, .92f, .016f);

    public Color WithAlpha(float alpha) => new(R, G, B, alpha);
    public Vector4 ToVector() => new(R, G, B, A);
    public static Color From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
    public static Color Lerp(Color a, Color b, float t) => From(Vector4.Lerp(a.ToVector(), b.ToVector(), Math.Clamp(t, 0, 1)));

    /// <summary>"#RGB", "#RRGGBB" or "#RRGGBBAA", with or without the hash sign.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        if (text.StartsWith("#")) text = text[1..];
        if (text.Length is not (3 or 6 or 8) ||
            !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var v)) return false;
        // Doubles each digit, since 0x11 times a digit repeats it: "F80" gives 0xFF0000 + 0x8800 +
        // 0, the same as "FF8800".
        if (text.Length == 3) v = (v >> 8) * 0x110000 + (v >> 4 & 15) * 0x1100 + (v & 15) * 0x11;
        // Shorter forms carry no alpha, so they move up a byte and become opaque; eight digits
        // already fill all 32 bits.
        if (text.Length != 8) v = v << 8 | 255;
        color = new Color((v >> 24) / 255f, (v >> 16 & 255) / 255f, (v >> 8 & 255) / 255f, (v & 255) / 255f);
        return true;
    }

    public static Color Parse(string text) => TryParse(text, out var c) ? c : throw new FormatException($"\"{text}\" is no colour");

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float f) => new(a.R * f, a.G * f, a.B * f, a.A * f);
}
