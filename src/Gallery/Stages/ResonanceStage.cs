/*
 * Opens the resonance grounds with a fixed team and offers buttons that fill them, take a hero
 * away and add effects. The queued steps click these buttons and read the result from the
 * controller's positionGrid, so each check depends on the clicks before it.
 */
using System.Linq;
using System.Numerics;
using Platform.Core;
using Resonance;

namespace Gallery.Stages;

/// <summary>Heroes who grow together stand side by side.</summary>
public sealed class ResonanceStage : BuiltStage
{
    const string Team = "1003,0|1001,0|1005,0|1002,0|1004,0";

    public override string Title => "共鸣 · heroes side by side, with effects";
    protected override string Scene => "Scene_Resonance";

    static ResonanceController Grounds => ResonanceController.Inst;
    static int Count => Grounds.positionGrid.Count(static grid => !grid.IsEmpty());

    protected override void Build()
    {
        base.Build();
        Do("open it", () =>
        {
            Grounds.InitLineupHero(Team);
            Grounds.OpenResonanceScene();
        });
        Button("全员", static () => Grounds.InitLineupHero(Team));
        // Picks the first of Heroes who still has a transform on the grounds, so a further click
        // takes another one.
        Button("退一人", static () => Grounds.RemoveHero(Heroes.FirstOrDefault(static id => Grounds.GetHeroTransformByHeroId(id) != null)));
        Button("灵鹤", static () => Grounds.AddEffect("Spirit", new Vector3(0, 0, -2.5f)));
        Button("同辉", static () => Grounds.AddUIEffect("Resonance", Vector3.Zero));
        Check("five stand there", static () => Count == 5);
        Press("退一人");
        // The number alone would not do: the place at index 1 must be the empty one, which ties
        // this check to the order of both Heroes and Team.
        Check("one left", static () => Count == 4 && Grounds.positionGrid[1].IsEmpty());
        Press("全员");
        Check("he is back", static () => Count == 5);
        Press("灵鹤");
        Press("同辉");
        Check("there is light on every stand", static () => Grounds.positionGrid.All(static grid => grid.Transform.Find("Eff_Scene_Resonance") != null));
    }
}
