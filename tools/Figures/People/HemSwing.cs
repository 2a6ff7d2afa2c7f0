/*
 * Moves the points of a skirt's hem after their goals with a damped spring. The points and speeds
 * live from one Step to the next, so each person needs an instance of their own. Step pulls each
 * point, then pushes it out, limits its distance and lifts it off the ground.
 */
namespace Figures.People;

/// <summary>The skirt follows the body late, but never lets a leg through.</summary>
sealed class HemSwing(PersonRig rig)
{
    const float Pull = 15;
    const int Steps = 4;

    Vector3[] points = [], speeds = [];

    /// <summary>
    /// Goals hold two rows of equal length, and their number must stay that of the first call. The
    /// array returned is the one kept here and changes with the next call.
    /// </summary>
    public Vector3[] Step(Joints j, Vector3[] goals, float seconds, float wave)
    {
        if (points.Length == 0) (points, speeds) = ([.. goals], new Vector3[goals.Length]);
        var sides = goals.Length / 2;
        var dt = seconds / Steps;
        for (var i = 0; i < goals.Length; i++)
        {
            var angle = i % sides * Circle / sides;
            var outward = rig.HemOutward(j, i);
            var goal = goals[i] + outward * ((i < sides ? .004f : .014f) * (1 + Sin(wave + angle * 2)));
            for (var step = 0; step < Steps; step++)
            {
                // The damping is .75 * Pull, well below the 2 * Pull that would stop all swinging,
                // so the hem overshoots a little. Four short steps keep the spring steadier than
                // one long one.
                speeds[i] += ((goal - points[i]) * Pull * Pull - speeds[i] * Pull * .75f) * dt;
                points[i] += speeds[i] * dt;
            }
            // Moves a point that is further in than its goal back out to it; one further out is
            // left alone.
            points[i] += outward * Math.Max(0, Dot(goals[i] - points[i], outward));
            // Not far from its place either, or fast turns tear it off.
            var off = points[i] - goals[i];
            if (off.Length() > .22f) points[i] = goals[i] + Unit(off) * .22f;
            points[i].Y = Math.Max(points[i].Y, .02f);
        }
        return points;
    }
}
