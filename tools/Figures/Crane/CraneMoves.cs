/*
 * Defines the crane's clips as functions from seconds to a CranePose. Single actions string
 * postures together in a Score, which Play samples with a delay for the outer parts; loops send
 * one posture through Flap, which lays a wing beat over it. The postures below are the common
 * stock, and the clips vary them using with. SpiritCrane keys the clips by name, so the names must
 * stay unique.
 */
using Figures.Clips;

namespace Figures.Crane;

/// <summary>Down fast, up slowly; elbow, wrist and tip follow one after the other.</summary>
static class CraneMoves
{
    static readonly CranePose hover = new() { Legs = V(-8, 14, 0), Neck = V(0, -4, 0) };
    /// <summary>
    /// Pitches add up from body to neck to head: 52 + 34 - 66 leaves the head only 20 degrees nose
    /// down while the body lies almost flat.
    /// </summary>
    static readonly CranePose flight = new() { Turn = V(0, 52, 0), Neck = V(0, 34, 0), Head = V(0, -66, 0), Legs = V(16, 6, 0), Tail = -20, Body = V(0, .3f, 0) };
    static readonly CranePose spread = hover.Both(new(14, -10, 0, 4, 6)) with { Turn = V(0, -10, 0), Neck = V(0, -14, 0), Head = V(0, 10, 0), Body = V(0, .25f, 0) };
    static readonly CranePose folded = hover.Both(new(-58, 46, 10, -52, -40)) with { Turn = V(0, 26, 0), Neck = V(0, 60, 0), Head = V(0, 20, 0), Body = V(0, -.45f, 0), Legs = V(-30, 70, 0) };
    /// <summary>
    /// The body sinks 1.3 from its hovering height of 1.5. Whatever of the mesh then lies below the
    /// ground is lifted out by Ground.Settle after recording.
    /// </summary>
    static readonly CranePose fallen = hover with { Turn = V(14, 78, 0), Neck = V(30, 6, 0), Head = V(20, -10, 0), Legs = V(-6, 10, 0), Tail = -40, Body = V(0, -1.3f, 0), R = new(-30, 16, 0, -22, -14), L = new(-32, 6, 0, -18, -18) };
    static readonly CranePose buffet = hover.Both(new(-46, 62, 10, -18, -26)) with { Turn = V(0, 18, 0), Neck = V(0, 14, 0), Body = V(0, .1f, .25f) };
    static readonly CranePose stab = hover.Both(new(6, -34, 0, 8, 10)) with { Turn = V(0, 46, 0), Neck = V(0, 42, 0), Head = V(0, -50, 0), Body = V(0, -.1f, .7f), Legs = V(20, 0, 0) };
    /// <summary>
    /// Neck and head cancel out, so the head keeps the body's pitch of -12 while the neck draws
    /// back.
    /// </summary>
    static readonly CranePose coiled = hover.Both(new(18, -26, 0, 6, 8)) with { Turn = V(0, -12, 0), Neck = V(0, -46, 0), Head = V(0, 46, 0), Body = V(0, .2f, -.25f) };

    /// <summary>
    /// Each read builds the clips anew. Turns are mixed as plain degrees, so skill2 spins a whole
    /// round by going to 360 and has to end at 360 as well; ending at 0 would unwind the spin.
    /// </summary>
    public static IEnumerable<Clip<CranePose>> All =>
    [
        Beat("std", hover, 1.5f, 24), Beat("astd", hover with { Neck = V(0, -12, 0), Head = V(0, 8, 0) }, 1.2f, 30), Beat("run", flight, .9f, 34), Beat("arun", flight with { Turn = V(0, 62, 0), Neck = V(0, 28, 0) }, .66f, 40),
        Attack("attack1", hover with { R = new(22, -40, 0, 10, 10), L = new(-20, 20, 0, -10, -10), Turn = V(-34, 0, -12) }, hover with { R = new(-34, 74, 12, -6, -18), L = new(0, -30, 0, 0, 0), Turn = V(34, 10, 10), Body = V(0, 0, .3f) }),
        Attack("attack2", hover with { L = new(22, -40, 0, 10, 10), R = new(-20, 20, 0, -10, -10), Turn = V(34, 0, 12) }, hover with { L = new(-34, 74, 12, -6, -18), R = new(0, -30, 0, 0, 0), Turn = V(-34, 10, -10), Body = V(0, 0, .3f) }),
        Attack("attack3", coiled, stab),
        Play("skill1", From(hover).To(.34f, spread).To(.06f, spread with { Body = V(0, .3f, -.1f) }).To(.1f, buffet, Ease.Strike).To(.16f, buffet).To(.5f, hover)),
        Play("skill2", From(hover).To(.3f, coiled with { Turn = V(-40, -6, 0) }).To(.4f, spread with { Turn = V(320, 8, 0), R = new(-30, 0, 0, 0, 0), L = new(-30, 0, 0, 0, 0) }).To(.12f, stab with { Turn = V(360, 40, 0) }, Ease.Strike).To(.12f, stab with { Turn = V(360, 40, 0) }).To(.45f, hover with { Turn = V(360, 0, 0) })),
        Play("soul_start", From(hover).To(.2f, buffet).To(.4f, spread, Ease.Settle)), Beat("soul_loop", spread, 1, 9),
        Play("soul_end", From(spread).To(.16f, spread with { Body = V(0, .4f, -.2f), R = new(26, -26, 0, 8, 10), L = new(26, -26, 0, 8, 10) }).To(.12f, buffet with { Body = V(0, 0, .6f) }, Ease.Strike).To(.25f, buffet with { Body = V(0, .02f, .6f) }).To(.5f, hover)),
        Play("win", From(hover).To(.4f, coiled).To(.5f, spread with { Neck = V(0, -30, 0), Head = V(0, -20, 0) }, Ease.Settle).To(.7f, spread with { Neck = V(0, -34, 0), Head = V(0, -24, 0) }).To(.6f, hover)),
        Play("born", From(folded).To(.2f, folded with { Neck = V(0, 66, 0) }).To(.5f, spread with { Body = V(0, .4f, 0) }, Ease.Over).To(.5f, hover)),
        Play("injured", From(hover).To(.08f, hover.Both(new(10, -44, 0, 10, 10)) with { Turn = V(6, -26, 8), Neck = V(-20, -30, 0), Body = V(0, .05f, -.35f) }, Ease.Settle).To(.12f, hover.Both(new(4, -40, 0, 4, 4)) with { Turn = V(6, -22, 8), Neck = V(-16, -20, 0), Body = V(0, .02f, -.35f) }).To(.4f, hover)),
        Play("died", From(hover).To(.12f, coiled with { Turn = V(8, -34, 10), Body = V(0, .1f, -.3f) }, Ease.Settle).To(.14f, coiled with { Turn = V(8, -36, 12), Body = V(0, .1f, -.32f) })
            .To(.5f, fallen with { Neck = V(0, 10, 0), R = new(0, -10, 0, 0, 0), L = new(0, -10, 0, 0, 0) }, Ease.Strike).To(.3f, fallen, Ease.Settle).To(.5f, fallen with { Head = V(20, 0, 20) }).Hold(.3f)),
        new("stun", 1.6f, t =>
        {
            // The body circles once in a loop while the wings beat twice. Only whole rounds bring
            // the last picture back to the first.
            var a = t / 1.6f * Circle;
            return Flap(hover with { Turn = V(10 * Sin(a), 6, 10 * Cos(a)), Neck = V(20 * Sin(a - 1), 30, 14 * Cos(a - 1)), Head = V(0, 24, 10 * Sin(a)), Body = V(.1f * Sin(a), -.2f, 0) }, a * 2, 18);
        }, true),
        // Out of sight until its hero throws everything open.
        Play("preview_release", From(folded).To(.9f, folded with { Neck = V(0, 66, 0) }).To(.45f, spread with { Body = V(0, .5f, 0) }, Ease.Over).To(.2f, buffet with { Body = V(0, .55f, 0) }).To(.35f, spread with { Body = V(0, .45f, 0) }, Ease.Settle)
            .To(.4f, spread with { Body = V(0, .4f, 0), Neck = V(0, -24, 0), Head = V(0, -14, 0) }).To(.7f, hover)),
    ];

    static Score<CranePose> From(CranePose pose) => new(pose, CranePose.Mix);

    /// <summary>
    /// The strike lands at .19 + .03 + .08 = .3 seconds, and the whole attack lasts .95. Giving a
    /// posture twice holds it for that time.
    /// </summary>
    static Clip<CranePose> Attack(string name, CranePose back, CranePose strike) =>
        Play(name, From(hover).To(.19f, back).To(.03f, back).To(.08f, strike, Ease.Strike).To(.15f, strike).To(.5f, hover));

    // The tips of the wings come last.
    static Clip<CranePose> Play(string name, Score<CranePose> score) => new(name, score.Length, t =>
    {
        // Before the start At returns the first posture, so the delayed samples need no guard. At
        // the end the wrist still lags .06 seconds: after a soft return of .5 seconds it has
        // covered 96 percent of the way.
        CranePose now = score.At(t), late = score.At(t - .03f), last = score.At(t - .06f);
        return now with
        {
            R = now.R with { Elbow = late.R.Elbow, Wrist = last.R.Wrist }, L = now.L with { Elbow = late.L.Elbow, Wrist = last.L.Wrist }, Neck = late.Neck, Head = last.Head, Legs = last.Legs,
        };
    });

    /// <summary>
    /// One beat fills the loop. Short beats get more pictures a second: .66 seconds at 30 make 20
    /// pictures, 1.5 seconds at 20 make 30.
    /// </summary>
    static Clip<CranePose> Beat(string name, CranePose pose, float length, float depth) => new(name, length, t => Flap(pose, t / length * Circle, depth), true, length > 1.1f ? 20 : 30);

    static CranePose Flap(CranePose p, float a, float depth)
    {
        // Two thirds of the round go up.
        a += .5f * Sin(a);
        // Raise is highest at 0 and lowest at half a round. The shift above makes the angle run
        // 1.5 times as fast at the top and half as fast at the bottom, so the wings spend about 64
        // percent of the time in the lower half. Elbow and wrist trail by .7 and 1.3 radians.
        float raise = Cos(a), elbow = Cos(a - .7f), wrist = Cos(a - 1.3f), lift = Sin(a + .3f);
        // Taking .25 off moves the beat downwards: a depth of 24 swings the shoulder from 18 above
        // the posture to 30 below it.
        Wing Add(Wing w) => w with { Raise = w.Raise + depth * (raise - .25f), Forward = w.Forward - 6 * Sin(a), Elbow = w.Elbow + depth * .55f * (elbow - .3f), Wrist = w.Wrist + depth * .6f * (wrist - .2f), Twist = w.Twist + 8 * Sin(a) };
        // The body bobs in proportion to depth, by .06 at 24. Neck and head get opposite pitches,
        // so the head stays steady while the neck gives.
        return p with { R = Add(p.R), L = Add(p.L), Body = p.Body + V(0, .06f * depth / 24 * lift, 0), Neck = p.Neck + V(0, 3 * lift, 0), Head = p.Head - V(0, 3 * lift, 0), Legs = p.Legs + V(3 * lift, -4 * lift, 0) };
    }
}
