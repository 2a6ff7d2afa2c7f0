/*
 * Turns the tables of signs into pieces of 48 units, the square that Pen draws on, so that no
 * scaling is needed.
 */
using Skin.Painting;
using Skin.Sheets;

namespace Skin.Signs;

static class AllSigns
{
    const float Size = 48;

    public static IEnumerable<Piece> Items => Plain(Signs.Items.All);
    /// <summary>What is paid with, for pictures in texts.</summary>
    public static IEnumerable<Piece> Currencies => Items.Where(static piece => piece.Name is "Coin" or "Jade");
    public static IEnumerable<Piece> Skills => Plain(Signs.Skills.All);

    /// <summary>
    /// The prefix Signs is needed, since Buffs alone would mean this property. The seal goes first,
    /// as ground for the pale sign.
    /// </summary>
    public static IEnumerable<Piece> Buffs => Signs.Buffs.All.Select(s => new Piece(s.Name, Size, Size, (c, r) =>
    {
        Signs.Buffs.Ground(c, s.Helps);
        s.Draw(new Pen(c, Colors.Of("FBF3E2")));
    }));

    static IEnumerable<Piece> Plain((string Name, Action<Pen> Draw)[] signs) => signs.Select(s => new Piece(s.Name, Size, Size, (c, r) => s.Draw(new Pen(c, Colors.Ink))));
}
