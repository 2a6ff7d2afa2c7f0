/*
 * Holds the buff signs as data: a name, whether it helps, and a delegate that draws on the Pen's
 * square of 48 units. The delegates draw lines and dots only; whoever calls them paints the ground
 * first and chooses the pen's colour. AllSigns puts them on Ground, FieldSigns on smaller seals of
 * its own.
 */
using Skin.Painting;

namespace Skin.Signs;

/// <summary>Carved out of a seal: green ones help, rusty ones harm.</summary>
static class Buffs
{
    /// <summary>
    /// Bleed, Burn and Poison must keep their names, since FieldSigns looks them up and fails
    /// without a match. Points lie between 7 and 42, clear of the seal's edge at 2 and 46.
    /// </summary>
    public static readonly (string Name, bool Helps, Action<Pen> Draw)[] All =
    [
        ("Attack", true, p => p.Ink(4, "37,9 17,29").Ink(4.5f, "12,24 24,36").Ink(4.5f, "17,31 10,39").Ink(2.6f, "37,22 37,39")
            .Ink(2.6f, "32,27 37,21 42,27")),
        ("Defence", true, p => p.Loop(4, "24,8 37,13 37,26 24,40 11,26 11,13").Ink(3, "24,14 24,33").Ink(3, "16,21 32,21")),
        ("Speed", true, p => p.Ink(4, "9,12 20,24 9,36").Ink(4, "20,12 31,24 20,36").Ink(4, "31,12 42,24 31,36")),
        ("Healing", true, p => p.Ink(6, "24,10 24,38").Ink(6, "10,24 38,24")),
        ("Shield", true, p => p.Circle(4, 24, 24, 15).Ink(3, "15,20 24,14 33,20").Ink(3, "15,28 24,22 33,28").Ink(2.6f, "18,34 24,30 30,34")),
        ("Energy", true, p => p.Loop(3.6f, "24,8 33,22 35,31 24,39 13,31 15,22").Ink(3, "24,20 24,33")),
        ("Poison", false, p => p.Loop(3.6f, "24,8 34,15 34,26 29,30 29,30 29,36 19,36 19,30 19,30 14,26 14,15").Dot(20, 21, 3).Dot(28, 21, 3)
            .Ink(2.2f, "24,30 24,36")),
        ("Burn", false, p => p.Loop(4, "24,7 31,18 37,26 33,37 24,41 15,37 11,27 17,20").Ink(3.4f, "24,24 28,31 24,37 21,32")),
        ("Freeze", false, p => p.Ink(3.4f, "24,7 24,41").Ink(3.4f, "9,15 39,33").Ink(3.4f, "39,15 9,33").Ink(2.4f, "19,9 24,14 29,9")
            .Ink(2.4f, "19,39 24,34 29,39")),
        ("Stun", false, p => p.Ink(4, "24,25 28,22 26,16 17,17 14,27 21,35 33,33 38,22 33,11")),
        ("Bleed", false, p => p.Loop(3.8f, "20,8 29,22 30,31 20,37 10,31 11,22").Loop(3, "35,22 40,30 35,35 30,30")),
        ("Silence", false, p => p.Circle(4, 24, 24, 15).Ink(4, "13,35 35,13")),
        ("Slow", false, p => p.Ink(4, "39,12 28,24 39,36").Ink(4, "26,12 15,24 26,36").Ink(3.4f, "9,12 9,36")),
        ("Weak", false, p => p.Ink(4, "24,8 24,37").Ink(4, "13,26 24,38 35,26")),
    ];

    /// <summary>
    /// Has to be painted before the sign, which it would otherwise cover.
    /// </summary>
    public static void Ground(SKCanvas canvas, bool helps) => canvas.Seal(new SKRect(2, 2, 46, 46), helps ? Colors.Of("3E6B55") : Colors.Of("8A3B2B"), 5);
}
