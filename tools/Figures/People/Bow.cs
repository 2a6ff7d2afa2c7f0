namespace Figures.People;

using Figures.Shapes;

static class Bow
{
    public static Shape Shape { get; } = Build();

    static Shape Build()
    {
        var s = new Shape(200);
        const float h = .78f;
        s.Part().Tube([V(0, -h - .02f, -.24f), V(0, -h + .1f, -.3f), V(0, -h * .55f, -.02f), V(0, -.16f, .015f), V(0, 0, 0), V(0, .16f, .015f), V(0, h * .55f, -.02f), V(0, h - .1f, -.3f), V(0, h + .02f, -.24f)],
            [.01f, .017f, .026f, .024f, .028f, .024f, .026f, .017f, .01f], Rgb("6B3F2A"), [0], sides: 7, rings: 28);
        s.Part(.4f).Tube([V(0, -h, -.28f), V(0, h, -.28f)], [.0055f, .0055f], Rgb("3A332C"), [0], sides: 4);
        return s;
    }
}
