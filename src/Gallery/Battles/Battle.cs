/*
 * Starts a fight and checks that it gets going: both sides present, somebody hurt, no two skill
 * signs alike. Build creates the Fight, and Stage and Edges read from it, so a derived scene must
 * call base.Build before using either.
 */
using System.Linq;
using Today;

namespace Gallery.Battles;

/// <summary>What the game shows: five heroes against three waves and a boss.</summary>
public class Battle : GalleryScene
{
    private protected Fight Fight { get; private set; } = null!;
    private protected Stage Stage => Fight.Stage;
    private protected Edges Edges => Fight.Edges;

    public override string Title => "云栖墨台 · a battle, played from its records";

    protected override void Build()
    {
        Fight = new();
        Do("begin", Fight.Begin);
        WaitUntil("both sides stand in the arena", () => Stage.Actors.Any(actor => actor.Info.IsMonster) && Stage.Heroes.Count() == 5);
        WaitUntil("somebody is hurt", () => Stage.Actors.Any(actor => actor.GetHp() < actor.GetMaxHp()), 20);
        Check("the skills can be told apart", () => Edges.Signs.Distinct().Count() == Edges.Signs.Count());
    }
}
