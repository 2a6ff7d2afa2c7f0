/*
 * Builds the clips of the shield bearer from key poses that copy one another through with. stand
 * leads to guard, and the fighting poses branch from guard or from hit; All joins them into named
 * clips. The fields are set in the order written, so each pose must come after the one it copies.
 * A member that a pose doesn't name comes from its parent, so an edit to guard also moves the
 * feet, elbows and edges of its children.
 */
using Figures.Clips;
using static Figures.People.Moves;

namespace Figures.People.Heroes;

/// <summary>Slow to start, hard to stop; the shield always knows where the enemy is.</summary>
static class GuardianMoves
{
    static readonly Pose stand = new()
    {
        HandR = V(-.36f, -.47f, .06f), WeaponR = V(-.12f, -.8f, .6f), EdgeR = V(0, .6f, .8f), HandL = V(.37f, -.34f, .16f), ElbowL = V(1, -.3f, -.8f), EdgeL = V(.85f, 0, .5f),
        FootR = V(-.2f, 0, -.02f), FootL = V(.2f, 0, .04f), Head = V(0, 2, 0),
    };

    /// <summary>
    /// Hips -28, chest -4 and head 30 nearly cancel, so the head counters the turn of the body.
    /// EdgeL points almost straight ahead here, and poses that don't set it, such as drawn, keep it
    /// there.
    /// </summary>
    static readonly Pose guard = stand with
    {
        Hip = V(0, -.16f, -.02f), HipTurn = V(-28, 6, 0), Chest = V(-4, 8, 0), Head = V(30, -8, 0), HandL = V(.12f, -.18f, .46f), EdgeL = V(.12f, .05f, 1), HandR = V(-.46f, -.08f, -.12f),
        ElbowR = V(-.5f, -1, -.2f), WeaponR = V(-.2f, .85f, -.35f), EdgeR = V(0, .3f, 1), FootL = V(.17f, 0, .34f), FootR = V(-.2f, 0, -.34f), ToeR = V(-.8f, 0, .6f), ToeL = V(.1f, 0, 1),
    };

    static readonly Pose drawn = guard with
    {
        Hip = V(-.02f, -.2f, -.1f), HipTurn = V(-46, 2, 0), Chest = V(-14, 0, -4), Head = V(52, -4, 0), HandR = V(-.42f, .22f, -.3f), ElbowR = V(-1, .1f, -.3f), WeaponR = V(-.2f, .6f, -.75f), HandL = V(.16f, -.14f, .44f),
    };

    static readonly Pose hit = guard with
    {
        Hip = V(.02f, -.24f, .12f), HipTurn = V(10, 10, 0), Chest = V(18, 12, 4), Head = V(-18, -10, 0), HandR = V(-.06f, -.1f, .52f), ElbowR = V(-1, .3f, .1f), WeaponR = V(.35f, .05f, .9f), EdgeR = V(1, 0, -.3f),
        HandL = V(.42f, -.2f, .2f), EdgeL = V(.8f, 0, .55f), ToeR = V(-.5f, -.35f, .8f),
    };

    /// <summary>
    /// Follows hit with the same hips' place, feet and head; the right hand moves across from x
    /// -.06 to .16 and down from y -.1 to -.36.
    /// </summary>
    static readonly Pose through = hit with { HipTurn = V(20, 12, 0), Chest = V(22, 16, 4), HandR = V(.16f, -.36f, .38f), WeaponR = V(.5f, -.8f, .35f), HandL = V(.5f, -.2f, -.12f), EdgeL = V(1, 0, .1f) };

    /// <summary>
    /// The left side leads: HandL reaches z .54 and FootL z .66, against .46 and .34 in guard. Hip
    /// moves to z .3 with them, so the weight goes behind the push.
    /// </summary>
    static readonly Pose ram = guard with
    {
        Hip = V(.02f, -.24f, .3f), HipTurn = V(-34, 16, 0), Chest = V(-8, 10, 0), Head = V(38, -18, 0), HandL = V(.12f, -.08f, .54f), EdgeL = V(.05f, .1f, 1), HandR = V(-.5f, -.2f, -.2f), FootL = V(.15f, 0, .66f),
        ToeR = V(-.6f, -.5f, .7f),
    };

    /// <summary>
    /// Only this pose and slammed set WeaponL. The others leave it at the Pose default, so a clip
    /// that leaves these two for guard also blends WeaponL back.
    /// </summary>
    static readonly Pose raised = guard with
    {
        Hip = V(0, -.03f, -.06f), HipTurn = V(-10, -8, 0), Chest = V(0, -16, 0), Head = V(10, -8, 0), HandL = V(.16f, .4f, .2f), WeaponL = V(0, .8f, -.5f), EdgeL = V(0, .5f, .8f), HandR = V(-.3f, .36f, .12f), WeaponR = V(.3f, .8f, -.3f),
    };

    /// <summary>
    /// Hip falls to -.44 from -.03 in raised, and both feet spread wider than in guard to carry the
    /// drop. Chest 24 and hips 26 bend the body while head -28 counters part of it.
    /// </summary>
    static readonly Pose slammed = guard with
    {
        Hip = V(0, -.44f, .1f), HipTurn = V(-8, 26, 0), Chest = V(0, 24, 0), Head = V(8, -28, 0), HandL = V(.1f, -.42f, .44f), WeaponL = V(0, 1, .12f), EdgeL = V(0, -.1f, 1), HandR = V(-.3f, -.36f, .4f), WeaponR = V(-.3f, .3f, .9f),
        FootL = V(.24f, 0, .4f), FootR = V(-.26f, 0, -.3f),
    };

    /// <summary>
    /// The feet stand .36 to either side, with the knees turned out over them. soul_start ends
    /// here, soul_loop trembles around it and soul_end starts from it, so the three clips meet only
    /// while they share this pose.
    /// </summary>
    static readonly Pose rooted = guard with
    {
        Hip = V(0, -.34f, 0), HipTurn = V(0, 6, 0), Chest = V(0, 14, 0), Head = V(0, -12, 0), FootL = V(.36f, 0, .12f), FootR = V(-.36f, 0, -.04f), ToeR = V(-.7f, 0, .7f), ToeL = V(.7f, 0, .7f), KneeR = V(-.8f, 0, .7f), KneeL = V(.8f, 0, .7f),
        HandL = V(.14f, -.1f, .42f), EdgeL = V(0, .05f, 1), HandR = V(-.36f, -.16f, .26f), WeaponR = V(.35f, .9f, .2f),
    };

    /// <summary>
    /// Builds the list again on each read. attack1 swings the right hand toward the left side, and
    /// attack2 brings it back from x .26 through -.36 to -.58, with EdgeR turned round for the
    /// return. In skill2 Spin runs -25, 200, 360 and stays at 360 to the end; a later key without
    /// it would turn the body back. skill1 drops the hip from .02 to -.44 in a step of .1, sinks to
    /// -.46 and comes up again. Stun gets a guard with EdgeL turned to the side.
    /// </summary>
    public static IEnumerable<Clip<Pose>> All =>
    [
        Idle("std", stand, 3.2f), Idle("astd", guard, 2),
        Run("run", stand with { HandL = V(.34f, -.3f, .16f) }, .16f, .06f, .68f, 10),
        Run("arun", guard with { HipTurn = default, Chest = default, Head = default, HandL = V(.2f, -.2f, .42f) }, .1f, .04f, .68f, 14),
        Attack("attack1", guard, drawn, hit, through),
        Attack("attack2", guard, through with { Hip = V(0, -.2f, -.04f), FootL = guard.FootL, HandR = V(.26f, .06f, .32f), WeaponR = V(.8f, .5f, -.35f) },
            hit with { HipTurn = V(-26, 8, 0), Chest = V(-12, 10, 0), Head = V(34, -10, 0), HandR = V(-.36f, -.06f, .46f), WeaponR = V(-.3f, .05f, .95f), EdgeR = V(-1, 0, 0), HandL = V(.36f, -.2f, .3f) },
            drawn with { HipTurn = V(-44, 6, 0), HandR = V(-.58f, -.06f, .02f), WeaponR = V(-.9f, .1f, -.3f), EdgeR = V(-.4f, 0, -1) }),
        Attack("attack3", guard, guard with { Hip = V(0, -.26f, -.16f), HipTurn = V(-40, 4, 0), Chest = V(-14, 14, 0), Head = V(48, -14, 0), HandL = V(.2f, -.2f, .3f) }, ram, ram with { Hip = V(.02f, -.2f, .26f), HandL = V(.14f, -.14f, .5f) }, length: 1.05f),
        Play("skill1", From(guard).To(.3f, raised).To(.1f, raised with { Hip = V(0, .02f, -.06f) }).To(.1f, slammed, Ease.Strike).To(.12f, slammed with { Hip = V(0, -.46f, .1f) }).To(.16f, slammed).To(.42f, guard)),
        Play("skill2", From(guard).To(.26f, drawn with { Spin = -25, Hip = V(0, -.3f, 0) }).To(.3f, hit with { Spin = 200, HandR = V(-.5f, -.1f, .3f), WeaponR = V(-.7f, .05f, .7f), HandL = V(.5f, -.1f, .2f), FootL = V(.2f, 0, .12f), FootR = V(-.2f, 0, -.12f) }, Ease.Strike)
            .To(.22f, hit with { Spin = 360, WeaponR = V(.2f, 0, 1) }, Ease.Settle).To(.1f, through with { Spin = 360 }).To(.36f, guard with { Spin = 360 })),
        Play("soul_start", From(guard).To(.3f, raised with { HandR = V(-.5f, .3f, .1f) }).To(.16f, rooted, Ease.Strike).To(.14f, rooted)),
        Tremble("soul_loop", rooted, 1),
        Play("soul_end", From(rooted).To(.2f, rooted with { Hip = V(0, -.4f, -.12f), HandL = V(.2f, -.14f, .3f) }).To(.1f, ram, Ease.Strike).To(.3f, ram with { Hip = V(.02f, -.22f, .31f) }).To(.45f, guard)),
        Play("win", From(stand).To(.3f, stand with { Hip = V(0, -.08f, 0), Chest = V(0, 8, 0), HandR = V(-.4f, -.3f, .2f) }).To(.3f, stand with { HandR = V(-.36f, .46f, .12f), WeaponR = V(-.1f, 1, .1f), Chest = V(6, -8, 0), Head = V(-6, -10, 0) }, Ease.Over)
            .Hold(.5f).To(.4f, stand with { HandR = V(-.2f, -.2f, .38f), WeaponR = V(.75f, .4f, .3f), HandL = V(.34f, -.26f, .28f), Chest = V(0, 2, 0) }).Hold(.4f)),
        Born(guard), Died(guard), Injured(guard), Stun(guard with { EdgeL = V(1, 0, .25f) }, V(.52f, -.4f, .1f)),
    ];
}
