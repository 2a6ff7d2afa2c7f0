/*
 * Packs a colour into four bytes in the order R, G, B, A and converts to and from the float form.
 */
using System;
using System.Runtime.InteropServices;

namespace Platform.Maths;

/// <summary>Colour of a vertex or pixel, as it lies in memory.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color32 White = new(255, 255, 255);

    public static Color32 Parse(string text) => Color.Parse(text);

    public static implicit operator Color32(Color c) => new(Part(c.R), Part(c.G), Part(c.B), Part(c.A));
    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);

    /// <summary>
    /// The cast cuts off, so adding a half rounds to the nearest: .5 gives 127.5 + .5 = 128.
    /// </summary>
    static byte Part(float v) => (byte)(Math.Clamp(v, 0, 1) * 255 + .5f);
}
