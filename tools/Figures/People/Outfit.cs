using Figures.Shapes;

namespace Figures.People;

/// <summary>What a person puts on over the plain body.</summary>
sealed class Outfit(PersonRig rig, Shape shape)
{
    public Joints R => rig.Rest;
    public PersonLook Look => rig.Look;
    public Shape Shape => shape;
    public Face Face { get; } = new(shape, rig.Rest);

    /// <summary>A flat band along one of the loose lines; its last point ends narrow.</summary>
    public void Ribbon(Line line, float width, Vector3 color, Vector3? colorEnd = null, float tip = .3f, float thick = .14f, Vector3 wide = default) =>
        shape.Part(.7f).Tube(line.Points, [width * .6f, width, width * .95f, width * tip], color, Held(line), wide == default ? V(0, 1, .2f) : wide, thick,
            6, 15, colorEnd, pressureEnd: .7f);

    /// <summary>A thick pointed lock along a loose line.</summary>
    public void Lock(Line line, ReadOnlySpan<float> radii, Vector3 color, float flat = .6f, Vector3 wide = default, Func<float, float, float>? radius = null) =>
        shape.Part().Tube(line.Points, radii, color, Held(line), wide, flat, 9, 14, round: false, pressureEnd: .5f, radius: radius);

    /// <summary>Four joints and a tip on a line that waves.</summary>
    public static Vector3[] Waving(Vector3 from, Vector3 way, float length, int bones, float wave = .08f, float phase = 0, float sag = .15f)
    {
        way = Unit(way);
        var side = Unit(Cross(way, Vector3.UnitY));
        var points = new Vector3[bones + 1];
        for (var i = 0; i <= bones; i++)
        {
            float t = i / (float)bones, a = phase + t * 5.5f;
            points[i] = from + way * (length * t) + (side * (Sin(a) - Sin(phase)) * .6f + Vector3.UnitY * (Cos(a) - Cos(phase)) * .6f) * wave - V(0, sag * t * t * length, 0);
        }
        return points;
    }

    Skin[] Held(Line line) => rig.Strands.First(s => ReferenceEquals(s.Line, line.Points)).Skins();
}
