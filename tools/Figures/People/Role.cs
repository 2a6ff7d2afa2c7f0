using Figures.Clips;

namespace Figures.People;

/// <summary>Everything that makes one person: measures, clothes, things in the hands, moves.</summary>
abstract class Role
{
    protected static readonly Vector3 Steel = Rgb("9AA0A0"), Wood = Rgb("5E4632"), Bronze = Rgb("8A7448"), White = Rgb("EFE7D6"), Jade = Rgb("7FA79A");

    /// <summary>Also the name of its folder and files.</summary>
    public string Name => GetType().Name;
    /// <summary>Folder below "Character".</summary>
    public abstract string Family { get; }
    public abstract PersonLook Look { get; }
    public virtual IReadOnlyList<Weapon> Weapons => [];
    public abstract IEnumerable<Clip<Pose>> Clips { get; }
    /// <summary>Names under which the game asks for one of the clips as well.</summary>
    public abstract IEnumerable<(string Name, string Clip)> OtherNames { get; }

    public abstract Dress Dress(Joints r);
    public abstract void Wear(Outfit o, Dress d);
}
