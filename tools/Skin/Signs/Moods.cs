/*
 * Builds small heads from interchangeable eyes, mouths and extras, several drawings to a mood.
 * Pieces turns the table into named pieces; when one is painted, it sets scale, shift and tilt,
 * draws Head, and hands the same Pen to the drawing. Each helper draws on that Pen and returns it,
 * so nested calls work from the inside out and later ones cover earlier ones. Paper, Ink and Gold
 * are colours here, through the static using.
 */
using Skin.Sheets;
using static Skin.Painting.Colors;

namespace Skin.Signs;

/// <summary>The atlases "emoji" and "emoticon": a small head with a topknot, in a few drawings for each mood.</summary>
static class Moods
{
    /// <summary>
    /// Margin is counted in the head's units and leaves room for shifts, tilts and raised hands: 48
    /// + 2 * 5 = 58 units are fitted into 60, a scale of about 1.03.
    /// </summary>
    const float Size = 60, Margin = 5;
    static readonly SKColor Fair = Of("EFD3B6"), Blush = Of("D98A70"), Tear = Of("7FA6B4"), Steam = Of("B9B2A2");

    /// <summary>
    /// Points that stand twice are corners for Pen: the tail from (28,44) to the tip (24,53) and
    /// back to (20,44) has straight sides, while the rest is round.
    /// </summary>
    const string Outline = "24,2 37,5 45,15 45,28 38,39 28,44 28,44 24,53 24,53 20,44 20,44 10,39 3,28 3,15 11,5";

    /// <param name="Tilt">Degrees, clockwise.</param>
    sealed record Drawing(Action<Pen> Draw, float X = 0, float Y = 0, float Tilt = 0, SKColor? Face = null);

    /// <summary>
    /// The order counts. A drawing's position becomes the number at the end of its name, and
    /// Emoticon takes only the first mood. Glasses(Smile(Eyes(p)), 9) draws eyes, mouth and then
    /// glasses, so the glasses lie on top.
    /// </summary>
    static readonly (string Name, Drawing[] Drawings)[] all =
    [
        ("1_glasses",
        [
            new(p => Glasses(Smile(Eyes(p)), 9)),
            new(p => Glasses(Smile(p), 25)),
            new(p => Glasses(Grin(p), 25).Color(Paper, 2, "14,27 18,22").Color(Paper, 2, "27,27 31,22"), Tilt: -7),
            new(p => Glasses(Grin(p), 25).Color(Gold, 2.4f, "40,10 40,20").Color(Gold, 2.4f, "35,15 45,15"), Tilt: -7),
        ]),
        ("2_laugh",
        [
            new(p => Grin(Arches(p)), Y: 1),
            new(p => Grin(Arches(p)).Dot(7, 27, 2.4f, Tear).Dot(41, 27, 2.4f, Tear), Y: -2, Tilt: 6),
            new(p => Grin(Arches(p)).Dot(5, 23, 2, Tear).Dot(43, 23, 2, Tear), Y: -2, Tilt: -6),
        ]),
        ("3_cry",
        [
            new(p => Frown(Shut(p)).Color(Tear, 3.4f, "16,29 15,36").Color(Tear, 3.4f, "32,29 33,36")),
            new(p => Howl(Shut(p)).Color(Tear, 4.4f, "16,29 14,43").Color(Tear, 4.4f, "32,29 34,43"), Y: 1),
            new(p => Howl(Shut(p)).Color(Tear, 5, "16,29 11,39 5,44").Color(Tear, 5, "32,29 37,39 43,44"), Y: -1),
        ]),
        ("4_angry",
        [
            new(p => Frown(Glare(p)), Face: Of("E9B596")),
            new(p => Frown(Glare(p)).Color(Steam, 4, "8,15 3,10 6,5").Color(Steam, 4, "40,15 45,10 42,5"), X: -1, Face: Of("DE8F70")),
            new(p => Howl(Glare(p)).Color(Steam, 5, "7,13 1,7 6,1").Color(Steam, 5, "41,13 47,7 42,1"), X: 1, Face: Of("D5694C")),
        ]),
        ("5_love",
        [
            new(p => Smile(Cheeks(Hearts(p, 3.2f)))),
            new(p => Grin(Cheeks(Hearts(p, 4.6f))), Y: -1),
        ]),
        ("6_surprise",
        [
            new(p => Eyes(p).Ink(2.2f, "22,36 26,36")),
            new(p => Wide(p).Loop(2.4f, "24,33 27,36 24,40 21,36").Color(Vermilion, 3.6f, "42,4 41,13").Dot(40.5f, 19, 2.2f, Vermilion), Y: -3),
        ]),
        ("7_think",
        [
            new(p => Doubt(p).Dot(45, 21, 1.6f)),
            new(p => Doubt(p).Dot(45, 21, 1.6f).Dot(45, 12, 2.2f), Tilt: 4),
            new(p => Doubt(p).Color(Gold, 3.2f, "37,6 40,2 45,4 44,9 41,12 41,14").Dot(41, 19.5f, 2, Gold), Tilt: 8),
        ]),
        ("8_sleep",
        [
            new(p => Sleep(p, 1.6f).Ink(1.8f, "37,15 37,15 42,15 42,15 37,20 37,20 42,20"), Tilt: 6),
            new(p => Sleep(p, 2.6f).Ink(2.2f, "37,8 37,8 44,8 44,8 37,15 37,15 44,15"), Y: 1, Tilt: 9),
        ]),
        ("9_shy",
        [
            new(p => Cheeks(Aside(p, -1)).Ink(2.2f, "22,36 24,35 26,36"), Face: Of("F0C9AC")),
            new(p => Cheeks(Cheeks(Aside(p, 1))).Ink(2.2f, "21,36 24,37 27,36"), Y: 1, Tilt: 5, Face: Of("EBB193")),
        ]),
        ("10_sweat",
        [
            new(p => Wry(Eyes(p)).Color(Tear, 4, "38,15 39,20")),
            new(p => Wry(Eyes(p)).Color(Tear, 4.6f, "39,20 40,27")),
            new(p => Wry(Shut(p)).Color(Tear, 4, "40,29 40,36")),
        ]),
        ("11_greet",
        [
            new(p => Hand(Smile(Eyes(p)), -2)),
            new(p => Hand(Smile(Arches(p)), 3), Tilt: -3),
        ]),
        ("12_cheer",
        [
            new(p => Grin(Eyes(p)), Y: 2),
            new(p => Sparks(Grin(Arches(p)), 0), Y: -2),
            new(p => Sparks(Grin(Arches(p)), 3), Y: -3, Tilt: 4),
        ]),
    ];

    public static IEnumerable<Piece> Emoji => [Bubble, .. Pieces(all, "emoji_emoticon_")];
    /// <summary>The one that is shown on a dialogue.</summary>
    public static IEnumerable<Piece> Emoticon => Pieces(all[..1], "emoticon_");

    /// <summary>What the head over a head stands in; its tip is the lower edge.</summary>
    static Piece Bubble => new("emoji_bubble", 76, 86, (c, r) =>
    {
        // Stretches the 48 units to the width of 76; the tip at 53 then lies at about 84 of 86.
        c.Scale(76 / 48f);
        new Pen(c, Ink).Wash(Of("F4ECDA"), Outline).Loop(1.7f, Outline);
    });

    /// <summary>
    /// Numbers start at 1: the first drawing of the first mood becomes
    /// "emoji_emoticon_1_glasses_1".
    /// </summary>
    static IEnumerable<Piece> Pieces((string Name, Drawing[] Drawings)[] moods, string before) => moods.SelectMany(mood => mood.Drawings.Select((drawing, i) =>
        new Piece($"{before}{mood.Name}_{i + 1}", Size, Size, (c, r) =>
        {
            c.Scale(Size / (48 + 2 * Margin));
            c.Translate(Margin + drawing.X, Margin + drawing.Y);
            // Turns about a point near the chin, so the top of the head swings furthest.
            // Sheet.Write restores the canvas afterwards, so nothing is undone here.
            c.RotateDegrees(drawing.Tilt, 24, 40);
            var pen = new Pen(c, Ink);
            drawing.Draw(Head(pen, drawing.Face ?? Fair));
        })));

    /// <summary>
    /// Face, hair, topknot and band are laid first and the outline last, so it stays visible over
    /// them. The loop repeats the points of the face wash; change both together.
    /// </summary>
    static Pen Head(Pen p, SKColor face) => p.Wash(face, "24,12 36,16 41,28 36,40 24,44 12,40 7,28 12,16")
        .Wash(Of("35302C"), "24,9 36,13 42,26 37,24 33,17 24,19 15,17 11,24 6,26 12,13").Wash(Of("35302C"), "24,1 29,4 28,10 20,10 19,4").Color(Vermilion, 2.6f, "19,10.5 29,10.5")
        .Loop(2.2f, "24,12 36,16 41,28 36,40 24,44 12,40 7,28 12,16");

    /// <summary>
    /// Eyes stand about x = 17 and 31, which Hearts shares and the other kinds keep to closely.
    /// </summary>
    static Pen Eyes(Pen p) => p.Dot(17, 28, 2.3f).Dot(31, 28, 2.3f);
    static Pen Wide(Pen p) => p.Circle(1.8f, 17, 27, 3.8f).Circle(1.8f, 31, 27, 3.8f).Dot(17, 27, 1.4f).Dot(31, 27, 1.4f);
    /// <summary>
    /// A way of -1 puts the pupils at 15 and 29, a way of 1 at 19 and 33; the brows stay.
    /// </summary>
    static Pen Aside(Pen p, float way) => p.Dot(17 + way * 2, 29, 2.2f).Dot(31 + way * 2, 29, 2.2f).Ink(1.8f, "13,24 19,23").Ink(1.8f, "29,23 35,24");
    static Pen Arches(Pen p) => p.Ink(2.6f, "13,29 17,25 21,29").Ink(2.6f, "27,29 31,25 35,29");
    static Pen Shut(Pen p) => p.Ink(2.4f, "13,26 17,29 21,27").Ink(2.4f, "27,27 31,29 35,26");
    static Pen Glare(Pen p) => p.Ink(3, "12,22 20,26").Ink(3, "36,22 28,26").Dot(17, 29, 2).Dot(31, 29, 2);
    static Pen Doubt(Pen p) => p.Ink(2.2f, "12,24 20,23").Ink(2.2f, "28,21 35,20").Dot(18, 28, 2.2f).Dot(32, 27, 2.2f).Ink(2.2f, "20,37 25,36 28,37");
    static Pen Sleep(Pen p, float breath) => p.Ink(2.4f, "13,28 17,30 21,28").Ink(2.4f, "27,28 31,30 35,28").Circle(1.6f, 24, 37, breath);

    static Pen Smile(Pen p) => p.Ink(2.4f, "18,34 24,38 30,34");
    /// <summary>
    /// The doubled points make the corners of the mouth sharp. The light line comes last, over the
    /// dark wash.
    /// </summary>
    static Pen Grin(Pen p) => p.Wash(Of("8A3B2B"), "16,32 16,32 24,33 32,32 32,32 29,39 24,41 19,39").Loop(2, "16,32 16,32 24,33 32,32 32,32 29,39 24,41 19,39").Color(Paper, 2, "18,34 24,35 30,34");
    static Pen Frown(Pen p) => p.Ink(2.4f, "19,38 24,35 29,38");
    static Pen Howl(Pen p) => p.Wash(Of("8A3B2B"), "24,33 29,35 30,40 24,41 18,40 19,35").Loop(2, "24,33 29,35 30,40 24,41 18,40 19,35");
    static Pen Wry(Pen p) => p.Ink(2.2f, "18,36 21,35 24,37 27,35 30,36");
    static Pen Cheeks(Pen p) => p.Color(Blush, 4, "10,33 16,33").Color(Blush, 4, "32,33 38,33");

    static Pen Hearts(Pen p, float size)
    {
        foreach (var x in (float[])[17, 31])
        {
            // The lower tip and the notch stand twice to become corners. For size 5 the tip is at
            // y = 32, the notch at 25 and the tops at 22. Invariant formatting is essential: a
            // decimal comma would be read as a separator between numbers.
            FormattableString heart = $"{x},{27 + size} {x},{27 + size} {x - size},{27 - size * .2f} {x - size * .6f},{27 - size} {x},{27 - size * .4f} {x},{27 - size * .4f} {x + size * .6f},{27 - size} {x + size},{27 - size * .2f}";
            p.Wash(Vermilion, FormattableString.Invariant(heart));
        }
        return p;
    }

    /// <param name="y">Of the middle of the lenses.</param>
    static Pen Glasses(Pen p, float y)
    {
        // Lenses at 16.5 and 31.5 with radius 6 leave a gap from 22.5 to 25.5, which the bridge
        // from 22 to 26 closes. A y of 25 covers the eyes, 9 pushes the glasses up into the hair.
        foreach (var x in (float[])[16.5f, 31.5f]) p.Dot(x, y, 6).Circle(1.6f, x, y, 6.2f);
        return p.Ink(2.4f, FormattableString.Invariant($"22,{y - 1} 26,{y - 1}")).Ink(2, FormattableString.Invariant($"7,{y - 2} 11,{y}")).Ink(2, FormattableString.Invariant($"37,{y} 41,{y - 2}"));
    }

    // Four fingers up.
    static Pen Hand(Pen p, float x)
    {
        (float X, float Y)[] tips = [(36, 24), (40, 21), (44, 22), (48, 26)];
        // All ink is laid before the skin of the fingers, so no outline crosses where they join
        // the palm. Ink 5.4 wide under skin 3 wide leaves 1.2 on each side.
        foreach (var tip in tips) p.Ink(5.4f, FormattableString.Invariant($"{tip.X + x},{tip.Y} {41 + x},36"));
        p.Dot(41 + x, 36, 5.8f).Dot(41 + x, 36, 4.2f, Fair);
        // Starts 0.8 lower than the ink, which keeps a dark rim at the fingertips.
        foreach (var tip in tips) p.Color(Fair, 3, FormattableString.Invariant($"{tip.X + x},{tip.Y + .8f} {41 + x},36"));
        return p;
    }

    /// <summary>
    /// A larger out_ moves only the outer ends: the first spark runs from (7,12) to (4,8) at 0, and
    /// to (2.5,5) at 3.
    /// </summary>
    static Pen Sparks(Pen p, float out_) => p.Color(Gold, 3, FormattableString.Invariant($"7,12 {4 - out_ / 2},{8 - out_}")).Color(Vermilion, 3, FormattableString.Invariant($"41,12 {44 + out_ / 2},{8 - out_}"))
        .Color(Jade, 3, FormattableString.Invariant($"4,21 {1 - out_ / 3},20")).Color(Gold, 3, FormattableString.Invariant($"44,21 {47 + out_ / 3},20"));
}
