/*
 * Makes the walking and bowing clips of townspeople out of a pose they already hold. Walk adds
 * sways to that pose and replaces feet, toes, knees and wind; Foot gives the place of one foot for
 * any moment of the round. Greet bends the body and leaves the hands as they are. Nothing is
 * stored between calls.
 */
using Figures.Clips;

namespace Figures.People.Folk;

/// <summary>Moves of people who have time.</summary>
static class Strolls
{
    // Share of a round that a foot stands, and how far before and behind the hip it does.
    const float Ground = .6f, Reach = .34f;

    /// <param name="carry">How things are held; legs and hips are moved here.</param>
    public static Clip<Pose> Walk(string name, Pose carry, float pace, float swingR, float swingL)
    {
        // A standing foot goes back by 2 * Reach during Ground of the round, and this length makes
        // it do so at just the pace, so it does not slide. At 1.4 it is .68 / .84, about .81
        // seconds. The pace must be above zero.
        var cycle = Reach * 2 / (pace * Ground);
        return new(name, cycle, t =>
        {
            // The sway follows the feet .2 radians late. The bounce runs at twice the rate, once
            // for each step.
            float phase = t / cycle, a = phase * Circle, to = Cos(a - .2f), bounce = Cos(2 * a - .5f);
            var (footR, toeR) = Foot(phase, -1);
            // Half a round behind the right foot. As each stands for .6 of the round, both are
            // down for .1 of it at every change.
            var (footL, toeL) = Foot(phase + .5f, 1);
            // The turns of hip, chest and head share one wave, and 7 - 12 + 5 is 0, so the
            // shoulders go against the hips while the face keeps its direction. Each hand goes
            // back as the foot on its side comes forwards.
            return carry with
            {
                Hip = carry.Hip + V(.02f * Sin(a), -.045f - .014f * bounce, 0), HipTurn = carry.HipTurn + V(7 * to, 2, 2 * Sin(a)),
                Chest = carry.Chest + V(-12 * to, 1.5f * bounce, -1.5f * Sin(a)), Head = carry.Head + V(5 * to, -bounce, 0),
                HandR = carry.HandR + V(0, .02f * Math.Abs(to), -swingR * to), HandL = carry.HandL + V(0, .02f * Math.Abs(to), swingL * to),
                FootR = footR, ToeR = toeR, FootL = footL, ToeL = toeL, KneeR = V(-.12f, 0, 1), KneeL = V(.12f, 0, 1), Wind = V(.02f, 0, -.12f),
            };
        }, true, 24);
    }

    /// <summary>A bow, whatever the hands hold.</summary>
    public static Clip<Pose> Greet(string name, Pose stand)
    {
        var bow = stand with { Hip = stand.Hip - V(0, .02f, .05f), HipTurn = stand.HipTurn + V(0, 12, 0), Chest = stand.Chest + V(0, 20, 0), Head = stand.Head + V(0, 12, 0) };
        // Down in .5 seconds, held for .35 and up again in .6; it ends in the pose it began with.
        return Moves.Play(name, Moves.From(stand).To(.5f, bow, Ease.Settle).To(.35f, bow).To(.6f, stand));
    }

    static (Vector3 Foot, Vector3 Toe) Foot(float phase, float side)
    {
        // Brings any phase into 0 to 1: the left foot's 1.4 becomes .4.
        phase -= Floor(phase);
        float x = side * .08f, out_ = side * .14f;
        if (phase < Ground)
        {
            var t = phase / Ground;
            // The toe comes down from .2 in the first .14 of the stand and points to -.5 at its
            // end, as the heel lifts.
            return (V(x, 0, Mix(Reach, -Reach, t)), V(out_, -.5f * Smooth(.68f, 1, t) + .2f * Smooth(.14f, 0, t), 1));
        }
        var u = (phase - Ground) / (1 - Ground);
        // Both lists begin with the last values of the stand and end with its first ones. Change
        // them together, or the foot jumps when it lifts or lands.
        return (Along([V(x, 0, -Reach), V(x, .1f, -Reach * .6f), V(x, .11f, .06f), V(x, .06f, Reach * .8f), V(x, 0, Reach)], u), V(out_, Along([-.5f, -.7f, -.15f, .2f, .2f], u), 1));
    }
}
