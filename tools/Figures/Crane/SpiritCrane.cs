/*
 * Offers the crane as a figure: rig, mesh and clips are made once with it, and Take records a clip
 * on demand.
 */
using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.Crane;

/// <summary>The crane as battle soul and as the scribe's bird of jade.</summary>
sealed class SpiritCrane : IFigure
{
    readonly CraneRig rig = new(nameof(SpiritCrane));
    readonly Dictionary<string, Clip<CranePose>> clips = CraneMoves.All.ToDictionary(c => c.Name);

    public string Name => nameof(SpiritCrane);
    public string Family => "Soul";
    public float Size => 1;
    public Skeleton Skeleton => rig.Skeleton;
    public Shape Shape { get; } = CraneBody.Build();
    public IReadOnlyList<string> ClipNames => [.. clips.Keys];
    public IEnumerable<(string, string)> OtherNames => Beasts.Beast.SoulNames;
    public IEnumerable<Held> Held => [];

    /// <summary>
    /// There are no strands to swing. Settle needs the finished stances and the mesh, so it comes
    /// after recording and lifts pictures that sink too deep.
    /// </summary>
    public Take Take(string name) => Ground.Settle(Recorder.Record(clips[name], [], rig.Stand, static (_, _) => []), Shape, Skeleton);
}
