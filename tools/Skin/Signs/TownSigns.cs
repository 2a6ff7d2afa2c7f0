/*
 * Describes small painted icons as pieces: a name, a size and an action that paints only when it
 * is called. The three lists hand their strokes to Sign, Crest or Rank, which choose the ground
 * and the pen. Each reading of a list builds its pieces anew.
 */
using Skin.Painting;
using Skin.Sheets;

namespace Skin.Signs;

/// <summary>The atlases "task", "common" and "camp": over the heads of townspeople and on the plates of statues.</summary>
static class TownSigns
{
    // To be had, to be handed in, under way.
    public static IEnumerable<Piece> Task =>
    [
        Sign("task_dialog_icon1", 48, p => p.Color(Colors.Vermilion, 11, "25,5 24,18 22,29").Dot(22, 40, 5, Colors.Vermilion)),
        Sign("task_dialog_icon2", 48, p => p.Color(Colors.Gold, 8, "13,15 18,7 29,6 35,14 31,22 24,26 23,32").Dot(23, 41, 4.5f, Colors.Gold)),
        Sign("task_dialog_icon3", 48, p => p.Dot(11, 26, 4.5f, Colors.Silk).Dot(24, 26, 4.5f, Colors.Silk).Dot(37, 26, 4.5f, Colors.Silk)),
    ];

    // A raven and a tree.
    public static IEnumerable<Piece> Common =>
    [
        Crest("common_icon_camp_h50_corvane", Colors.Blue, p => p.Ink(7, "13,18 22,20 31,27 37,37").Ink(5, "20,20 33,16 40,9").Ink(4.5f, "22,25 33,24 41,18").Ink(3, "13,18 7,21").Dot(14, 17, 3.5f)),
        Crest("common_icon_camp_h50_ildrith", Colors.Pine, p => p.Ink(4.5f, "24,41 25,30 24,20").Ink(6, "11,21 18,13 24,11 31,13 38,21").Ink(5, "15,28 21,22").Ink(5, "34,28 28,22")),
    ];

    /// <summary>
    /// One stroke for rank 1, two for 2, three for 3: the strokes have to agree with the number,
    /// which also ends the name.
    /// </summary>
    public static IEnumerable<Piece> Camp =>
    [
        Rank(1, Colors.Gold, p => p.Ink(6, "12,25 36,23")),
        Rank(2, Colors.Of("8C9291"), p => p.Ink(5, "15,18 33,17").Ink(5.5f, "11,31 37,30")),
        Rank(3, Colors.Of("A8693C"), p => p.Ink(4.5f, "14,14 34,13").Ink(4.5f, "17,24 31,23").Ink(5, "11,34 37,33")),
    ];

    static Piece Sign(string name, float size, Action<Pen> draw) => new(name, size, size, (c, r) => draw(new Pen(c, Colors.Ink)));

    static Piece Crest(string name, SKColor color, Action<Pen> draw) => new(name, 50, 50, (c, r) =>
    {
        c.Dot(new(25, 25), 23, Colors.Paper);
        // 5 wide at radius 21.5, the ring reaches from 19 to 24: it covers the rim of the disc at
        // 23 and stays inside the field of 50.
        new Brush(5, color, 3) { Dryness = 0.25f, Opacity = 1, Touch = 0.7f }.Circle(c, new(25, 25), 21.5f, -2.2f, 6.3f);
        // The strokes are laid out on a field of 48, so this brings their centre from 24 to 25.
        // Disc and ring already count in 50 and must come before it.
        c.Translate(1, 1);
        draw(new Pen(c, color));
    });

    static Piece Rank(int rank, SKColor color, Action<Pen> draw) => new($"camp_worship_leder_{rank}", 48, 48, (c, r) =>
    {
        c.Seal(r.Inset(2), color, rank);
        draw(new Pen(c, Colors.Of("FBF3E2")));
    });
}
