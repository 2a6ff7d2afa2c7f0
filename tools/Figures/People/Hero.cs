using Figures.Clips;
using Figures.Shapes;

namespace Figures.People;

/// <summary>Everything that makes one hero: measures, clothes, weapons, moves.</summary>
abstract class Hero
{
    protected static readonly Vector3 Steel = Rgb("9AA0A0"), Wood = Rgb("5E4632"), Bronze = Rgb("8A7448"), White = Rgb("EFE7D6"), Jade = Rgb("7FA79A");

    /// <summary>Also the name of its folder and files.</summary>
    public string Name => GetType().Name;
    public abstract PersonLook Look { get; }
    public abstract IReadOnlyList<Weapon> Weapons { get; }
    public abstract IEnumerable<Clip<Pose>> Clips { get; }

    public abstract Dress Dress(Joints r);
    public abstract void Wear(Outfit o, Dress d);
}
