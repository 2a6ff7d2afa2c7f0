/*
 * Moves the eye through three shots over the painted ground, in front of the five heroes. Where
 * the eye stands is worked out anew each frame from the running time alone, so nothing is added up
 * between frames and the journey repeats by itself.
 */
using System;
using System.Numerics;
using Gallery.Basics;
using Platform.Animation;
using Platform.Core;

namespace Gallery.Look;

/// <summary>Three looks at the game's country: the opening film is taken from here.</summary>
public sealed class Journey : PaintedScene
{
    /// <summary>Seconds of the whole journey, which then begins anew.</summary>
    public const float Length = 6;

    /// <summary>
    /// The 3 must match the number of entries in shots.
    /// </summary>
    const float Shot = Length / 3;

    static readonly (Vector3 From, Vector3 To, Vector3 At)[] shots =
    [
        (new(-9, 9, 17), new(-4, 7, 15), new(0, 1, 0)),
        (new(3, 1.6f, 7.5f), new(1.2f, 1.5f, 6.6f), new(-.6f, 1.3f, 1)),
        (new(0, 2, 9), new(0, 8, 15), new(0, 1.6f, -1)),
    ];

    static readonly (string Figure, string Clip, float X, float Z, string Weapon, string Hand)[] cast =
    [
        ("Hero/Guardian", "astd", -2.6f, 1.6f, "TortoiseShield", "L"), ("Hero/BladeDancer", "astd", -1.2f, 2.6f, "ThinSword", "R"),
        ("Hero/Lancer", "astd", .3f, 2.2f, "Glaive", "R"), ("Hero/Scribe", "skill1", 1.8f, 1.4f, "GreatBrush", "R"), ("Hero/Archer", "astd", 3, .3f, "TallBow", "L"),
    ];

    public override string Title => "行旅 · what the opening film shows";

    protected override void Build()
    {
        base.Build();
        // The heroes are turned by 20, 10, 0, -10 and -20, and their clips start .17 apart so that
        // they do not move in step.
        for (var i = 0; i < cast.Length; i++)
        {
            var (path, clip, x, z, weapon, hand) = cast[i];
            Props.Figure(path, x, z, 20 - i * 10, (weapon, hand)).Get<AnimController>()!.Play(clip, 0, i * .17f);
        }
        Eye.Object.Add<EachFrame>().Show = () => Travel(Time.RealNow % Length);
        var before = Eye.Transform.Position;
        WaitUntil("it is on its way", () => Eye.Transform.Position != before);
    }

    void Travel(float time)
    {
        // At 4.5 seconds this is the shot with index 2, a quarter of its way along. Min keeps the
        // last shot should the time reach Length.
        var (from, to, at) = shots[Math.Min((int)(time / Shot), shots.Length - 1)];
        Eye.Transform.Position = Vector3.Lerp(from, to, time % Shot / Shot);
        // The direction depends on where the eye stands, so the position is set first.
        Eye.Transform.LookAt(at);
    }
}
