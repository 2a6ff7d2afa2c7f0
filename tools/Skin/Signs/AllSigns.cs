namespace Skin.Signs;

using Skin.Painting;
using Skin.Sheets;

static class AllSigns
{
    const float Size = 48;

    public static IEnumerable<Piece> Items => Signs.Items.All.Select(s => new Piece(s.Name, Size, Size, (c, r) => s.Draw(new Pen(c, Colors.Ink))));
    public static IEnumerable<Piece> Skills => Signs.Skills.All.Select(s => new Piece(s.Name, Size, Size, (c, r) => s.Draw(new Pen(c, Colors.Ink))));

    public static IEnumerable<Piece> Buffs => Signs.Buffs.All.Select(s => new Piece(s.Name, Size, Size, (c, r) =>
    {
        Signs.Buffs.Ground(c, s.Helps);
        s.Draw(new Pen(c, Colors.Of("FBF3E2")));
    }));
}
