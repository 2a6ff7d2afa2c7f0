using Skin.Painting;
using Skin.Sheets;

namespace Skin.Signs;

/// <summary>Soul rings: each shows which beast left it.</summary>
static class Rings
{
    public static IEnumerable<Piece> All =>
    [
        Ring("Bear", "熊"), Ring("Tortoise", "龟"), Ring("Bat", "蝠"), Ring("Tiger", "虎"), Ring("Deer", "鹿"),
        Ring("Python", "蟒"), Ring("Falcon", "隼"), Ring("Fox", "狐"), Ring("Crane", "鹤"), Ring("Boar", "彘"),
    ];

    static Piece Ring(string name, string beast) => new(name, 48, 48, (c, r) =>
    {
        new Pen(c, Colors.Ink).Circle(5, 24, 25, 19.5f, Colors.Violet).Circle(1.4f, 24, 25, 19.5f, Colors.Paper)
            .Dot(41, 6, 2, Colors.Violet).Dot(45, 12, 1.3f, Colors.Violet).Dot(6, 6, 1.4f, Colors.Violet);
        using var font = Pen.Letters(25);
        using var ink = Paper.Fill(Colors.Ink);
        c.DrawText(beast, 24, 34, SKTextAlign.Center, font, ink);
    });
}
