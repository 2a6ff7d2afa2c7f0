using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

/// <summary>A round terrace above the mist: boulders along its rim, grass, a few rocks and one pine. The middle stays empty.</summary>
static class Arena
{
    public const float Radius = 7.5f;
    const int Boulders = 34;

    public static void Save(string folder)
    {
        var s = new Shape();
        for (var i = 0; i < Boulders; i++)
        {
            float angle = (i + Chance(i, 1) * .6f) * Circle / Boulders, out_ = Radius * (1 + .05f * (Chance(i, 3) - .5f));
            s.Rock(V(Cos(angle) * out_, -.72f - .3f * Chance(i, 4), Sin(angle) * out_), V(.85f + .5f * Chance(i, 5), .6f + .3f * Chance(i, 6), .65f + .3f * Chance(i, 7)), i, 90 - angle * 57.3f);
        }
        for (var i = 0; i < 46; i++)
        {
            float angle = Chance(i, 31) * Circle, out_ = 5.2f + 2 * Sqrt(Chance(i, 32));
            s.Grass(V(Cos(angle) * out_, 0, Sin(angle) * out_), .55f + .4f * Chance(i, 33), i);
        }
        s.Pine(V(9.6f, -1, -5.2f), 1.15f, -1, 5);
        s.Rock(V(-7, 0, 1.9f), V(.5f, .38f, .42f), 40);
        Files.SaveModel(folder, "Arena", "Terrace", s);
        // The grid begins at 0; the middle of the place lies at 10, 10.
        Files.SaveGrid(folder, "arena", 20, 20, static (x, y) => new Vector2(x - 10, y - 10).Length() < Radius - .7f);
    }
}
