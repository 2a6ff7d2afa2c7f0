using Figures.Bones;
using Figures.Shapes;

namespace Figures.Things;

/// <summary>What lies about in the world to be gathered. Nobody holds it, and it never moves.</summary>
static class Goods
{
    public static IEnumerable<(string Name, Shape Shape)> All => [("Soot", Soot())];

    public static Skeleton Skeleton
    {
        get
        {
            var s = new Skeleton();
            s.Add("Ground", -1, default);
            return s;
        }
    }

    /// <summary>A pinch of pine soot in a dish of clay, larger than life: it must be seen from afar.</summary>
    static Shape Soot()
    {
        var s = new Shape();
        Vector3 clay = Rgb("9C6B4E"), glaze = Rgb("B98A68"), soot = Rgb("201D1D");
        static Ring At(float height, float radius, Vector3 color) => new(V(0, height, 0), V(radius, 0, 0), V(0, 0, radius), color, 0);
        s.Part().Loft([At(0, .2f, clay), At(.05f, .27f, clay), At(.17f, .4f, clay), At(.2f, .41f, glaze), At(.18f, .37f, glaze), At(.11f, .28f, glaze)], 20);
        s.Part().Blob(V(.01f, .13f, 0), V(.3f, .2f, .29f), soot, 0, radius: static d => 1 + .07f * Sin(d.X * 9 + d.Z * 5) * Cos(d.Z * 11), around: 16, down: 10);
        foreach (var (x, z, size) in ((float, float, float)[])[(.5f, .12f, .05f), (.44f, -.2f, .035f), (-.47f, .22f, .045f)]) s.Part().Blob(V(x, size * .5f, z), V(size, size * .7f, size), soot, 0, around: 7, down: 5);
        return s;
    }
}
