using Skin.Painting;
using Skin.Sheets;

namespace Skin.Signs;

/// <summary>Soul rings: each shows which beast left it. What is white here takes the colour of the ring's age.</summary>
static class Rings
{
    static readonly SKColor band = new(225, 225, 225);

    public static IEnumerable<Piece> All =>
    [
        Ring("Bear", "熊"), Ring("Tortoise", "龟"), Ring("Bat", "蝠"), Ring("Tiger", "虎"), Ring("Deer", "鹿"),
        Ring("Python", "蟒"), Ring("Falcon", "隼"), Ring("Fox", "狐"), Ring("Crane", "鹤"), Ring("Boar", "彘"),
    ];

    static Piece Ring(string name, string beast) => new(name, 48, 48, (c, r) =>
    {
        new Pen(c, Colors.Ink).Circle(5, 24, 25, 19.5f, band).Circle(1.4f, 24, 25, 19.5f, SKColors.White)
            .Dot(41, 6, 2, band).Dot(45, 12, 1.3f, band).Dot(6, 6, 1.4f, band);
        using var font = Pen.Letters(25);
        using var ink = Paper.Fill(Colors.Ink);
        c.DrawText(beast, 24, 34, SKTextAlign.Center, font, ink);
    });
}
