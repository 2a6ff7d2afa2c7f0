using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.People;

/// <summary>Lies in the hand at its origin, points to +y, its edge to +z.</summary>
record Weapon(string Name, bool Right, Shape Shape)
{
    public Skeleton Skeleton { get; init; } = Still();
    /// <summary>How it moves, picture by picture, with its bearer's clip; none for what is stiff.</summary>
    public Func<Take, IReadOnlyList<Stance>>? Follow { get; init; }

    static Skeleton Still()
    {
        var s = new Skeleton();
        s.Add("Grip", -1, default);
        return s;
    }
}
