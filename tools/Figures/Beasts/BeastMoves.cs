/*
 * Holds the postures and timings of every four-legged beast. A few key poses are derived from
 * guard with changes, and From strings them into a Score that blends by BeastPose.Mix. Play turns
 * a score into a clip with the head lagging, Attack gives the three attacks one rhythm, and Idle,
 * soul_loop and stun compute their pose from sines instead. The gaits make the two runs. Numbers
 * of the look enter where a pose depends on the body, as in bite, Down and Side.
 */
using Figures.Clips;

namespace Figures.Beasts;

/// <summary>What all four-legged beasts do; a boar tosses where a wolf bites.</summary>
sealed class BeastMoves(BeastLook look, Gait run, Gait charge)
{
    /// <summary>
    /// Must stay above guard: static fields are set in the order of the text, and guard copies this
    /// one.
    /// </summary>
    static readonly BeastPose stand = new() { Body = V(0, .055f, 0), Neck = V(0, -4, 0), Head = V(0, 8, 0) };
    /// <summary>
    /// Most fighting clips start and end here, so they can follow one another without a jump. A
    /// change here also reaches every pose built from it.
    /// </summary>
    static readonly BeastPose guard = stand with
    {
        Body = V(0, -.035f, 0), Turn = V(0, 5, 0), Neck = V(0, 14, 0), Head = V(0, -12, 0), Jaw = 14, Ears = -25, ForeR = V(-.17f, 0, .38f), ForeL = V(.17f, 0, .26f), HindR = V(-.17f, 0, -.54f), HindL = V(.17f, 0, -.4f),
    };

    readonly BeastPose crouch = guard with { Body = V(0, -.2f, -.14f), Turn = V(0, 6, 0), Spine = V(0, 14, 0), Neck = V(0, 14, 0), Head = V(0, -22, 0), Jaw = 8, Ears = -50 };
    /// <summary>
    /// With tusks the neck stays level and the head pitches up by 24 degrees, a toss; without them
    /// the neck dips by 10 and the jaw shuts.
    /// </summary>
    readonly BeastPose bite = guard with
    {
        Body = V(0, -.06f, .34f), Turn = V(0, -4, 0), Spine = V(0, -14, 0), Neck = V(0, look.Tusks ? 0 : 10, 0), Head = V(0, look.Tusks ? -24 : -6, 0), Jaw = look.Tusks ? 10 : 0,
        ForeR = V(-.16f, 0, .74f), ForeL = V(.16f, 0, .6f), HindR = V(-.17f, 0, -.4f), HindL = V(.17f, 0, -.3f),
    };

    /// <summary>
    /// Paws are counted from the ground, not from the body, so the forepaws need heights of their
    /// own here. Lift stays 0 and the hind paws stay down.
    /// </summary>
    readonly BeastPose reared = guard with
    {
        Body = V(0, .16f, -.14f), Turn = V(0, -46, 0), Spine = V(0, -10, 0), Neck = V(0, 22, 0), Head = V(0, 22, 0), Jaw = 34, ForeR = V(-.2f, .82f, .5f), ForeL = V(.2f, .68f, .58f), Curl = new(50, 70, 0, 0), HindR = V(-.18f, 0, -.38f), HindL = V(.18f, 0, -.3f),
    };

    /// <summary>
    /// Lift raises body and paws together; the paw heights come on top of it, so the right forepaw
    /// is at .5 + .3 = .8.
    /// </summary>
    readonly BeastPose flying = guard with
    {
        Lift = .5f, Turn = V(0, -14, 0), Spine = V(0, -20, 0), Neck = V(0, 6, 0), Head = V(0, 4, 0), Jaw = 40, ForeR = V(-.15f, .3f, .8f), ForeL = V(.15f, .22f, .84f), HindR = V(-.15f, .1f, -.86f), HindL = V(.15f, .16f, -.8f), Curl = new(20, 10, 60, 50), Ears = -50,
    };

    /// <summary>
    /// Each read makes the clips anew. The times in To are lengths of steps, not moments: skill1
    /// lasts .22 + .05 + .15 + .1 + .14 + .5 = 1.16. In skill2 the spin ends at 360 and not at 0,
    /// because Mix blends plain numbers and would turn the beast all the way back. soul_start ends
    /// in Howl, soul_loop sways around it and soul_end sets out from it, so a change to Howl keeps
    /// the three joined.
    /// </summary>
    public IEnumerable<Clip<BeastPose>> All =>
    [
        Idle("std", stand, 3), Idle("astd", guard, 1.6f), run.Clip("run", stand with { Body = V(0, .03f, 0), Neck = V(0, 10, 0), Head = V(0, -8, 0) }), charge.Clip("arun", guard with { Body = V(0, -.04f, 0), Turn = default, Neck = V(0, 20, 0), Head = V(0, -18, 0) }),
        Attack("attack1", crouch, bite with { Jaw = 42 }, bite),
        Attack("attack2", guard with { Body = V(.04f, -.06f, -.08f), Turn = V(14, -6, -6), Spine = V(16, 0, 0), Neck = V(-20, 4, 0), ForeR = V(-.3f, .5f, .42f), Curl = new(60, 0, 0, 0), Jaw = 26 },
            bite with { Body = V(0, -.1f, .16f), Turn = V(-10, 4, 6), Spine = V(-14, 0, 0), Neck = V(14, 4, 0), ForeR = V(.06f, .24f, .84f), Curl = new(-20, 0, 0, 0), ForeL = V(.18f, 0, .4f), Jaw = 30 },
            bite with { Body = V(0, -.14f, .14f), Turn = V(-16, 6, 6), ForeR = V(.18f, 0, .6f), ForeL = V(.2f, 0, .4f), Neck = V(20, 8, 0) }),
        Attack("attack3", reared, crouch with { Body = V(0, -.2f, .22f), Turn = V(0, 14, 0), ForeR = V(-.2f, 0, .74f), ForeL = V(.2f, 0, .7f), Jaw = 36, Neck = V(0, 4, 0) }, crouch with { Body = V(0, -.22f, .2f), Turn = V(0, 12, 0), ForeR = V(-.2f, 0, .74f), ForeL = V(.2f, 0, .7f), Neck = V(0, 20, 0) }, length: 1.1f),
        Play("skill1", From(guard).To(.22f, crouch).To(.05f, crouch).To(.15f, flying, Ease.Settle).To(.1f, bite with { Body = V(0, -.18f, .3f), Jaw = 44 }, Ease.Strike).To(.14f, bite with { Body = V(0, -.2f, .3f) }).To(.5f, guard)),
        Play("skill2", From(guard).To(.2f, crouch with { Spin = -30 }).To(.4f, guard with { Spin = 330, Lift = .14f, Spine = V(24, 0, 0), Jaw = 30 }, Ease.Soft).To(.12f, bite with { Spin = 360, Jaw = 36 }, Ease.Settle).To(.4f, guard with { Spin = 360 })),
        Play("soul_start", From(guard).To(.26f, crouch).To(.34f, Howl, Ease.Settle)),
        new("soul_loop", 1, t => Howl with { Neck = Howl.Neck + V(2 * Sin(t * Circle), 1.5f * Sin(t * Circle * 8), 0), Body = Howl.Body + V(0, .01f * Sin(t * Circle), 0), Jaw = Howl.Jaw + 4 * Sin(t * Circle * 8) }, true),
        Play("soul_end", From(Howl).To(.16f, crouch).To(.14f, flying, Ease.Settle).To(.1f, bite with { Jaw = 46 }, Ease.Strike).To(.25f, bite).To(.45f, guard)),
        Play("win", From(stand).To(.4f, stand with { Neck = V(0, 24, 0), Head = V(0, 6, 0) }).To(.45f, Howl, Ease.Settle).To(.7f, Howl with { Neck = V(4, -42, 0), Jaw = 26 }).To(.5f, stand)),
        Play("born", From(Down with { Turn = default, Spin = 0 }).To(.2f, Down with { Turn = V(0, 2, 0) }).To(.4f, crouch).To(.22f, guard with { Body = V(0, .02f, 0), Jaw = 40, Neck = V(0, -16, 0) }, Ease.Over).To(.35f, guard)),
        Play("injured", From(guard).To(.07f, guard with { Body = V(.03f, -.12f, -.16f), Turn = V(8, -6, -8), Neck = V(-24, -12, 10), Head = V(-10, -10, 0), Jaw = 30, Ears = -60 }, Ease.Settle).To(.1f, guard with { Body = V(.03f, -.13f, -.16f), Turn = V(8, -5, -8), Neck = V(-20, -6, 10), Jaw = 26 }).To(.3f, guard)),
        Play("died", From(guard).To(.1f, reared with { Body = V(0, .02f, -.1f), Turn = V(0, -20, 8) }, Ease.Settle).To(.1f, reared with { Body = V(0, .02f, -.12f), Turn = V(0, -22, 14) }).To(.3f, crouch with { Body = V(.06f, -.3f, 0), Turn = V(0, 4, -24) }, Ease.Strike)
            .To(.26f, Side, Ease.Strike).To(.08f, Side with { Body = Side.Body + V(0, .035f, 0) }, Ease.Settle).To(.1f, Side, Ease.Strike).To(.4f, Side with { Neck = V(0, 14, 0), Jaw = 16 }).To(.3f, Side with { Neck = V(0, 14, 0), Jaw = 16 })),
        new("stun", 1.5f, t =>
        {
            // One full turn over the whole clip, so its end meets its beginning.
            var a = t / 1.5f * Circle;
            // The neck trails the body by .6 and the head by 1 of the angle, so the sway travels
            // forwards. The paws stay as in guard, and the legs take up the motion.
            return guard with { Body = V(.05f * Sin(a), -.12f, .02f * Cos(a)), Turn = V(0, 2, -7 * Sin(a)), Neck = V(16 * Sin(a - .6f), 26 + 6 * Cos(a), 0), Head = V(10 * Sin(a - 1), 10, -16 * Sin(a - 1)), Jaw = 20, Ears = -60 };
        }, true, 15),
    ];

    /// <summary>On the stage of the menus: out of sight until its hero throws everything open, then up on its hind legs.</summary>
    public Clip<BeastPose> Release => Play("preview_release", From(Down).To(.8f, Down).To(.25f, crouch).To(.3f, reared, Ease.Over).To(.65f, reared with { Turn = V(0, -40, 0), Neck = V(0, 6, 0), Jaw = 40 })
        .To(.22f, crouch with { Body = V(0, -.2f, .1f), Jaw = 36 }, Ease.Strike).To(.2f, crouch with { Body = V(0, -.16f, .08f), Jaw = 30 }).To(.58f, guard));

    /// <summary>
    /// Pitches add up along the bones: -8 for the body, -46 at the neck and -60 at the head, nose
    /// to the sky.
    /// </summary>
    BeastPose Howl => guard with { Body = V(0, .03f, -.04f), Turn = V(0, -8, 0), Neck = V(0, -38, 0), Head = V(0, -14, 0), Jaw = 36, Ears = -60 };
    /// <summary>
    /// Taking off the whole height puts the middle of the back on the ground; .19 * Bulk then makes
    /// room for the trunk. A bulk of 1 leaves it at .19, a boar's 1.45 at about .276.
    /// </summary>
    BeastPose Down => guard with { Body = V(0, -look.Height + .19f * look.Bulk, 0), Turn = V(0, 0, 0), Neck = V(0, 30, 0), Head = V(0, -10, 0), ForeR = V(-.2f, 0, .62f), ForeL = V(.2f, 0, .58f), HindR = V(-.26f, 0, -.3f), HindL = V(.26f, 0, -.26f) };
    // On its left side, the legs stretched out from under it.
    BeastPose Side => guard with
    {
        Body = V(0, -look.Height + .17f * look.Bulk, 0), Turn = V(0, 0, -86), Spine = V(0, 8, 0), Neck = V(0, 4, 0), Head = V(0, 8, 0), Jaw = 24, Ears = -40,
        ForeR = V(-.52f, .14f, .5f), ForeL = V(-.5f, 0, .3f), HindR = V(-.54f, .12f, -.52f), HindL = V(-.5f, 0, -.36f), Curl = new(20, 30, 20, 30),
    };

    /// <summary>
    /// The score knows nothing of beasts and blends with the Mix it is given, which also lifts paws
    /// that step from place to place.
    /// </summary>
    static Score<BeastPose> From(BeastPose pose) => new(pose, BeastPose.Mix);

    /// <summary>
    /// The steps before the return take .48, so length must be greater. At .95 the blow lands at .3
    /// and the way back to guard takes .47; at 1.1 only that way back grows, to .62.
    /// </summary>
    static Clip<BeastPose> Attack(string name, BeastPose back, BeastPose strike, BeastPose after, float length = .95f) =>
        Play(name, From(guard).To(.19f, back).To(.03f, back).To(.08f, strike, Ease.Strike).To(.05f, after, Ease.Settle).To(.13f, after).To(length - .48f, guard));

    // The head comes a moment after the body.
    static Clip<BeastPose> Play(string name, Score<BeastPose> score) => new(name, score.Length, t =>
    {
        // The score is asked for times down to -.02, before its first pose. In an attack the body
        // reaches the blow at .3 and neck, head and ears at .32; the jaw is not delayed.
        var late = score.At(t - .02f);
        return score.At(t) with { Neck = late.Neck, Head = late.Head, Ears = late.Ears };
    });

    /// <summary>
    /// Only trunk, neck, head, jaw and ears move. The paws keep their places, so the legs bend
    /// under the swaying body.
    /// </summary>
    static Clip<BeastPose> Idle(string name, BeastPose pose, float length) => new(name, length, t =>
    {
        // Breath goes round twice while the sway goes round once. Every sine here takes a whole
        // multiple of a, without which the loop would jump at its end.
        float a = t / length * Circle, breath = Sin(a * 2);
        // The ears twitch only while their sine is above .7, and rest for the remainder of the
        // loop.
        return pose with
        {
            Body = pose.Body + V(.008f * Sin(a), .008f * breath, 0), Spine = pose.Spine + V(1.5f * Sin(a), .8f * breath, 0), Neck = pose.Neck + V(7 * Sin(a - .5f), 2.5f * Sin(a * 2 - .8f), 0),
            Head = pose.Head + V(5 * Sin(a - .9f), -1.5f * breath, 0), Jaw = pose.Jaw + 2 * breath, Ears = pose.Ears + 8 * Smooth(.7f, 1, Sin(a * 2 + 1)),
        };
    }, true, 12);
}
