/*
 * Holds the bowman's poses and strings them into clips. Each pose is a change of an earlier one:
 * stand is for rest, guard for battle, and full, kneel, flat and sky are ways to draw the bow.
 * Draw is 1 while the string is pulled and 0 once it is let go. Loose turns a drawn pose into its
 * release, and Shot makes a whole attack of the two. Attacks and skills begin and end in guard, so
 * they can follow each other.
 */
using Figures.Clips;
using static Figures.People.Moves;

namespace Figures.People.Heroes;

/// <summary>Quiet until the string sings.</summary>
static class ArcherMoves
{
    /// <summary>
    /// Static fields are set from top to bottom, and the poses below copy from those above. Keep
    /// this order, or a pose would be built from one that is not there yet.
    /// </summary>
    static readonly Pose stand = new()
    {
        HandL = V(.32f, -.44f, .1f), WeaponL = V(.1f, 1, .2f), EdgeL = V(.3f, -.2f, 1), HandR = V(-.28f, -.48f, .04f), FootR = V(-.14f, 0, 0), FootL = V(.14f, 0, .04f), Head = V(0, 4, 0),
    };

    /// <summary>
    /// He stands sideways to his aim. The head's 54 undoes the -52 of the hips and the -2 of the
    /// chest, so he still looks ahead; full and sky keep nearly the same balance.
    /// </summary>
    static readonly Pose guard = stand with
    {
        Hip = V(0, -.13f, -.02f), HipTurn = V(-52, 2, 0), Chest = V(-2, 4, 0), Head = V(54, 0, 0), HandL = V(.08f, -.2f, .5f), ElbowL = V(1, -.2f, 0), WeaponL = V(-.25f, 1, .05f), EdgeL = V(0, -.1f, 1), HandR = V(-.08f, -.18f, .24f), ElbowR = V(-1, .1f, -.3f),
        FootL = V(.08f, 0, .34f), FootR = V(-.12f, 0, -.32f), ToeR = V(-1, 0, .2f), ToeL = V(.1f, 0, 1), KneeR = V(-.8f, 0, .5f),
    };

    /// <summary>
    /// The string hand is back behind the shoulder line and the bow arm stretched out. The other
    /// drawn poses start from this one and inherit Draw = 1.
    /// </summary>
    static readonly Pose full = guard with { HipTurn = V(-58, -2, 0), Chest = V(-10, -2, 0), Head = V(66, 2, 0), HandL = V(.05f, .02f, .54f), WeaponL = V(-.1f, 1, 0), EdgeL = V(0, 0, 1), HandR = V(-.12f, .04f, -.06f), ElbowR = V(-.7f, .35f, -.8f), Draw = 1 };
    /// <summary>
    /// Written by hand for the standing shot, whereas the other drawn poses get their release from
    /// Loose.
    /// </summary>
    static readonly Pose loosed = full with { Draw = 0, Hip = V(0, -.14f, .03f), HandR = V(-.36f, .08f, -.2f), HandL = V(.07f, .02f, .55f), WeaponL = V(-.1f, .95f, .3f), Chest = V(-14, -2, 0) };
    static readonly Pose kneel = full with { Hip = V(0, -.44f, 0), FootL = V(.1f, 0, .42f), FootR = V(-.14f, 0, -.44f), ToeR = V(-.3f, -1, .3f), KneeR = V(-.5f, -.4f, .8f), HandL = V(.05f, .08f, .53f), EdgeL = V(0, .12f, 1) };
    /// <summary>
    /// The bow lies level, as WeaponL points to the side and no longer up.
    /// </summary>
    static readonly Pose flat = full with { WeaponL = V(-1, .12f, 0), EdgeL = V(0, .05f, 1), Hip = V(0, -.24f, -.04f), FootL = V(.1f, 0, .46f), HandL = V(.05f, -.04f, .54f), HandR = V(-.14f, -.04f, -.04f) };
    /// <summary>
    /// Edge and bow must tilt together: EdgeL turns up to aim and WeaponL leans back, so the two
    /// stay nearly at right angles.
    /// </summary>
    static readonly Pose sky = full with { Hip = V(0, -.2f, -.06f), HipTurn = V(-52, -16, 6), Chest = V(-6, -14, 0), Head = V(56, -8, 0), HandL = V(.08f, .34f, .42f), EdgeL = V(0, .65f, .75f), WeaponL = V(-.1f, .75f, -.65f), HandR = V(-.16f, -.02f, -.12f), FootL = V(.12f, 0, .44f), FootR = V(-.2f, 0, -.4f) };

    /// <summary>
    /// Builds the clips anew at each reading. In skill2 the three arrows leave at .25, .53 and .81
    /// of its 1.3 seconds, with full drawn again each time. The soul clips join at sky: the first
    /// ends there, the loop trembles around it and the last begins there, so a change of sky
    /// changes all three.
    /// </summary>
    public static IEnumerable<Clip<Pose>> All =>
    [
        Idle("std", stand, 3.2f), Idle("astd", guard, 2.1f), Run("run", stand with { HandR = V(-.27f, -.38f, .1f), HandL = V(.34f, -.36f, .1f), WeaponL = V(0, .4f, 1), EdgeL = V(0, -1, .4f) }, .28f, .08f, .62f, 15),
        Run("arun", stand with { HandR = V(-.2f, -.26f, .26f), HandL = V(.3f, -.26f, .3f), WeaponL = V(-.5f, .6f, .6f), EdgeL = V(.1f, -.7f, .7f) }, .06f, .05f, .6f, 18),
        Shot("attack1", full, loosed), Shot("attack2", kneel, Loose(kneel)), Shot("attack3", flat, Loose(flat), 1.05f),
        Play("skill1", From(guard).To(.3f, flat with { Hip = V(0, -.3f, -.08f) }).To(.2f, flat with { Hip = V(0, -.32f, -.1f) }).To(.03f, Loose(flat), Ease.Strike).To(.2f, Loose(flat)).To(.42f, guard)),
        Play("skill2", From(guard).To(.18f, full).To(.04f, full).To(.03f, loosed, Ease.Strike).To(.13f, guard with { HandL = full.HandL }).To(.12f, full).To(.03f, loosed, Ease.Strike).To(.13f, guard with { HandL = full.HandL }).To(.12f, full).To(.03f, loosed, Ease.Strike).To(.14f, loosed).To(.35f, guard)),
        Play("soul_start", From(guard).To(.25f, guard with { Hip = V(0, -.26f, 0), Chest = V(0, 12, 0) }).To(.35f, sky, Ease.Settle).To(.05f, sky)), Tremble("soul_loop", sky, 1, .6f),
        Play("soul_end", From(sky).To(.14f, sky with { HandR = V(-.2f, -.06f, -.18f) }).To(.03f, Loose(sky), Ease.Strike).To(.4f, Loose(sky)).To(.45f, guard)),
        Play("win", From(stand).To(.3f, stand with { HandL = V(.3f, .1f, .34f), WeaponL = V(.5f, .8f, .2f) }).To(.35f, stand with { HandL = V(.34f, -.4f, .08f), HandR = V(-.3f, .17f, .3f), ElbowR = V(-1, 0, 0), Head = V(0, 14, 0), Chest = V(0, 4, 0) }).Hold(.9f)),
        Born(guard), Died(guard), Injured(guard), Stun(guard),
    ];

    // The string hand flies back, the bow tips forwards.
    static Pose Loose(Pose p) => p with { Draw = 0, HandR = p.HandR + V(-.2f, .04f, -.14f), WeaponL = Unit(p.WeaponL + p.EdgeL * .25f), Chest = p.Chest + V(-4, 0, 0) };

    /// <summary>
    /// The first four parts take .48 seconds, and the way back to guard takes the rest: .47 of .95,
    /// or .57 of 1.05. The arrow thus leaves at .3 whatever the length, which must be more than
    /// .48.
    /// </summary>
    static Clip<Pose> Shot(string name, Pose drawn, Pose loosed, float length = .95f) =>
        Play(name, From(guard).To(.2f, drawn).To(.07f, drawn).To(.03f, loosed, Ease.Strike).To(.18f, loosed).To(length - .48f, guard));
}
