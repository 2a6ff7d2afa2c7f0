/*
 * Continues the battle of the base scene through its on-screen buttons, from pause and single step
 * to victory and the next fight. The steps depend on each other: Pause and Auto are toggles, so
 * each is clicked a second time to undo the first.
 */
using System.Linq;
using System.Numerics;
using Platform.Core;

namespace Gallery.Battles;

/// <summary>The same battle, led by the buttons.</summary>
public sealed class BattleControls : Battle
{
    public override string Title => "停 步 倍 · pause, step, hurry";

    protected override void Build()
    {
        base.Build();
        float before = 0;
        Do("pause", () => Hand.Click(Edges.Pause));
        // Read in a step of its own, since the value is needed at this moment and not when the
        // scene is built.
        Do("look at the clock", () => before = Stage.Seconds);
        Do("wait a moment", () => { });
        Check("time stands still", () => Stage.Seconds == before);
        Do("one step", () => Hand.Click(Edges.Step));
        Check("one step has passed", () => Stage.Seconds > before && Stage.Seconds < before + 0.1f);
        Do("go on", () => Hand.Click(Edges.Pause));
        // With automatic casting off, a charged skill stays ready until the click below spends it.
        Do("let nobody cast for the heroes", () => Hand.Click(Edges.Auto));
        WaitUntil("a skill of the hero in front is charged", () => Edges.First.IsReady, 30);
        Do("cast it", () => Hand.Click(Edges.First));
        WaitUntil("it is spent", () => !Edges.First.IsReady);
        Do("leave it to them again", () => Hand.Click(Edges.Auto));
        Do("faster", () => Hand.Click(Edges.Faster));
        Do("and faster", () => Hand.Click(Edges.Faster));
        WaitUntil("the boss comes", () => Stage.Boss.Exists(), 60);
        WaitUntil("it has struck", () => Stage.Boss.OrNull() is { } boss && boss.GetHp() < boss.GetMaxHp() * 0.8f, 30);
        // The dead and the boss itself are left out; everyone else must be farther from its centre
        // than its radius.
        Check("nobody stands in it", () => Stage.Actors.All(f => f.Info.IsDead || f == Stage.Boss || Vector3.Distance(f.Transform.Position, Stage.Boss!.Transform.Position) > Stage.Boss.Radius));
        WaitUntil("it ends", () => Stage.Result is { }, 60);
        Check("the heroes have won", () => Stage.Standing.Any());
        // More than five actors means that someone besides the five heroes has arrived.
        WaitUntil("the next battle begins", () => Stage.Result is null && Stage.Actors.Count > 5, 15);
    }
}
