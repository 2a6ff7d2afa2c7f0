/*
 * Turns a handful of numbers into a looping run for a four-legged figure. Clip asks Paw for each
 * of the four paws at its own shift in the round and lays waves for body, spine, neck and head
 * over the pose it is given. Paw wraps its phase, so paws and waves repeat together and the end of
 * the clip meets its start.
 */
using Figures.Clips;

namespace Figures.Beasts;

/// <summary>The order of the paws and how the back helps them.</summary>
/// <param name="Phases">When each paw comes down: fore right, fore left, hind right, hind left.</param>
/// <param name="Ground">Share of the round that a paw stays down.</param>
record Gait(Vector4 Phases, float Ground, float Seconds, float Bend, float Bounce)
{
    public static readonly Gait Gallop = new(new(.5f, .62f, 0, .1f), .28f, .5f, 26, .07f);
    public static readonly Gait Trot = new(new(0, .5f, .5f, 0), .42f, .5f, 4, .03f);

    public Clip<BeastPose> Clip(string name, BeastPose carry) => new(name, Seconds, t =>
    {
        // Peaks .42 of a round after the hind right paw lands. In Gallop the hind paws have lifted
        // by .38 and the fore paws land from .5, so the back is longest in mid-air.
        float phase = t / Seconds, a = phase * Circle, stretch = Cos(a - Circle * (Phases.Z + .42f));
        var (foreR, curlA) = Paw(phase - Phases.X, -.1f, .3f, true);
        var (foreL, curlB) = Paw(phase - Phases.Y, .1f, .3f, true);
        var (hindR, curlC) = Paw(phase - Phases.Z, -.12f, -.42f, false);
        var (hindL, curlD) = Paw(phase - Phases.W, .12f, -.42f, false);
        return carry with
        {
            Body = carry.Body + V(0, Bounce * Sin(a - 1.2f) - .03f, 0), Turn = carry.Turn + V(0, -Bend * .28f * Sin(a - .6f), 0), Spine = carry.Spine - V(0, Bend * stretch, 0),
            Neck = carry.Neck + V(0, Bend * .35f * stretch, 0), Head = carry.Head + V(0, Bend * .25f * Sin(a), 0), Ears = -35, Tail = carry.Tail,
            ForeR = foreR, ForeL = foreL, HindR = hindR, HindL = hindL, Curl = new(curlA, curlB, curlC, curlD),
        };
    }, true);

    (Vector3, float) Paw(float phase, float x, float z, bool fore)
    {
        phase -= Floor(phase);
        var reach = People.Moves.RunSpeed * Seconds * Ground / 2;
        // Going back 2 * reach within Ground * Seconds is exactly RunSpeed, so the paw does not
        // slide under a body that runs that fast.
        if (phase < Ground) return (V(x, 0, z + Mix(reach, -reach, phase / Ground)), Mix(-6, 14, phase / Ground));
        var t = (phase - Ground) / (1 - Ground);
        var p = Along([V(x, 0, -reach), V(x, .12f, -reach - .14f), V(x, .24f, -.1f), V(x, .2f, reach * .6f), V(x, .08f, reach + .08f), V(x, 0, reach)], t);
        return (p + V(0, 0, z), Along([14, 60, fore ? 95 : 55, fore ? 50 : 20, -4, -6], t));
    }
}
