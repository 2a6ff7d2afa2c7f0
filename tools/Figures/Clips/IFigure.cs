using Figures.Bones;
using Figures.Shapes;

namespace Figures.Clips;

/// <summary>A finished figure: its mesh at rest, its bones, and its clips one by one.</summary>
interface IFigure
{
    string Name { get; }
    /// <summary>Folder below "Character".</summary>
    string Family { get; }
    float Size { get; }
    Skeleton Skeleton { get; }
    Shape Shape { get; }
    IReadOnlyList<string> ClipNames { get; }
    Take Take(string clip);
    /// <summary>Names under which the game asks for one of the clips as well.</summary>
    IEnumerable<(string Name, string Clip)> OtherNames => [];
    IEnumerable<Held> Held { get; }
}
