using System.Numerics;
using Gallery.Basics;
using Platform.Animation;
using Platform.Core;

namespace Gallery.Look;

/// <summary>What the story shows of the world before the first name and after the last deed: its pictures are taken from here.</summary>
public sealed class Tale : PaintedScene
{
    /// <summary>Seconds that each look lasts; then they begin anew.</summary>
    public const float Shot = 2;

    static readonly (Vector3 From, Vector3 At)[] shots =
        [(Props.Seen(0, 5.4f, 15), Props.Seen(0, 6.6f, 0)), (Props.Seen(3.2f, 1.7f, 3.4f), Props.Seen(.9f, 3.1f, -2)), (Props.Seen(-1.6f, 1.5f, 7), Props.Seen(.2f, 1.9f, 0)),
            (Props.Seen(0, 1.8f, 7.2f), Props.Seen(0, 1.4f, 0))];

    public static int Shots => shots.Length;
    public override string Title => "开篇 · what the story's pictures show";

    protected override void Build()
    {
        base.Build();
        SceneObject[] seen =
        [
            Props.Figure("Soul/SpiritCrane", 0, 0, 60), Props.Figure("Monster/InkDragon", 0, -3, 40),
            Props.Figure("Hero/Scribe", .9f, 2.6f, 160, ("GreatBrush", "R")), People(),
        ];
        seen[0].Transform.Position = Props.Seen(2.4f, 5.2f, 4);
        seen[0].Get<AnimController>()!.Play("soul_loop", 0, .3f);
        foreach (var figure in (SceneObject[])[seen[1], seen[2]]) figure.Get<AnimController>()!.Play("astd", 0, .4f);
        Eye.Object.Add<EachFrame>().Show = () =>
        {
            var now = (int)(Time.RealNow / Shot) % Shots;
            for (var i = 0; i < Shots; i++) seen[i].SetActive(i == now);
            (Eye.Transform.Position, var at) = shots[now];
            Eye.Transform.LookAt(at);
        };
        var before = Eye.Transform.Position;
        WaitUntil("it is on its way", () => Eye.Transform.Position != before);
    }

    // The town, side by side, the small ones in front, and in the middle she who gave the story's tasks.
    static SceneObject People()
    {
        (string Name, float X, float Z)[] places =
        [
            ("Digger", -3.1f, -.2f), ("FanPainter", -2.2f, .1f), ("Innkeeper", -1.3f, -.1f), ("Ferryman", -.5f, -.5f), ("Storyteller", .65f, -.4f),
            ("Drillmaster", 1.4f, -.3f), ("Maiden", 2.25f, 0), ("Porter", 3.15f, -.2f), ("Granny", .95f, .9f), ("Child", -.8f, 1.1f),
            ("Scribe", .05f, .6f),
        ];
        SceneObject all = new("People");
        foreach (var (name, x, z) in places)
        {
            var one = Props.Figure((name == "Scribe" ? "Hero/" : "NPC/") + name, x, z, -x * 5);
            one.Get<AnimController>()!.Play("std", 0, (x + 4) / 8);
            one.Transform.SetParent(all.Transform);
        }
        return all;
    }
}
