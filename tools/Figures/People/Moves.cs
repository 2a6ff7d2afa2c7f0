/*
 * Makes the clips that heroes share, each a function from time to a Pose, out of the poses a hero
 * passes in. Single movements are a Score, a chain of key poses with durations that starts at
 * From, and go through Play, which delays hands and weapon. Idle, Run, Tremble and Stun compute
 * their poses from waves that fit a whole number of times into the length, so that the end of the
 * loop meets its start.
 */
using Figures.Clips;

namespace Figures.People;

/// <summary>Movements that differ between heroes only by how they stand and what they carry.</summary>
static class Moves
{
    /// <summary>Seconds of a release after which the soul is out.</summary>
    public const float Outbreak = 1.1f;

    /// <summary>Ground that passes under a runner, in units a second; the feet stick to it.</summary>
    public const float RunSpeed = 3.6f;

    public static Score<Pose> From(Pose pose) => new(pose, Pose.Mix);

    /// <summary>The hands come a little after the body, and the weapon after the hands.</summary>
    public static Clip<Pose> Play(string name, Score<Pose> score, bool loop = false, float late = .02f) => new(name, score.Length, t =>
    {
        // With late at .02 the hands lag .02 s and the weapon .032 s. At the start of a clip these
        // times are below zero, so the score has to answer for them too. The weapon reaches a key
        // pose together with the body only if that pose is held for .032 s.
        Pose body = score.At(t), hands = score.At(t - late), weapon = score.At(t - late * 1.6f);
        return body with
        {
            HandR = hands.HandR, HandL = hands.HandL, ElbowR = hands.ElbowR, ElbowL = hands.ElbowL, Head = hands.Head, Grip = hands.Grip,
            WeaponR = weapon.WeaponR, EdgeR = weapon.EdgeR, WeaponL = weapon.WeaponL, EdgeL = weapon.EdgeL, Slide = weapon.Slide,
        };
    }, loop);

    /// <summary>Draws back, strikes at the given second, stays on the hit for a moment, follows through, returns.</summary>
    public static Clip<Pose> Attack(string name, Pose guard, Pose back, Pose strike, Pose after, float hit = .3f, float length = .95f)
    {
        // With hit at .3 there are .21 s before the swing: .168 to draw back and .042 to strain a
        // little further. A hit below .09 would make these times negative.
        float swing = .09f, ready = (hit - swing) * .8f;
        // The pieces add up to length: .168 + .042 + .09 brings the strike at .3, then .08 on the
        // hit, .15 into after and .42 back to guard make .95. The .23 is .08 + .15 and has to
        // change with them; length must exceed hit + .23.
        return Play(name, From(guard).To(ready, back).To(hit - swing - ready, back with { Chest = back.Chest * 1.08f }).To(swing, strike, Ease.Strike)
            .To(.08f, Pose.Mix(strike, after, .12f)).To(.15f, after, Ease.Settle).To(length - hit - .23f, guard));
    }

    /// <summary>Breath, and weight that goes from one foot to the other.</summary>
    public static Clip<Pose> Idle(string name, Pose pose, float length, float depth = 1) => new(name, length, t =>
    {
        // One sway and two breaths to a round: with a length of 3.4 a breath takes 1.7 s. The
        // constant .7 shifts a wave but not its period, so the loop still closes.
        float a = t / length * Circle, breath = Sin(a * 2), sway = Sin(a), after = Sin(a * 2 - .7f);
        // The chest's roll of .8 cancels the -.8 of the hips, so the shoulders stay level. As 1 -
        // breath is never below zero, the hips sink by up to .014 at depth 1 and do not rise above
        // the pose.
        return pose with
        {
            Hip = pose.Hip + V(.012f * sway, -.007f * (1 - breath), .004f * breath) * depth,
            HipTurn = pose.HipTurn + V(1.2f * sway, 0, -.8f * sway) * depth,
            Chest = pose.Chest + V(-1.5f * sway, -1.3f * breath, .8f * sway) * depth,
            Head = pose.Head + V(2.5f * Sin(a - .8f), 1.1f * after, -.4f * sway) * depth,
            HandR = pose.HandR + V(.003f * sway, .01f * after, .005f * breath) * depth,
            HandL = pose.HandL + V(.003f * sway, .01f * after, .005f * breath) * depth,
        };
    }, true, 12);

    /// <param name="carry">How arms and weapon are held; legs and hips are moved here.</param>
    /// <param name="swing">How far each hand goes to and fro.</param>
    public static Clip<Pose> Run(string name, Pose carry, float swingR, float swingL, float cycle = .64f, float lean = 14) => new(name, cycle, t =>
    {
        // At phase 0 the right foot is furthest ahead and to is near its peak, which puts the
        // right hand back and the left one forward. bounce runs twice a round, once for each step.
        float phase = t / cycle, a = phase * Circle, to = Cos(a - .35f), bounce = Cos(2 * a - 2.1f);
        var (footR, toeR) = Foot(phase, cycle, -1);
        var (footL, toeL) = Foot(phase + .5f, cycle, 1);
        // The turns to the side cancel at the head, 9 - 17 + 8 = 0, and bounce drops out of its
        // nod, so the gaze stays steady. Feet, toes, knees and Wind are overwritten, so setting
        // them in carry has no effect.
        return carry with
        {
            Hip = carry.Hip + V(.018f * Sin(a), -.075f - .04f * bounce, .02f), HipTurn = carry.HipTurn + V(-9 * -to, lean, 2.5f * Sin(a)),
            Chest = carry.Chest + V(-17 * to, 5 + 2 * bounce, -2 * Sin(a)), Head = carry.Head + V(8 * to, -lean * .8f - 2 * bounce, 0),
            HandR = carry.HandR + V(.03f * to, .05f * Math.Abs(to), -swingR * to), HandL = carry.HandL + V(.03f * to, .05f * Math.Abs(to), swingL * to),
            FootR = footR, ToeR = toeR, FootL = footL, ToeL = toeL, KneeR = V(-.12f, 0, 1), KneeL = V(.12f, 0, 1), Wind = V(.03f, .03f, -.36f),
        };
    }, true);

    /// <summary>Drops out of the air, lands deep, rises.</summary>
    public static Clip<Pose> Born(Pose guard)
    {
        // Lift raises feet and hips alike. landed is made from guard again, so the fall is the way
        // back to guard's own Lift.
        var air = guard with
        {
            Lift = 2.4f, FootR = V(-.12f, .3f, .12f), FootL = V(.12f, .12f, -.18f), ToeR = V(-.2f, -.7f, .8f), ToeL = V(.2f, -.9f, .4f),
            Chest = V(0, 12, 0), Head = V(0, 14, 0), HipTurn = V(0, 8, 0), Wind = V(0, .2f, -.15f), HandL = V(.48f, .1f, -.05f),
        };
        var landed = guard with { Hip = V(0, -.42f, .02f), HipTurn = guard.HipTurn + V(0, 20, 0), Chest = guard.Chest + V(0, 18, 0), Head = V(0, 12, 0), HandL = V(.42f, -.42f, .12f), Wind = V(0, -.1f, -.2f) };
        // The knees give in two steps: the hips are .3 down at the impact and .42 a tenth of a
        // second later. On the way up they pass guard by .03 before they settle.
        return Play("born", From(air).To(.3f, landed with { Hip = V(0, -.3f, .02f) }, Ease.Strike).To(.1f, landed, Ease.Settle).To(.14f, landed)
            .To(.42f, guard with { Hip = guard.Hip + V(0, .03f, 0), Chest = guard.Chest - V(0, 5, 0) }).To(.24f, guard));
    }

    /// <summary>Struck backwards off the feet; stays on the ground.</summary>
    public static Clip<Pose> Injured(Pose guard)
    {
        // Grip goes to 0 so that the left hand lets go of the shaft; otherwise Joints would pull
        // it back to the weapon.
        var struck = guard with
        {
            Hip = V(0, -.08f, -.12f), HipTurn = guard.HipTurn * .5f + V(0, -12, 0), Chest = V(10, -16, 4), Head = V(0, 22, 6), HandR = V(-.45f, -.12f, .2f), HandL = V(.45f, -.05f, .22f), Grip = 0,
        };
        var reeling = struck with
        {
            Hip = V(.02f, -.26f, -.3f), HipTurn = V(8, -26, -4), Chest = V(-8, -4, 0), Head = V(0, -14, 0), FootR = V(-.16f, 0, -.3f), FootL = V(.15f, 0, .16f), HandR = V(-.5f, .12f, .1f), HandL = V(.5f, .2f, .12f),
        };
        // Lying leaves Hip as it is in guard, so it is given here: .96 - .8 puts the hips .16
        // above the ground.
        var down = Lying(guard) with { Hip = V(0, -.8f, -.3f) };
        return Play("injured", From(guard).To(.09f, struck, Ease.Settle).To(.07f, struck).To(.24f, reeling).To(.3f, down with { Head = V(0, -20, 0) }, Ease.Strike)
            .To(.1f, down with { Hip = V(0, -.74f, -.31f), HipTurn = V(10, -74, 0) }, Ease.Settle).To(.14f, down, Ease.Strike).To(.3f, down with { Head = V(16, 6, 0) }).Hold(.3f));
    }

    static Pose Lying(Pose guard) => guard with
    {
        HipTurn = V(10, -82, 0), Chest = V(4, 6, 0), Head = V(10, 4, 0), HandR = V(-.42f, -.08f, -.02f), HandL = V(.36f, -.08f, .2f), ElbowR = V(-.5f, -.1f, -1), ElbowL = V(.5f, -.1f, -1),
        FootR = V(-.16f, 0, .34f), FootL = V(.18f, .03f, .56f), KneeR = V(-.35f, 1, .2f), KneeL = V(.5f, 1, .2f), ToeR = V(-.3f, .1f, 1), ToeL = V(.5f, .9f, .5f),
        WeaponR = V(-.75f, -.04f, .6f), EdgeR = V(0, 1, 0), WeaponL = V(.5f, 0, .8f), EdgeL = V(0, 1, 0), Grip = 0, Slide = 0, Wind = V(0, -.02f, -.03f),
    };

    /// <summary>The knees give way first, then the rest follows.</summary>
    public static Clip<Pose> Died(Pose guard)
    {
        var struck = guard with { Hip = V(0, -.1f, -.06f), HipTurn = V(0, 8, 0), Chest = V(0, 26, 0), Head = V(0, 20, 0), HandL = V(.08f, -.26f, .26f), Grip = 0 };
        // Each stage starts from the one before, so a field changed in struck or knees also
        // reaches down, unless down sets it itself.
        var knees = struck with
        {
            Hip = V(0, -.5f, -.04f), HipTurn = V(0, 2, 0), Chest = V(0, 14, 3), Head = V(0, 26, 5), FootR = V(-.14f, 0, -.42f), FootL = V(.14f, 0, -.42f), ToeR = V(-.1f, -1, -.25f), ToeL = V(.1f, -1, -.25f),
            HandR = V(-.3f, -.42f, .12f), HandL = V(.22f, -.44f, .14f), WeaponR = V(-.4f, -.35f, .85f), EdgeR = V(0, 1, 0),
        };
        var down = knees with
        {
            Hip = V(0, -.83f, .1f), HipTurn = V(14, 84, 0), Chest = V(0, -3, 0), Head = V(62, -4, 0), FootR = V(-.2f, 0, -.7f), FootL = V(.16f, 0, -.74f), KneeR = V(-.4f, -.6f, .2f), KneeL = V(.4f, -.6f, .2f),
            ToeR = V(-.3f, -.2f, -1), ToeL = V(.3f, -.2f, -1), HandR = V(-.4f, -.06f, .2f), HandL = V(.38f, -.06f, .02f), ElbowR = V(-1, .3f, 0), ElbowL = V(1, .3f, 0),
            WeaponR = V(-.5f, 0, .85f), EdgeR = V(0, 1, 0), WeaponL = V(.6f, 0, .8f), EdgeL = V(0, 1, 0), Wind = V(0, 0, -.05f), Slide = 0,
        };
        // Both impacts rebound by .04 before the weight comes to rest, first on the knees, then at
        // full length.
        return Play("died", From(guard).To(.1f, struck, Ease.Settle).To(.2f, struck).To(.34f, knees, Ease.Strike).To(.07f, knees with { Hip = V(0, -.46f, -.04f) }, Ease.Settle).To(.25f, knees)
            .To(.36f, down, Ease.Strike).To(.08f, down with { Hip = V(0, -.79f, .1f) }, Ease.Settle).To(.12f, down).Hold(.35f));
    }

    /// <summary>Holds back a great force.</summary>
    public static Clip<Pose> Tremble(string name, Pose pose, float length, float depth = 1) => new(name, length, t =>
    {
        // Nine whole shivers to a round keep the loop closed; depth scales these and not the slow
        // wave. At t = 0 both waves are zero, so the clip starts exactly at pose.
        float a = t / length * Circle, slow = Sin(a), fast = Sin(a * 9) * depth;
        // Lift sways only in a pose that is already in the air: .24 moves between .21 and .27,
        // while a pose on the ground stays there.
        return pose with
        {
            Hip = pose.Hip + V(0, -.012f * slow, .003f * fast), Chest = pose.Chest + V(.5f * fast, 1.5f * slow, 0), Lift = pose.Lift + (pose.Lift > 0 ? .03f * slow : 0),
            HandR = pose.HandR + V(0, .01f * slow + .004f * fast, 0), HandL = pose.HandL + V(0, .01f * slow - .004f * fast, 0),
        };
    }, true);

    /// <summary>Reels in a circle on soft knees.</summary>
    public static Clip<Pose> Stun(Pose guard, Vector3? handL = null)
    {
        const float length = 1.6f;
        var loose = guard with
        {
            Hip = V(0, -.12f, 0), HipTurn = default, Chest = V(0, 16, 0), Head = V(0, 20, 0), HandR = V(-.3f, -.5f, .12f), HandL = handL ?? V(.28f, -.5f, .12f), Grip = 0,
            WeaponR = V(-.3f, -.55f, .75f), EdgeR = V(0, .5f, .8f), FootR = V(-.17f, 0, -.04f), FootL = V(.17f, 0, .06f), KneeR = V(.1f, 0, 1), KneeL = V(-.1f, 0, 1),
        };
        return new("stun", length, t =>
        {
            float a = t / length * Circle, x = Sin(a), z = Cos(a);
            // Chest and head trail the hips by .5 and 1.1 of the angle, so the reeling runs up the
            // body. z * z lowers the hips at both the front and the back of the circle.
            return loose with
            {
                Hip = loose.Hip + V(.06f * x, -.02f * z * z, .05f * z), HipTurn = V(5 * x, 4 * z, -5 * x), Chest = loose.Chest + V(8 * Sin(a - .5f), 7 * Cos(a - .5f), -7 * Sin(a - .5f)),
                Head = loose.Head + V(10 * Sin(a - 1.1f), 10 * Cos(a - 1.1f), -14 * Sin(a - 1.1f)),
                HandR = loose.HandR + V(.06f * Sin(a - 1), 0, .07f * Cos(a - 1)), HandL = loose.HandL + V(.06f * Sin(a - 1), 0, .07f * Cos(a - 1)),
            };
        }, true, 15);
    }

    /// <summary>What heroes show on the stage of the menus: calling a soul, taking it back, sitting over their breath; and how they pick something up.</summary>
    public static IEnumerable<Clip<Pose>> Stage(Pose stand, Pose guard)
    {
        var gathered = stand with { Hip = V(0, -.12f, 0), Chest = V(0, 12, 0), Head = V(0, 6, 0), HandR = V(-.14f, -.24f, .3f), HandL = V(.14f, -.2f, .32f), Grip = 0 };
        var open = stand with { Hip = V(0, .01f, 0), Chest = V(0, -12, 0), Head = V(0, -8, 0), HandR = V(-.46f, .16f, .16f), HandL = V(.46f, .2f, .16f), Grip = 0, Wind = V(0, .08f, -.3f) };
        yield return Release(stand, gathered, open, guard);
        yield return Play("preview_recall", From(stand).To(.35f, open).To(.35f, gathered, Ease.Settle).To(.15f, gathered).To(.45f, stand));
        var low = stand with
        {
            Hip = V(0, -.42f, .02f), HipTurn = V(0, 22, 0), Chest = V(0, 26, 10), Head = V(0, 12, 0), HandR = V(-.3f, -.24f, .2f), HandL = V(.1f, -.6f, .3f), Grip = 0,
            FootR = V(-.13f, 0, -.36f), FootL = V(.15f, 0, .26f), ToeR = V(-.1f, -.9f, .5f),
        };
        yield return Play("collect", From(stand).To(.4f, low, Ease.Settle).To(.3f, low with { HandL = V(.04f, -.66f, .36f) }).To(.3f, low with { HandL = V(.12f, -.46f, .3f), Head = V(0, 4, 0) }).To(.4f, stand));
        // Lift raises the feet with the hips, so the sitting body floats. The right foot lies on
        // the left side and the left one on the right, which crosses the legs.
        var seated = stand with
        {
            Lift = .3f, Hip = V(0, -.74f, -.05f), HipTurn = default, Chest = default, Head = V(0, 6, 0), FootR = V(.13f, .02f, .26f), FootL = V(-.13f, .07f, .3f), KneeR = V(-1, .1f, .45f), KneeL = V(1, .1f, .45f),
            ToeR = V(.9f, 0, .3f), ToeL = V(-.9f, 0, .3f), HandR = V(-.3f, -.44f, .26f), HandL = V(.3f, -.44f, .26f), ElbowR = V(-1, -.2f, -.4f), ElbowL = V(1, -.2f, -.4f), Grip = 0, WeaponR = V(-.75f, .02f, .6f), WeaponL = V(.75f, .02f, .6f), EdgeL = V(0, 1, 0), Slide = 0,
        };
        yield return new("preview_absorb", 3.6f, t =>
        {
            // The 3.6 must match the length given to the clip, or the loop jumps at its end.
            var a = t / 3.6f * Circle;
            return seated with { Lift = seated.Lift + .04f * Sin(a), Chest = V(0, -1.5f * Sin(a * 2), 0), Head = seated.Head + V(0, 1.5f * Sin(a * 2 - .6f), 0) };
        }, true, 12);
        yield return Play("trans", From(stand).To(.4f, gathered).To(.1f, gathered).To(.3f, open, Ease.Settle).To(.3f, open).To(.5f, stand));
    }

    /// <summary>Wakes with his head bowed, draws everything in and throws it open: there his soul breaks out, at <see cref="Outbreak"/>.</summary>
    static Clip<Pose> Release(Pose stand, Pose gathered, Pose open, Pose guard)
    {
        var asleep = stand with { Hip = V(0, -.03f, 0), Chest = V(0, 10, 0), Head = V(0, 26, 0), Grip = 0 };
        var deep = gathered with
        {
            Hip = V(0, -.27f, -.02f), HipTurn = V(0, 14, 0), Chest = V(0, 22, 0), Head = V(0, 20, 0), HandR = V(.06f, -.3f, .27f), HandL = V(-.04f, -.22f, .31f), Wind = V(0, -.08f, .1f),
        };
        var burst = open with
        {
            Hip = V(0, -.1f, .03f), Chest = V(0, -17, 0), Head = V(0, -16, 0), HandR = V(-.52f, -.02f, .1f), HandL = V(.5f, .1f, .08f), WeaponR = V(-.55f, 1, .1f), EdgeR = V(-1, -.5f, 0),
            FootR = V(-.26f, 0, -.14f), FootL = V(.26f, 0, .16f), Wind = V(0, .2f, -.45f),
        };
        // The first three pieces take .35 + .45 + .18 = .98 s, and the strike fills the .12 left
        // until Outbreak. Change one of them and .98 must change too; their sum has to stay below
        // Outbreak.
        return Play("preview_release", From(asleep).To(.35f, asleep).To(.45f, deep).To(.18f, deep with { Hip = V(0, -.29f, -.02f) }).To(Outbreak - .98f, burst, Ease.Strike)
            .To(.1f, burst with { Hip = V(0, -.14f, .03f) }, Ease.Settle).To(1.05f, burst with { Hip = V(0, -.12f, .03f), Chest = V(0, -12, 0), Head = V(0, -9, 0), Wind = V(0, .1f, -.35f) }).To(.75f, guard));
    }

    // On the ground for a good third of the round, going back with it; then up behind and forwards in an arc.
    static (Vector3 Foot, Vector3 Toe) Foot(float phase, float cycle, float side)
    {
        const float ground = .36f;
        phase -= Floor(phase);
        // Half the ground that passes while the foot is down: 3.6 * .64 * .36 / 2 = .415. The foot
        // goes back twice that far in .64 * .36 = .23 s, which is RunSpeed, so it does not slide.
        float reach = RunSpeed * cycle * ground / 2, x = side * .075f;
        if (phase < ground)
        {
            var t = phase / ground;
            // The toes come down from .12 within the first .15 of the contact, and past .55 they
            // point down to push off, which makes Joints raise the ankle.
            return (V(x, 0, Mix(reach, -reach, t)), V(side * .08f, -.75f * Smooth(.55f, 1, t) + .12f * Smooth(.15f, 0, t), 1));
        }
        var u = (phase - ground) / (1 - ground);
        // Begins at -reach, where the contact ends, and finishes at reach, where it starts, so the
        // foot does not jump. The toe values below meet -.75 and .12 in the same way; change both
        // sides together.
        var p = Along([V(x, 0, -reach), V(x, .24f, -reach - .2f), V(x, .42f, -.22f), V(x, .3f, .26f), V(x, .1f, reach + .1f), V(x, 0, reach)], u);
        return (p, V(side * .08f, Along([-.75f, -1.6f, -1.1f, -.35f, .1f, .12f], u), 1));
    }
}
