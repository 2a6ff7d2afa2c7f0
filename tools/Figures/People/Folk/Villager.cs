using Figures.Clips;

namespace Figures.People.Folk;

/// <summary>Lives in town and fights nobody, so a few moves do.</summary>
abstract class Villager : Role
{
    public override string Family => "NPC";
    protected abstract Pose Stand { get; }
    /// <summary>Units a second, for somebody of size 1.</summary>
    protected virtual float Pace => 1.4f;
    /// <summary>How far each hand goes to and fro; what is carried stays calm.</summary>
    protected virtual (float R, float L) Swing => (.16f, .16f);

    public override IEnumerable<Clip<Pose>> Clips => [Moves.Idle("std", Stand, 3.6f, 1.3f), Walk, Strolls.Greet("win", Stand)];
    public override IEnumerable<(string, string)> OtherNames => [("astd", "std"), ("born", "win")];

    protected virtual Clip<Pose> Walk => Strolls.Walk("run", Stand, Pace, Swing.R, Swing.L);

    public override Dress Dress(Joints r) => new();
}
