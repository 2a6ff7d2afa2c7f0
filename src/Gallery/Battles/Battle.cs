using System.Linq;
using System.Numerics;
using Gallery.World;
using Looks;
using Platform.Core;
using Platform.Files;

namespace Gallery.Battles;

/// <summary>Five heroes against three waves and a boss, shown from the records that the battle sends.</summary>
public class Battle : WorldScene
{
    const int Dungeon = 9002;

    public override string Title => "云栖墨台 · a battle, played from its records";

    protected override Vector2 Page => Templates;

    private protected Stage Stage { get; private set; } = null!;
    private protected Edges Edges { get; private set; } = null!;

    protected override void Build()
    {
        base.Build();
        Stage = new SceneObject("Stage").Add<Stage>();
        Stage.Signs = Place(Root, "Signs", 0, 0, 0, 0).Object.Add<Signs>();
        Stage.Signs.Eye = Eye;
        Stage.Spells = Stage.Object.Add<Spells>();
        Stage.Spells.Voices = Stage.Voices = Stage.Object.Add<Voices>();
        var view = Eye.Object.Add<FightCamera>();
        view.Stage = Stage;
        Edges = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Screen")!, Root.Transform).Add<Edges>();
        (Edges.Stage, Edges.View) = (Stage, view);
        var herald = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Herald")!, Root.Transform).Add<Herald>();
        (herald.Stage, herald.Place) = (Stage, Edges.PlaceName);
        Stage.Open(Dungeon, 7);
        Watch();
    }

    protected override void BuildPlace()
    {
        Eye.Object.Add<InkCamera>();
        Eye.Object.Add<SteadyHand>();
        // The middle of the walkable ground.
        Objects.Copy(Resources.Load<SceneObject>("Scene/Arena/Arena")!).Transform.Position = new(10, 0, 10);
    }

    private protected virtual void Watch()
    {
        WaitUntil("both sides stand in the arena", () => Stage.Fighters.Values.Any(f => f.IsFoe) && Stage.Fighters.Values.Count(f => !f.IsFoe) == 5);
        WaitUntil("somebody is hurt", () => Stage.Fighters.Values.Any(f => f.Hp < f.MaxHp), 20);
        Check("the skills can be told apart", () => Edges.Signs.Distinct().Count() == Edges.Signs.Count());
    }
}
