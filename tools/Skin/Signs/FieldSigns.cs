/*
 * Paints target rings, brushed bands, small sealed icons and single written characters. Each
 * helper makes pieces of a fixed size whose delegates draw later, when the sheet is written. Harm
 * yields a band and an icon in one colour and borrows the icon's drawing from Buffs.
 */
using Skin.Painting;
using Skin.Sheets;

namespace Skin.Signs;

/// <summary>The atlas "battle_field": marks on a target, and strokes behind the words for lasting harm.</summary>
static class FieldSigns
{
    static readonly SKColor grey = Colors.Of("8A8272");

    public static IEnumerable<Piece> All =>
    [
        Target("battle_field_targetImage1", Colors.Vermilion),
        Target("battle_field_targetImage2", grey),
        .. Harm("blood", "Bleed", "9A3324"),
        .. Harm("fire", "Burn", "C98A1E"),
        .. Harm("poison", "Poison", "7A48B0"),
        Band("battle_field_add_bg", Colors.Pine),
        Band("battle_field_remove_bg", Colors.Rust),
        Arrow("battle_field_add_icon", Colors.Pine, false),
        Arrow("battle_field_remove_icon", Colors.Rust, true),
        Word("battle_field_miss", "闪", Colors.Ink, Colors.Of("FBF3E2")),
        Word("battle_field_immune", "免", Colors.Of("D9A93C"), Colors.Ink),
    ];

    static Piece Target(string name, SKColor color) => new(name, 72, 72, (c, r) =>
    {
        // The outer ring, radius 29 and brush 7, reaches 32.5 from the middle and so stays inside
        // the 36 available.
        Vector2 middle = new(36, 36);
        new Brush(7, color, 2) { Dryness = 0.55f, Opacity = 1 }.Circle(c, middle, 29, -0.9f, 5.9f);
        new Brush(2.4f, color, 5) { Dryness = 0.2f }.Circle(c, middle, 21, 2.2f, 5.6f);
    });

    static IEnumerable<Piece> Harm(string harm, string sign, string color)
    {
        // First throws when no buff has this name; that happens while All is being read, before
        // anything is painted.
        var draw = Buffs.All.First(s => s.Name == sign).Draw;
        yield return Band($"battle_field_attack_{harm}_bg", Colors.Of(color));
        yield return new($"battle_field_attack_{harm}_icon", 28, 28, (c, r) =>
        {
            c.Seal(r.Inset(1), Colors.Of(color), 5);
            // The seal is measured in the piece's 28 units, the sign in 48, so the scale comes
            // between them. The f matters: 28 / 48 in whole numbers is 0.
            c.Scale(28 / 48f);
            draw(new Pen(c, Colors.Of("FBF3E2")));
        });
    }

    static Piece Band(string name, SKColor color) => new(name, 130, 28, (c, r) =>
    {
        // The second stroke ends at 115 instead of 127. Both ends lie right of 130 - 60 = 70,
        // outside the stretched part.
        for (var i = 0; i < 2; i++) new Brush(25 - i * 3, color, 6 + i) { Dryness = 0.5f, Opacity = 0.9f, Touch = 0.88f }.Line(c, 3, 14, 127 - i * 12, 14);
    }) { Border = new(30, 0, 60, 0) };

    static Piece Arrow(string name, SKColor color, bool isDown) => new(name, 28, 28, (c, r) =>
    {
        c.Seal(r.Inset(1), color, 5);
        // Mirrors about y = 14, so the tip at 7 lands on 21. It follows the seal, which stays
        // upright.
        if (isDown) c.Scale(1, -1, 14, 14);
        Brush brush = new(3.4f, Colors.Of("FBF3E2"), 3) { Dryness = 0.1f };
        brush.Line(c, 14, 22, 14, 7);
        brush.Line(c, 14, 7, 8, 13);
        brush.Line(c, 14, 7, 20, 13);
    });

    static Piece Word(string name, string sign, SKColor color, SKColor outline) => new(name, 40, 40, (c, r) =>
    {
        using var font = Pen.Letters(34);
        using var path = font.GetTextPath(sign, new SKPoint(3, 32));
        using var line = Paper.Line(outline, 5);
        using var fill = Paper.Fill(color);
        // Half of the line's 5 units falls outside the letter; the fill, drawn last, covers the
        // inner half. Round joins keep sharp corners from growing spikes.
        line.StrokeJoin = SKStrokeJoin.Round;
        c.DrawPath(path, line);
        c.DrawPath(path, fill);
    });
}
