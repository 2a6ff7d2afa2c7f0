/*
 * Builds the sword dancer's clips from a small tree of key poses. stand is the root and guard
 * copies it; the others copy one of these or each other through with, and change only the members
 * they name. All then strings the poses into named clips. Static fields are set from top to
 * bottom, so a pose must stay below the one it copies, and an edit to a parent reaches each child
 * that doesn't override that member.
 */
using Figures.Clips;
using static Figures.People.Moves;

namespace Figures.People.Heroes;

/// <summary>Never still, never heavy: every cut ends where the next one begins.</summary>
static class BladeMoves
{
    static readonly Pose stand = new()
    {
        HandR = V(-.27f, -.47f, -.04f), WeaponR = V(-.15f, -.62f, -.75f), EdgeR = V(0, -.8f, .6f), HandL = V(.13f, -.3f, .2f), ElbowL = V(1, -.5f, -.3f), FootR = V(-.1f, 0, .04f), FootL = V(.1f, 0, -.05f), HipTurn = V(8, 0, 2), Head = V(-6, 0, -2),
    };

    /// <summary>
    /// Hips turn 38, chest 6 and head -42, which nearly cancel, so the head counters the twist of
    /// the body. thrust keeps the same balance with 56 + 14 - 66 = 4; change one of the three and
    /// the others have to follow.
    /// </summary>
    static readonly Pose guard = stand with
    {
        Hip = V(0, -.14f, -.04f), HipTurn = V(38, 2, 0), Chest = V(6, 4, 0), Head = V(-42, 0, 0), HandR = V(-.12f, -.16f, .46f), ElbowR = V(-1, -.7f, 0), WeaponR = V(.08f, .16f, 1), EdgeR = V(0, -1, .1f),
        HandL = V(.36f, .2f, -.3f), ElbowL = V(.6f, .8f, -.6f), FootR = V(-.07f, 0, .34f), FootL = V(.12f, 0, -.3f), ToeR = V(0, 0, 1), ToeL = V(.9f, 0, .4f), KneeL = V(.8f, 0, .7f),
    };

    static readonly Pose high = guard with { Hip = V(0, -.1f, -.1f), HipTurn = V(8, -4, 0), Chest = V(-20, -6, -4), Head = V(12, 4, 0), HandR = V(-.34f, .34f, -.08f), ElbowR = V(-1, .3f, -.3f), WeaponR = V(-.25f, .7f, -.65f), EdgeR = V(0, .7f, .7f), HandL = V(.3f, -.02f, .4f) };
    static readonly Pose cut = guard with
    {
        Hip = V(.02f, -.24f, .12f), HipTurn = V(42, 12, 0), Chest = V(16, 12, 0), Head = V(-52, -14, 0), HandR = V(0, -.1f, .52f), WeaponR = V(.3f, -.12f, .95f), EdgeR = V(.5f, -.85f, 0), HandL = V(.42f, .12f, -.32f), FootR = V(-.07f, 0, .56f), ToeL = V(.6f, -.6f, .5f),
    };
    /// <summary>
    /// Copies cut, so the hips and the front foot stay where the blow put them (FootR z .56,
    /// against .34 in guard) while the hand carries on down and across, from x 0 to .26.
    /// </summary>
    static readonly Pose low = cut with { HipTurn = V(54, 14, 0), Chest = V(24, 16, 4), Head = V(-66, -16, 0), HandR = V(.26f, -.36f, .28f), WeaponR = V(.85f, -.5f, -.1f), HandL = V(.4f, .26f, -.3f) };
    static readonly Pose rising = guard with { Hip = V(0, -.1f, .12f), HipTurn = V(10, -2, 0), Chest = V(-8, -6, 0), Head = V(0, 4, 0), HandR = V(-.24f, .1f, .5f), WeaponR = V(-.15f, .5f, .85f), EdgeR = V(-.4f, .85f, -.4f), FootR = V(-.07f, 0, .5f), HandL = V(.4f, -.2f, -.2f), ToeL = V(.6f, -.7f, .4f) };
    static readonly Pose opened = rising with { HipTurn = V(-6, -6, 0), Chest = V(-24, -8, -4), Head = V(30, 4, 0), HandR = V(-.5f, .26f, .1f), WeaponR = V(-.8f, .6f, -.2f) };
    static readonly Pose thrust = guard with
    {
        Hip = V(0, -.34f, .3f), HipTurn = V(56, 16, 0), Chest = V(14, 8, 0), Head = V(-66, -18, 0), HandR = V(-.06f, .02f, .54f), WeaponR = V(.03f, .02f, 1), HandL = V(.36f, .06f, -.46f), ElbowL = V(1, .5f, 0), FootR = V(-.05f, 0, .86f), FootL = V(.1f, 0, -.36f), ToeL = V(.6f, -.6f, .4f),
    };
    /// <summary>
    /// Lift raises the whole body and the feet have heights of their own, .42 and .14. cut and low
    /// leave Lift at its default, so blending from here into them is what brings the body down.
    /// </summary>
    static readonly Pose leap = guard with
    {
        Lift = .95f, HipTurn = V(20, 22, 0), Chest = V(-10, 10, 0), Head = V(-14, -20, 0), HandR = V(-.3f, .42f, -.06f), WeaponR = V(-.2f, .6f, -.8f), HandL = V(.46f, .16f, .1f), FootR = V(-.1f, .42f, .3f), FootL = V(.1f, .14f, -.6f), ToeL = V(0, -.8f, -.6f), ToeR = V(0, -.5f, .8f), Wind = V(0, .14f, -.36f),
    };
    /// <summary>
    /// The feet are drawn in to .09 either side and the hips have no turn of their own, so the
    /// whole turn comes from the Spin that the clips add.
    /// </summary>
    static readonly Pose around = guard with { Hip = V(0, -.12f, 0), HipTurn = V(0, 4, 0), Chest = V(0, 4, 0), Head = V(20, 0, 0), HandR = V(-.56f, -.04f, .1f), WeaponR = V(-.85f, .02f, .45f), EdgeR = V(.4f, 0, .9f), HandL = V(.52f, .12f, -.06f), FootR = V(-.09f, 0, .06f), FootL = V(.09f, 0, -.06f), ToeR = V(-.2f, -.5f, 1), ToeL = V(.2f, -.5f, 1), KneeL = V(.2f, 0, 1) };
    /// <summary>
    /// Shared by the three soul clips: soul_start ends on it, soul_loop trembles around it and
    /// soul_end leaves from it. Edit it here, not inside one clip, or the pose jumps at the seam.
    /// </summary>
    static readonly Pose gather = stand with
    {
        HipTurn = V(0, -4, 0), Chest = V(0, -4, 0), Head = V(0, 4, 0), HandR = V(-.02f, -.14f, .32f), WeaponR = V(0, 1, .02f), EdgeR = V(1, 0, 0), HandL = V(.04f, .1f, .34f), ElbowL = V(1, -.2f, 0), ElbowR = V(-1, -.4f, 0), Lift = .16f, ToeR = V(-.1f, -.9f, .7f), ToeL = V(.1f, -1.2f, .5f),
        FootL = V(.08f, .05f, -.1f), FootR = V(-.06f, .0f, .02f), Wind = V(0, .16f, -.2f),
    };

    /// <summary>
    /// Builds the list again on each read. The numbers given to To are step lengths, so skill1 runs
    /// .16 + .22 + .06 + .12 + .1 + .14 + .4 = 1.2, and naming a pose twice holds it. In skill2
    /// Spin goes from -40 to 680 and settles at 720, two full turns, which faces the same way as 0.
    /// Later keys must repeat 720, or the body would turn back to the default Spin. attack2 opens
    /// from low, where attack1 ends, with FootR put back to guard's place.
    /// </summary>
    public static IEnumerable<Clip<Pose>> All =>
    [
        Idle("std", stand, 3), Idle("astd", guard, 1.8f, 1.2f),
        Run("run", stand with { HandL = V(.28f, -.4f, .12f), HipTurn = default, Head = default, HandR = V(-.34f, -.36f, -.2f), WeaponR = V(-.3f, .05f, -.95f) }, .12f, .28f, .6f, 15),
        Run("arun", stand with { HandL = V(.42f, -.14f, -.26f), HipTurn = default, Head = default, HandR = V(-.4f, -.24f, -.3f), ElbowR = V(-1, 0, -.2f), WeaponR = V(-.3f, .1f, -.95f), EdgeR = V(0, -1, 0) }, .07f, .1f, .58f, 24),
        Attack("attack1", guard, high, cut, low, length: .85f), Attack("attack2", guard, low with { Hip = V(0, -.22f, -.02f), FootR = guard.FootR }, rising, opened, length: .85f),
        Attack("attack3", guard, guard with { Hip = V(0, -.26f, -.2f), HipTurn = V(16, 6, 0), Chest = V(-16, 6, 0), Head = V(0, -8, 0), HandR = V(-.37f, -.15f, -.08f), ElbowR = V(-1, .3f, -.6f), WeaponR = V(.12f, .08f, 1), HandL = V(.12f, -.02f, .46f) },
            thrust, thrust with { Hip = V(0, -.31f, .27f) }),
        Play("skill1", From(guard).To(.16f, guard with { Hip = V(0, -.36f, 0), Chest = V(0, 22, 0) }).To(.22f, leap, Ease.Settle).To(.06f, leap with { Lift = .98f }).To(.12f, cut with { Hip = V(0, -.36f, .1f) }, Ease.Strike)
            .To(.1f, low with { Hip = V(0, -.4f, .1f) }).To(.14f, low with { Hip = V(0, -.4f, .1f) }).To(.4f, guard)),
        Play("skill2", From(guard).To(.16f, around with { Spin = -40, Hip = V(0, -.24f, 0) }).To(.5f, around with { Spin = 680, Lift = .1f }, Ease.Soft).To(.14f, cut with { Spin = 720 }, Ease.Settle).To(.12f, low with { Spin = 720 }).To(.34f, guard with { Spin = 720 })),
        Play("soul_start", From(guard).To(.22f, guard with { Hip = V(0, -.3f, 0), HipTurn = V(10, 10, 0), Head = V(-10, 0, 0), HandR = V(-.2f, -.4f, .3f), WeaponR = V(0, -.3f, 1), HandL = V(.44f, -.16f, .22f) }).To(.34f, gather, Ease.Settle).To(.1f, gather)),
        Tremble("soul_loop", gather, 1),
        Play("soul_end", From(gather).To(.16f, leap with { Lift = .8f, Spin = 0 }).To(.06f, leap with { Lift = 1 }).To(.1f, thrust with { Lift = .5f, FootR = V(-.05f, .3f, .5f), FootL = V(.1f, .2f, -.6f) }, Ease.Strike).To(.1f, thrust, Ease.Settle).To(.22f, thrust).To(.42f, guard)),
        Play("win", From(stand).To(.28f, around with { Spin = 160, HandR = V(-.4f, .1f, .2f) }).To(.3f, stand with { Spin = 360, HandR = V(-.1f, -.2f, .4f), WeaponR = V(.3f, .9f, 0) }, Ease.Settle)
            .To(.35f, stand with { Spin = 360, HandR = V(-.3f, -.42f, -.14f), WeaponR = V(-.25f, .75f, -.5f), HandL = V(.2f, -.34f, .2f), Hip = V(.03f, 0, 0), HipTurn = V(14, 0, 5), Chest = V(0, -2, -6), Head = V(-14, -2, 5) }, Ease.Soft).Hold(.8f)),
        Born(guard), Died(guard), Injured(guard), Stun(guard),
    ];
}
