/*
 * Supplies the pieces for the digging game's sheet. Those made by Thing are drawn in units of
 * which 48 fill the width, while the ones to be picked up get a pale disc and a smaller sign. Sign
 * fetches its drawing from Items by name, so the same signs serve here and elsewhere. All builds
 * its pieces anew whenever it is read.
 */
using Skin.Painting;
using Skin.Sheets;
using Skin.Signs;
using static Skin.Painting.Colors;

namespace Skin.Digging;

/// <summary>What stands on the path of the digging game, and what can be picked up there.</summary>
static class Things
{
    static readonly SKColor rock = Of("9A9484"), shade = Of("6E6A5E"), bone = Of("E9E0CB"), wood = Of("8A6A4A");

    public static IEnumerable<Piece> All =>
    [
        Thing("Stone", 80, 62, p => p.Wash(rock, "2,37 2,37 5,23 13,11 23,7 33,12 41,23 46,37 46,37").Wash(shade, "31,13 41,23 46,37 46,37 28,37 28,37 26,23")
            .Loop(1.7f, "2,37 2,37 5,23 13,11 23,7 33,12 41,23 46,37 46,37").Ink(1.1f, "23,7 21,18 11,26").Ink(1.1f, "21,18 29,24 41,24").Ink(0.9f, "9,32 19,30")),
        Thing("Stump", 76, 70, p => p.Wash(wood, "5,43 5,43 12,33 13,12 13,12 24,9 35,13 35,13 36,33 44,43 44,43").Loop(1.8f, "5,43 5,43 12,33 13,12 13,12 24,9 35,13 35,13 36,33 44,43 44,43")
            .Wash(Of("D9C39A"), "13,12 24,8 35,12 24,17").Loop(1.5f, "13,12 24,8 35,12 24,17").Ink(0.9f, "19,12 25,11 29,12.5").Ink(1.1f, "19,20 18,36").Ink(1.1f, "29,20 31,38")
            .Color(Of("5F7048"), 2.6f, "35,22 42,13 40,6").Color(Of("5F7048"), 2.6f, "41,12 47,11")),
        Thing("Bones", 88, 66, p =>
        {
            // The bone colour goes over a wider ink stroke, which leaves a dark outline: 4.8
            // against 3 gives 0.9 on either side. The spine comes last and covers the feet of the
            // ribs.
            foreach (var rib in (string[])["9,36 4,20 12,6", "19,36 15,16 24,2", "30,36 29,16 38,4", "40,36 42,22 47,13"]) p.Ink(4.8f, rib).Color(bone, 3, rib);
            p.Ink(5, "3,36 24,33 46,36").Color(bone, 3.2f, "3,36 24,33 46,36");
        }),
        Thing("Stele", 62, 138, p => p.Wash(rock, "8,105 8,105 9,14 9,14 23,5 38,12 38,12 41,105 41,105").Wash(shade, "32,10 38,12 41,105 41,105 33,105 33,105")
            .Loop(2, "8,105 8,105 9,14 9,14 23,5 38,12 38,12 41,105 41,105").Ink(1.4f, "38,30 29,40 32,52 22,60").Color(Ink.Fade(0.5f), 2.6f, "16,24 26,23").Color(Ink.Fade(0.45f), 2.6f, "21,20 21,36")
            .Color(Ink.Fade(0.35f), 2.6f, "15,50 20,62").Color(Ink.Fade(0.3f), 2.6f, "26,72 17,76").Color(Ink.Fade(0.22f), 2.6f, "21,70 21,88").Ink(3, "3,105 46,105")),
        Thing("Chest", 112, 100, p => Sign(p, "Chest")),
        .. new[] { "Coin", "Pouch", "Jade", "SoulRing" }.Select(name => new Piece("shovel_" + name.ToLowerInvariant(), 58, 58, (c, r) =>
        {
            // Bare paper keeps it apart from whatever is behind.
            for (var i = 0; i < 5; i++) c.Dot(new(29, 29), 29 - i * 1.5f, Of("FFF6DC").Fade(0.22f));
            // The disc above is in the piece's own units, so the shift must follow it. A sign 48
            // wide shrinks to 44 and has 7 left on both sides, 58 in all.
            c.Translate(7, 7);
            c.Scale(44 / 48f);
            Sign(new Pen(c, Colors.Ink), name);
        })),
    ];

    /// <summary>
    /// A name that Items does not have makes First throw.
    /// </summary>
    static void Sign(Pen pen, string name) => Items.All.First(item => item.Name == name).Draw(pen);

    // Drawn 48 wide, whatever the size.
    static Piece Thing(string name, float width, float height, Action<Pen> draw) => new(name, width, height, (c, r) =>
    {
        // Height is scaled by the width too. The stone, 80 by 62, is enlarged 80 / 48 times, so
        // its lower edge lies at 37.2 in drawing units, and its foot at 37.
        c.Scale(width / 48);
        draw(new Pen(c, Colors.Ink));
    });
}
