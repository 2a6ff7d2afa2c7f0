/*
 * Builds the glaive clips from key poses that copy one another through with. guard comes from
 * stand, and from guard spring a thrusting line (drawn, thrust, coiled) and a cutting line (aside,
 * sweep, above and their children). All joins them into named clips. Grip is positive in the
 * thrusting line and negative in the cutting one, so blending between them also moves the hold on
 * the shaft. Fields are set from top to bottom, so keep a pose below the one it copies.
 */
using Figures.Clips;
using static Figures.People.Moves;

namespace Figures.People.Heroes;

/// <summary>Long lines: the glaive runs through the hands and the whole body stretches after it.</summary>
static class LancerMoves
{
    static readonly Pose stand = new()
    {
        HandR = V(-.33f, -.38f, .14f), ElbowR = V(-1, -.4f, -.4f), WeaponR = V(-.04f, 1, .02f), EdgeR = V(-.4f, 0, .9f), Slide = .06f, HandL = V(.27f, -.48f, .03f), FootR = V(-.15f, 0, 0), FootL = V(.14f, 0, .05f), Head = V(0, -2, 0),
    };

    /// <summary>
    /// Hips -40, chest -4 and head 44 cancel out, so the head counters the turn of the body; drawn
    /// does much the same with -56 - 12 + 66 = -2.
    /// </summary>
    static readonly Pose guard = stand with
    {
        Hip = V(0, -.17f, -.04f), HipTurn = V(-40, 4, 0), Chest = V(-4, 8, 0), Head = V(44, -8, 0), HandR = V(-.28f, -.3f, -.06f), ElbowR = V(-.8f, .3f, -.7f), WeaponR = V(.3f, .1f, .9f), EdgeR = V(0, -1, 0), Grip = .52f, Slide = .2f,
        HandL = V(.12f, -.16f, .42f), ElbowL = V(.7f, -.8f, 0), FootL = V(.14f, 0, .4f), FootR = V(-.2f, 0, -.36f), ToeR = V(-.8f, 0, .5f), ToeL = V(.05f, 0, 1), KneeR = V(-.7f, 0, .7f),
    };

    static readonly Pose drawn = guard with { Hip = V(0, -.24f, -.16f), HipTurn = V(-56, 0, 0), Chest = V(-12, 6, 0), Head = V(66, -4, 0), HandR = V(-.34f, -.2f, -.34f), WeaponR = V(.36f, .04f, .9f), Slide = .12f };
    /// <summary>
    /// The reach adds up from several members: from drawn to here Hip goes from z -.16 to .26,
    /// HandR from -.34 to .3 and Slide from .12 to .6. Changing one alone shortens or stretches the
    /// lunge.
    /// </summary>
    static readonly Pose thrust = guard with
    {
        Hip = V(0, -.3f, .26f), HipTurn = V(-24, 10, 0), Chest = V(22, 12, 0), Head = V(4, -14, 0), HandR = V(-.1f, -.2f, .3f), ElbowR = V(-1, .1f, -.2f), WeaponR = V(.1f, .02f, 1), Grip = .26f, Slide = .6f, FootL = V(.13f, 0, .84f), ToeR = V(-.6f, -.5f, .6f),
    };

    // For cuts the right hand leads and the left holds the end.
    static readonly Pose aside = guard with { Hip = V(0, -.16f, -.08f), HipTurn = V(-50, 2, 0), Chest = V(-16, 2, 0), Head = V(64, -6, 0), HandR = V(-.4f, -.04f, .02f), WeaponR = V(-.75f, .35f, -.3f), EdgeR = V(.4f, 0, .9f), Grip = -.4f, Slide = .25f };
    /// <summary>
    /// Parent of swept, chop and whirl, which take Grip -.4 and Slide .3 from it. A new hold here
    /// changes all three.
    /// </summary>
    static readonly Pose sweep = guard with { Hip = V(0, -.26f, .12f), HipTurn = V(6, 10, 0), Chest = V(10, 12, 0), Head = V(-12, -14, 0), HandR = V(-.12f, -.2f, .46f), ElbowR = V(-1, -.2f, 0), WeaponR = V(.2f, -.02f, 1), EdgeR = V(1, 0, 0), Grip = -.4f, Slide = .3f, ToeR = V(-.6f, -.5f, .6f) };
    static readonly Pose swept = sweep with { HipTurn = V(26, 10, 0), Chest = V(22, 14, 0), Head = V(-40, -14, 0), HandR = V(.16f, -.28f, .4f), WeaponR = V(.95f, -.1f, .25f) };
    static readonly Pose above = guard with { Hip = V(0, -.04f, -.08f), HipTurn = V(-12, -8, 0), Chest = V(-4, -12, 0), Head = V(16, 2, 0), HandR = V(-.16f, .42f, .02f), ElbowR = V(-1, .2f, .2f), WeaponR = V(-.1f, .75f, -.65f), EdgeR = V(0, .7f, .7f), Grip = -.38f, Slide = .2f };
    static readonly Pose chop = sweep with { Hip = V(0, -.4f, .16f), HipTurn = V(-4, 22, 0), Chest = V(4, 20, 0), Head = V(0, -30, 0), HandR = V(-.08f, -.3f, .46f), WeaponR = V(.05f, -.32f, .95f), EdgeR = V(0, -1, -.3f), FootL = V(.16f, 0, .6f) };
    /// <summary>
    /// Keeps the raised arms, Grip and Slide of above and adds Lift and tucked feet. chop leaves
    /// Lift at its default, so in skill2 the step from here to chop is both the fall and the blow.
    /// </summary>
    static readonly Pose leap = above with { Lift = 1.05f, HipTurn = V(-10, 12, 0), FootR = V(-.12f, .1f, -.5f), FootL = V(.12f, .44f, .24f), ToeR = V(0, -.9f, -.3f), ToeL = V(0, -.5f, .8f), Wind = V(0, .14f, -.36f) };
    static readonly Pose whirl = sweep with { Hip = V(0, -.2f, 0), HipTurn = V(0, 4, 0), Chest = V(0, 6, 0), Head = V(10, 0, 0), HandR = V(-.34f, -.12f, .36f), WeaponR = V(-.7f, .04f, .7f), EdgeR = V(.7f, 0, .7f), FootR = V(-.16f, 0, -.1f), FootL = V(.16f, 0, .1f), KneeR = V(-.2f, 0, 1), ToeR = V(-.3f, -.3f, 1) };
    /// <summary>
    /// Keeps the hip turn, hand and Slide of drawn but sinks to -.4 and widens the feet. The three
    /// soul clips share it as their end, middle and start, so edit it here to keep them joined.
    /// </summary>
    static readonly Pose coiled = drawn with { Hip = V(0, -.4f, -.2f), Chest = V(-14, 16, 0), Head = V(68, -16, 0), FootL = V(.16f, 0, .5f), FootR = V(-.26f, 0, -.44f), WeaponR = V(.36f, .1f, .9f) };

    /// <summary>
    /// Builds the list again on each read. skill1 winds back to Spin -30 and whirls to 330, one
    /// full turn, then settles at 360; the keys after it repeat 360, as a key without it would turn
    /// the body back. Its steps add up to .24 + .4 + .1 + .14 + .4 = 1.28. attack1 ends by drawing
    /// Slide back from .6 to .52. soul_end goes further than thrust, with Slide .7 and FootL at z
    /// .98, and eases both hip and Slide back a little before guard.
    /// </summary>
    public static IEnumerable<Clip<Pose>> All =>
    [
        Idle("std", stand, 3.2f), Idle("astd", guard, 1.9f),
        Run("run", stand with { HandR = V(-.36f, -.34f, .02f), WeaponR = V(-.12f, .35f, .9f), EdgeR = V(0, -1, .3f), Slide = -.1f, HandL = V(.28f, -.36f, .1f) }, .08f, .28f),
        Run("arun", stand with { HandR = V(-.36f, -.34f, -.12f), ElbowR = V(-1, 0, -.4f), WeaponR = V(.22f, -.1f, .95f), EdgeR = V(0, -1, 0), Slide = .1f, Grip = .5f, ElbowL = V(.7f, -.8f, 0) }, .07f, .07f, .6f, 20),
        Attack("attack1", guard, drawn, thrust, thrust with { Hip = V(0, -.27f, .22f), Slide = .52f }), Attack("attack2", guard, aside, sweep, swept),
        Attack("attack3", guard, above, chop, chop with { Hip = V(0, -.42f, .16f) }, length: 1.05f),
        Play("skill1", From(guard).To(.24f, aside with { Spin = -30, Hip = V(0, -.26f, 0) }).To(.4f, whirl with { Spin = 330 }, Ease.Strike).To(.1f, sweep with { Spin = 360 }, Ease.Settle).To(.14f, swept with { Spin = 360 }).To(.4f, guard with { Spin = 360 })),
        Play("skill2", From(guard).To(.16f, guard with { Hip = V(0, -.4f, -.04f), Chest = V(0, 22, 0) }).To(.22f, leap, Ease.Settle).To(.04f, leap with { Lift = 1.07f }).To(.1f, chop, Ease.Strike).To(.3f, chop with { Hip = V(0, -.43f, .16f) }).To(.42f, guard)),
        Play("soul_start", From(guard).To(.2f, guard with { Hip = V(0, -.06f, -.06f), Chest = V(-4, -6, 0), Head = V(44, 0, 0), HandR = V(-.3f, -.1f, .06f), WeaponR = V(.25f, .62f, .75f) }).To(.3f, coiled, Ease.Settle).To(.1f, coiled)), Tremble("soul_loop", coiled, 1),
        Play("soul_end", From(coiled).To(.12f, coiled with { Hip = V(0, -.44f, -.26f) }).To(.1f, thrust with { Hip = V(0, -.34f, .36f), FootL = V(.13f, 0, .98f), Slide = .7f }, Ease.Strike)
            .To(.38f, thrust with { Hip = V(0, -.33f, .35f), FootL = V(.13f, 0, .98f), Slide = .68f }).To(.45f, guard)),
        Play("win", From(stand).To(.25f, stand with { HandR = V(-.36f, -.1f, .3f), WeaponR = V(-.5f, .8f, .3f), Chest = V(-8, -2, 0), Slide = .1f }).To(.3f, stand with { HandR = V(-.4f, .2f, .2f), WeaponR = V(.6f, .5f, .6f), Slide = .1f })
            .To(.22f, stand with { HandR = V(-.38f, -.3f, .18f), Slide = -.02f, Chest = V(4, -3, 0), Head = V(8, -6, 0) }, Ease.Strike).To(.2f, stand with { HandL = V(.2f, -.3f, -.1f), HandR = V(-.38f, -.33f, .18f), Slide = .01f, Chest = V(4, -4, 0), Head = V(10, -6, 0) }).Hold(.8f)),
        Born(guard), Died(guard), Injured(guard), Stun(guard),
    ];
}
