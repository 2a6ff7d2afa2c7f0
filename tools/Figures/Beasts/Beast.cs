/*
 * Turns one set of body numbers into a finished four-legged figure and plays its clips. The
 * constructor makes the skeleton first, then the skin weighted to its bones, then the clips, kept
 * by name. Take has a clip recorded through the rig's Stand, along with the strands and the trunk
 * capsules, and hands the result to Ground.Settle with the shape and skeleton.
 */
using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.Beasts;

/// <summary>A four-legged figure, ready to move.</summary>
sealed class Beast : IFigure
{
    /// <summary>On the stage of the menus a battle soul is asked for these.</summary>
    public static readonly (string, string)[] SoulNames = [("preview_std", "astd"), ("preview_rstd", "win"), ("preview_recall", "soul_start")];

    readonly BeastLook look;
    readonly BeastRig rig;
    readonly Dictionary<string, Clip<BeastPose>> clips;

    public Beast(string name, string family, BeastLook look, Gait run, Gait charge)
    {
        (Name, Family, this.look) = (name, family, look);
        rig = new BeastRig(name, look);
        var body = new BeastBody(rig, look);
        body.Build();
        Shape = body.Shape;
        var moves = new BeastMoves(look, run, charge);
        // Only a spirit gets preview_release. ToDictionary throws on a repeated name, so a new
        // clip needs a name of its own.
        clips = moves.All.Concat(look.Spirit ? [moves.Release] : []).ToDictionary(c => c.Name);
    }

    /// <summary>
    /// Each read builds a whole new beast, skin and clips included, so keep the result.
    /// </summary>
    public static Beast Wolf => new("InkWolf", "Monster", new() { Size = 1.1f, Leg = 1.14f, Snout = 1.15f, Waist = .108f }, Gait.Trot, Gait.Gallop);
    public static Beast Boar => new("RockBoar", "Monster", new()
    {
        Size = 1.12f, Tusks = true, Bulk = 1.45f, Hump = .2f, Leg = 1.02f, Snout = .85f, Waist = .18f, Coat = Rgb("7A6553"), Belly = Rgb("8F7C68"), Mane = Rgb("3A2E25"),
    }, Gait.Trot, Gait.Gallop with { Bend = 15, Bounce = .05f });
    public static Beast Qilin => new("Qilin", "Soul", new()
    {
        Size = 2.4f, Spirit = true, Bulk = 1.08f, Leg = 1.12f, Snout = .95f, Coat = Rgb("E9D9A8"), Belly = Rgb("F6EFD9"), Mane = Rgb("C98E2E"), Locks = 21,
    }, Gait.Trot, Gait.Gallop);

    public string Name { get; }
    public string Family { get; }
    public float Size => look.Size;
    public Skeleton Skeleton => rig.Skeleton;
    public Shape Shape { get; }
    public IReadOnlyList<string> ClipNames => [.. clips.Keys];
    public IEnumerable<(string, string)> OtherNames => Family == "Soul" ? SoulNames : [];
    public IEnumerable<Held> Held => [];

    /// <summary>
    /// A name without a clip throws here.
    /// </summary>
    public Take Take(string name) => Ground.Settle(Recorder.Record(clips[name], rig.Strands, rig.Stand, (s, _) => rig.Body(s)), Shape, Skeleton);
}
