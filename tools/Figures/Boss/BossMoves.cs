/*
 * Makes the boss's clips from a few still poses. Most are scores: From sets the first pose, each
 * To adds seconds and the next pose, and Play samples the result as a clip. Standing, crawling,
 * stun and the middle of the soul skill are formulas instead, built from waves that fit a whole
 * number of times into their length, so they loop without a jump. Most scores begin and end in
 * guard, which lets them follow one another; a change to guard reaches nearly all of them.
 */
using Figures.Clips;

namespace Figures.Boss;

/// <summary>Weight before speed: every blow is seen coming and shakes the whole neck.</summary>
static class BossMoves
{
    /// <summary>
    /// Static fields are filled in the order they are written, so a pose has to stand below the one
    /// it is made from: stand, then guard, then the rest.
    /// </summary>
    static readonly BossPose stand = new() { HeadTurn = V(0, 10, 0), Jaw = 8 };
    static readonly BossPose guard = stand with { Chest = V(0, -.05f, .08f), Head = V(0, .08f, .06f), HeadTurn = V(0, 9, 0), Jaw = 28 };
    static readonly BossPose drawn = guard with { Chest = V(0, .1f, -.3f), Head = V(0, .35f, -.75f), HeadTurn = V(0, 24, 0), Jaw = 14 };
    static readonly BossPose snap = guard with { Chest = V(0, -.25f, .6f), ChestTurn = V(0, 6, 0), Head = V(0, -.5f, 1), HeadTurn = V(0, 8, 0), Jaw = 4 };
    static readonly BossPose roar = guard with { Chest = V(0, .25f, -.1f), ChestTurn = V(0, -10, 0), Head = V(0, .45f, -.1f), HeadTurn = V(0, -10, 0), Jaw = 40 };
    static readonly BossPose clawUp = guard with { Chest = V(.2f, .2f, -.15f), ChestTurn = V(-10, -6, 5), Head = V(.3f, .2f, -.3f), HeadTurn = V(14, 14, 0), HandR = V(-.3f, 2.3f, .1f), GripR = 60, Jaw = 30 };
    static readonly BossPose clawDown = guard with { Chest = V(-.1f, -.35f, .5f), ChestTurn = V(12, 10, -3), Head = V(-.1f, -.35f, .3f), HeadTurn = V(-6, 12, 0), HandR = V(.5f, 0, 1.3f), Jaw = 36 };
    static readonly BossPose bothUp = roar with { HandR = V(-.2f, 2.1f, .2f), HandL = V(.2f, 2.1f, .4f), GripR = 60, GripL = 60, ChestTurn = V(0, -18, 0) };
    static readonly BossPose bothDown = guard with { Chest = V(0, -.5f, .5f), ChestTurn = V(0, 14, 0), Head = V(0, -.5f, .3f), HeadTurn = V(0, 2, 0), HandR = V(.2f, 0, .9f), HandL = V(-.2f, 0, 1.1f), Jaw = 42 };
    static readonly BossPose breath = guard with { Chest = V(0, -.1f, .3f), Head = V(0, -.35f, .5f), HeadTurn = V(0, 8, 0), Jaw = 44 };

    /// <summary>
    /// Builds new clips each time it is read. The soul clips hand over in roar: soul_start ends
    /// there, the waves of soul_loop are all zero at t = 0 and again at 1, and soul_end sets out
    /// from it. In attack3 the last Chest is set after Flip, so its X is mirrored by hand, .1
    /// against -.1 in attack2. In born, Rise climbs from -5.4 to .1 and drops back with the blow.
    /// In died, the head bounces by .12 on landing, then the body sinks by 1.2 and stays down.
    /// </summary>
    public static IEnumerable<Clip<BossPose>> All =>
    [
        Idle("std", stand, 4, 1), Idle("astd", guard, 2.8f, 1.3f), Crawl("run", stand, 1.6f), Crawl("arun", guard, 1.2f),
        Attack("attack1", drawn, snap with { Jaw = 46 }, snap), Attack("attack2", clawUp, clawDown, clawDown with { Chest = V(-.1f, -.4f, .5f) }), Attack("attack3", Flip(clawUp), Flip(clawDown), Flip(clawDown) with { Chest = V(.1f, -.4f, .5f) }),
        Play("skill1", From(guard).To(.36f, bothUp).To(.06f, bothUp with { Chest = V(0, .3f, -.14f) }).To(.08f, bothDown, Ease.Strike).To(.1f, bothDown with { Chest = V(0, -.56f, .5f) }).To(.25f, bothDown).To(.7f, guard)),
        Play("skill2", From(guard).To(.42f, drawn with { ChestTurn = V(-24, 0, 0), HeadTurn = V(-26, 14, 0) }).To(.12f, breath with { ChestTurn = V(-18, 4, 0), HeadTurn = V(-22, 10, 0) }, Ease.Strike).To(.6f, breath with { ChestTurn = V(18, 4, 0), HeadTurn = V(24, 10, 0) }).To(.6f, guard)),
        Play("soul_start", From(guard).To(.3f, bothDown with { Jaw = 6 }).To(.5f, roar, Ease.Settle)),
        new("soul_loop", 1, t => roar with { Head = roar.Head + V(.02f * Sin(t * Circle * 7), .05f * Sin(t * Circle), 0), Jaw = roar.Jaw + 3 * Sin(t * Circle * 8), Chest = roar.Chest + V(0, .04f * Sin(t * Circle), 0) }, true),
        Play("soul_end", From(roar).To(.22f, drawn).To(.1f, breath with { Head = V(0, -.7f, .95f), Chest = V(0, -.3f, .6f) }, Ease.Strike).To(.5f, breath with { Head = V(0, -.66f, .93f), Chest = V(0, -.3f, .6f) }).To(.7f, guard)),
        Play("win", From(stand).To(.5f, drawn).To(.5f, roar, Ease.Settle).To(.9f, roar with { HeadTurn = V(10, -14, 4), Jaw = 44 }).To(.8f, stand)),
        Play("born", From(drawn with { Rise = -5.4f, HandR = V(0, -.4f, -.6f), HandL = V(0, -.4f, -.6f) }).To(.8f, bothUp with { Rise = .1f }, Ease.Settle).To(.12f, bothDown, Ease.Strike).To(.3f, bothDown).To(.5f, roar).To(.7f, roar with { HeadTurn = V(-8, -14, 0), Jaw = 44 }).To(.6f, guard)),
        Play("injured", From(guard).To(.09f, guard with { Chest = V(.1f, .05f, -.35f), Head = V(.45f, .3f, -.5f), HeadTurn = V(34, -14, 14), Jaw = 38 }, Ease.Settle).To(.14f, guard with { Chest = V(.1f, 0, -.35f), Head = V(.4f, .2f, -.5f), HeadTurn = V(28, -8, 12), Jaw = 32 }).To(.6f, guard)),
        Play("died", From(guard).To(.14f, roar with { Head = V(.3f, .5f, -.5f), HeadTurn = V(24, -30, 12) }, Ease.Settle).To(.5f, roar with { Head = V(-.2f, .4f, -.4f), HeadTurn = V(-20, -34, -8), Jaw = 46 }).To(.55f, Fallen, Ease.Strike)
            .To(.1f, Fallen with { Head = Fallen.Head + V(0, .12f, 0) }, Ease.Settle).To(.14f, Fallen, Ease.Strike).To(.7f, Fallen with { Jaw = 10 }).To(1.2f, Fallen with { Rise = -1.2f, Jaw = 8 })),
        new("stun", 2.2f, t =>
        {
            var a = t / 2.2f * Circle;
            // The head trails the chest by .6 of a radian and its turn by 1, so the sway runs up
            // the neck like a whip.
            return guard with { Chest = V(.15f * Sin(a), -.3f, 0), ChestTurn = V(0, 6, -4 * Sin(a)), Head = V(.4f * Sin(a - .6f), -.6f + .15f * Cos(a), .2f), HeadTurn = V(16 * Sin(a - 1), 24, -18 * Sin(a - 1)), Jaw = 26 };
        }, true, 15),
    ];

    static BossPose Fallen => guard with { Chest = V(.2f, -1.05f, .5f), ChestTurn = V(8, 14, 6), Head = V(.25f, -1.05f, .75f), HeadTurn = V(16, -6, 10), Jaw = 20, HandR = V(-.5f, -.05f, .5f), HandL = V(.6f, -.05f, .4f), GripR = 14, GripL = 14 };

    static Score<BossPose> From(BossPose pose) => new(pose, BossPose.Mix);

    /// <summary>
    /// The same pose seen in a mirror: hands and grips change sides as well as sign, while Jaw and
    /// Rise stay. A sideways field added to BossPose must be added here too, or attack3 keeps it
    /// unmirrored.
    /// </summary>
    static BossPose Flip(BossPose p) => p with
    {
        Chest = M(p.Chest), ChestTurn = T(p.ChestTurn), Head = M(p.Head), HeadTurn = T(p.HeadTurn), HandR = M(p.HandL), HandL = M(p.HandR), GripR = p.GripL, GripL = p.GripR,
    };

    static Vector3 M(Vector3 v) => V(-v.X, v.Y, v.Z);
    /// <summary>
    /// A mirror across X turns the first and third angle round and leaves the middle one: clawUp's
    /// chest (-10, -6, 5) becomes (10, -6, -5).
    /// </summary>
    static Vector3 T(Vector3 v) => V(-v.X, v.Y, -v.Z);

    /// <summary>
    /// Gives the three attacks one timing: the blow lands at .17 + .02 + .11 = .3 seconds and the
    /// clip ends at 1.22. Whatever is timed to the hit depends on these steps.
    /// </summary>
    static Clip<BossPose> Attack(string name, BossPose back, BossPose strike, BossPose after) =>
        Play(name, From(guard).To(.17f, back).To(.02f, back).To(.11f, strike, Ease.Strike).To(.05f, after, Ease.Settle).To(.22f, after).To(.65f, guard));

    static Clip<BossPose> Play(string name, Score<BossPose> score) => new(name, score.Length, t =>
    {
        // Head turn and grips run .03 seconds behind the rest, so they drag after the body. At the
        // start this asks for a time below zero, where the score must answer with its first pose.
        var late = score.At(t - .03f);
        return score.At(t) with { HeadTurn = late.HeadTurn, GripR = late.GripR, GripL = late.GripL };
    }, Rate: score.Length > 2 ? 20 : 30);

    static Clip<BossPose> Idle(string name, BossPose pose, float length, float depth) => new(name, length, t =>
    {
        // Two breaths to one sway. Only whole multiples of a may be used, or the loop jumps at its
        // end; the shifts inside the sines are free and make the head follow the chest. Depth
        // scales the movement and not the pose.
        float a = t / length * Circle, breath = Sin(a * 2);
        return pose with
        {
            Chest = pose.Chest + V(.05f * Sin(a), .06f * breath, .02f * breath) * depth, ChestTurn = pose.ChestTurn + V(2 * Sin(a), -1.5f * breath, 0) * depth,
            Head = pose.Head + V(.16f * Sin(a - .5f), .08f * Sin(a * 2 - .8f), .05f * breath) * depth, HeadTurn = pose.HeadTurn + V(5 * Sin(a - .9f), 2 * Sin(a * 2 - 1.2f), 2 * Sin(a)) * depth, Jaw = pose.Jaw + 4 * Sin(a * 2 - 1) * depth,
        };
    }, true, 12);

    // Hand over hand; the body winds along behind.
    static Clip<BossPose> Crawl(string name, BossPose pose, float length) => new(name, length, t =>
    {
        float phase = t / length, a = phase * Circle;
        var (r, gripR) = Hand(phase);
        // Half a round after the right hand. A hand is down for .62 of the round, more than half,
        // so they overlap twice for .12 and the body is never without support.
        var (l, gripL) = Hand(phase + .5f);
        return pose with
        {
            Chest = pose.Chest + V(.16f * Sin(a), -.08f + .07f * Cos(a * 2), 0), ChestTurn = pose.ChestTurn + V(8 * Cos(a), 0, 5 * Sin(a)), Head = pose.Head + V(-.14f * Sin(a - .5f), -.1f + .08f * Cos(a * 2 - .8f), .1f),
            HeadTurn = pose.HeadTurn + V(-9 * Cos(a - .4f), 2 * Cos(a * 2), -3 * Sin(a)), HandR = r, HandL = l, GripR = gripR, GripL = gripL,
        };
    }, true, 20);

    static (Vector3, float) Hand(float phase)
    {
        const float ground = .62f, reach = .85f;
        phase -= Floor(phase);
        // An even pull from .85 to -.85. In run that is 1.7 in .62 * 1.6 seconds, about 1.7 a
        // second, the speed at which the hand would not slide.
        if (phase < ground) return (V(0, 0, Mix(reach, -reach, phase / ground)), 0);
        var t = (phase - ground) / (1 - ground);
        // t * t * (3 - 2 * t) starts and stops gently, and both sines are zero at 0 and 1, so the
        // hand leaves and meets the ground without a jump in place or grip.
        return (V(0, .7f * Sin(PI * t), Mix(-reach, reach, t * t * (3 - 2 * t))), 40 * Sin(PI * t));
    }
}
