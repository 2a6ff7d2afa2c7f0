/*
 * Builds the list of clips for one hero from a handful of key poses. Two of them are roots, stand
 * for rest and guard for fighting; the others change what differs from guard or from a pose
 * already derived from it. All strings these poses into timed movements with the shared builders
 * of Moves. The pose fields are set in the order they are written, so a pose has to stand below
 * the one it is derived from.
 */
using Figures.Clips;
using static Figures.People.Moves;

namespace Figures.People.Heroes;

/// <summary>She writes in the air; her feet barely touch the ground.</summary>
static class ScribeMoves
{
    static readonly Pose stand = new()
    {
        HandR = V(-.3f, -.3f, .2f), ElbowR = V(-1, -.6f, -.2f), WeaponR = V(-.08f, 1, .02f), Slide = -.14f, HandL = V(.1f, -.26f, .24f), ElbowL = V(1, -.7f, -.2f), FootR = V(-.08f, 0, 0), FootL = V(.08f, 0, .03f), Head = V(4, 3, 3),
    };

    /// <summary>
    /// Root of the fighting poses: a change here reaches each field that the poses below leave
    /// alone. Turns add up from hip to chest to head, so -18 and -4 are undone by the head's 22 and
    /// she still looks ahead.
    /// </summary>
    static readonly Pose guard = stand with
    {
        Hip = V(0, -.05f, 0), HipTurn = V(-18, 0, 0), Chest = V(-4, 0, 0), Head = V(22, 0, 0), HandR = V(-.36f, -.04f, .16f), ElbowR = V(-1, -.5f, -.3f), WeaponR = V(-.3f, .9f, .25f), Slide = 0, HandL = V(.14f, -.1f, .46f), ElbowL = V(.9f, -.6f, 0),
        FootR = V(-.1f, 0, -.12f), FootL = V(.09f, 0, .16f),
    };

    /// <summary>
    /// The trunk winds up by 42 + 14 while the head turns 54 back, which leaves the face only 2 off
    /// the front.
    /// </summary>
    static readonly Pose dip = guard with { Hip = V(0, -.08f, -.08f), HipTurn = V(-42, -2, 0), Chest = V(-14, -4, -3), Head = V(54, 0, 0), HandR = V(-.46f, .12f, -.16f), WeaponR = V(-.6f, .6f, -.5f), HandL = V(.2f, -.1f, .42f) };
    static readonly Pose stroke = guard with { Hip = V(0, -.1f, .1f), HipTurn = V(10, 6, 0), Chest = V(12, 8, 0), Head = V(-16, -8, 0), HandR = V(-.12f, -.04f, .5f), WeaponR = V(.25f, .2f, .95f), HandL = V(.44f, -.16f, -.1f), FootL = V(.09f, 0, .3f) };
    /// <summary>
    /// Built on stroke and not on guard, so the forward left foot stays planted while the arm
    /// carries on across the body.
    /// </summary>
    static readonly Pose drawn = stroke with { HipTurn = V(26, 6, 0), Chest = V(20, 10, 3), Head = V(-38, -8, 0), HandR = V(.2f, -.18f, .42f), WeaponR = V(.9f, .1f, .35f) };
    static readonly Pose flourish = guard with { Hip = V(0, -.02f, .08f), HipTurn = V(-14, -4, 0), Chest = V(-10, -8, 0), Head = V(20, 4, 0), HandR = V(-.3f, .22f, .4f), WeaponR = V(-.35f, .7f, .65f), HandL = V(.34f, -.3f, .2f), FootL = V(.09f, 0, .3f) };
    static readonly Pose high = guard with { Hip = V(0, .01f, -.04f), HipTurn = V(-6, -6, 0), Chest = V(0, -12, 0), Head = V(6, -8, 0), HandR = V(-.36f, .4f, .06f), ElbowR = V(-1, 0, 0), WeaponR = V(.1f, .95f, -.3f), HandL = V(.36f, .06f, .34f), Lift = .1f, ToeR = V(-.1f, -.8f, .8f), ToeL = V(.1f, -.9f, .7f) };
    static readonly Pose press = guard with { Hip = V(0, -.24f, .08f), HipTurn = V(4, 14, 0), Chest = V(4, 18, 0), Head = V(-6, -18, 0), HandR = V(-.1f, -.3f, .46f), WeaponR = V(.1f, -.5f, .85f), HandL = V(.46f, -.02f, -.06f), FootL = V(.1f, 0, .3f) };
    /// <summary>
    /// Where the three soul clips meet, and the peak of skill1. Joints adds Lift to the feet as
    /// well, so she hangs in the air with her toes down.
    /// </summary>
    static readonly Pose cast = guard with
    {
        HipTurn = V(0, -4, 0), Chest = V(0, -6, 0), Head = V(0, -4, 0), HandR = V(-.36f, .36f, .14f), ElbowR = V(-1, .1f, -.2f), WeaponR = V(-.22f, 1, .12f), HandL = V(.2f, .06f, .5f), ElbowL = V(.8f, -.6f, 0), Lift = .24f,
        FootR = V(-.08f, 0, -.1f), FootL = V(.1f, .05f, .06f), ToeR = V(-.1f, -1, .6f), ToeL = V(.1f, -1, .7f), Wind = V(.04f, .1f, -.28f),
    };

    /// <summary>
    /// The soul clips have to join without a jump: soul_start rests on cast for .06 s, longer than
    /// the .032 s by which Play delays the weapon, so body, hands and weapon have arrived when
    /// soul_loop begins there, and soul_end leaves from cast again. Spin is mixed like any other
    /// value, so skill2 goes from -20 to 350 and then keeps 360 to the end; going back to 0 would
    /// turn her round backwards. The win clip keeps its 360 for the same reason.
    /// </summary>
    public static IEnumerable<Clip<Pose>> All =>
    [
        Idle("std", stand, 3.4f), Idle("astd", guard, 2.2f, 1.2f), Run("run", stand with { Head = default, HandR = V(-.3f, -.26f, .2f), WeaponR = V(-.25f, .9f, .3f), Slide = 0 }, .05f, .1f, .6f, 9),
        Run("arun", guard with { HipTurn = default, Head = default, Chest = default, HandR = V(-.4f, -.2f, -.1f), WeaponR = V(-.3f, .35f, -.85f), HandL = V(.3f, -.2f, .3f) }, .06f, .08f, .58f, 14),
        Attack("attack1", guard, dip, stroke, drawn), Attack("attack2", guard, drawn with { FootL = guard.FootL, Hip = V(0, -.12f, -.04f), HandR = V(.16f, -.34f, .3f), WeaponR = V(.75f, -.4f, .3f) }, flourish, flourish with { HandR = V(-.5f, .2f, .14f), WeaponR = V(-.85f, .5f, .1f), HipTurn = V(-30, -4, 0), Head = V(38, 4, 0) }),
        Attack("attack3", guard, high, press, press with { HandR = V(-.02f, -.34f, .44f) }, length: 1.05f),
        Play("skill1", From(guard).To(.22f, guard with { Hip = V(0, -.14f, 0), HandR = V(-.1f, -.3f, .3f), WeaponR = V(.4f, .8f, .3f), HandL = V(.1f, -.3f, .3f) }).To(.28f, cast, Ease.Settle).To(.3f, cast with { Lift = .27f, HandL = V(.34f, .1f, .4f), WeaponR = V(.2f, 1, .1f) }).To(.4f, guard)),
        Play("skill2", From(guard).To(.24f, dip with { Spin = -20 }).To(.26f, stroke with { Spin = 350, Lift = .12f, HandR = V(-.4f, -.04f, .34f), WeaponR = V(-.5f, .1f, .85f), FootL = V(.08f, 0, .06f), FootR = V(-.08f, 0, -.04f) }, Ease.Strike)
            .To(.1f, press with { Spin = 360 }, Ease.Settle).To(.2f, press with { Spin = 360 }).To(.4f, guard with { Spin = 360 })),
        Play("soul_start", From(guard).To(.22f, guard with { Hip = V(0, -.18f, 0), Chest = V(0, 14, 0), Head = V(10, 10, 0), HandR = V(-.12f, -.34f, .32f), HandL = V(.12f, -.34f, .32f) }).To(.36f, cast, Ease.Settle).To(.06f, cast)), Tremble("soul_loop", cast, 1.2f, .4f),
        Play("soul_end", From(cast).To(.18f, high with { Lift = .34f }).To(.12f, press with { Lift = .1f }, Ease.Strike).To(.1f, press, Ease.Settle).To(.2f, press).To(.45f, guard)),
        Play("win", From(stand).To(.3f, stand with { HandR = V(-.26f, .1f, .34f), WeaponR = V(.2f, .9f, .3f), HandL = V(.3f, -.1f, .3f) }).To(.4f, stand with { Spin = 360, HandR = V(-.34f, -.2f, .2f), WeaponR = V(-.3f, .95f, -.1f), HandL = V(.3f, .0f, .3f) })
            .To(.4f, stand with { Spin = 360, HandL = V(.06f, -.1f, .3f), Head = V(6, 8, 6), Hip = V(0, -.05f, 0), Chest = V(0, 8, 0) }).Hold(.6f)),
        Born(guard), Died(guard), Injured(guard), Stun(guard),
    ];
}
