/*
 * Offers the dragon as a figure: rig, mesh and clips are made once with it, and Take records a
 * clip on demand.
 */
using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.Boss;

/// <summary>Lord of the ink abyss; only the front half ever leaves the mist.</summary>
sealed class InkDragon : IFigure
{
    readonly BossRig rig = new(nameof(InkDragon));
    readonly Dictionary<string, Clip<BossPose>> clips = BossMoves.All.ToDictionary(c => c.Name);

    public string Name => nameof(InkDragon);
    public string Family => "Monster";
    public float Size => 1;
    public Skeleton Skeleton => rig.Skeleton;
    public Shape Shape { get; } = BossBody.Build();
    public IReadOnlyList<string> ClipNames => [.. clips.Keys];
    public IEnumerable<Held> Held => [];

    /// <summary>
    /// The empty array gives the strands no solid body to meet. An unknown name throws.
    /// </summary>
    public Take Take(string name) => Recorder.Record(clips[name], rig.Strands, rig.Stand, static (_, _) => []);
}
