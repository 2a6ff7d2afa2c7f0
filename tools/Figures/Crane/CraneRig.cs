/*
 * Sets up the crane's bones and turns a CranePose into a Stance. The constructor adds the bones at
 * rest; Stand then places the body and works outwards through Bend, parents before children,
 * because each bone takes its place from the one that bears it. CraneBody shares the bone numbers,
 * NeckLine and At.
 */
using Figures.Bones;

namespace Figures.Crane;

/// <summary>Bones of the crane: a long neck, wings of four bones, thin legs that trail.</summary>
sealed class CraneRig
{
    /// <summary>
    /// The numbers follow the order of adding in the constructor: four neck bones before the head,
    /// four to a wing, two to a leg.
    /// </summary>
    public const int Root = 0, Body = 1, Neck = 2, Head = 6, WingR = 7, WingL = 11, LegR = 15, LegL = 17, Tail = 19;
    public const int NeckLength = 4;
    /// <summary>At rest it hovers so high that its toes just clear the ground.</summary>
    const float Above = 1.5f;

    public static readonly Vector3[] NeckLine = [V(0, .42f, .14f), V(0, .78f, .34f), V(0, 1.12f, .22f), V(0, 1.45f, .1f), V(0, 1.72f, .22f), V(0, 1.8f, .36f)];

    public CraneRig(string name)
    {
        var s = Skeleton;
        s.Add("Root", -1, default);
        s.Add("Body", Root, At(0, 0, 0));
        s.AddRow("Neck", Body, [.. Enumerable.Range(0, NeckLength).Select(i => At(Along(NeckLine, i / 4.6f)))]);
        s.Add("Head", Neck + NeckLength - 1, At(0, 1.74f, .27f));
        foreach (var (side, x) in new[] { ("R", -1), ("L", 1) })
            s.AddRow("Wing" + side, Body, [At(x * .2f, .35f, 0), At(x * .85f, .78f, -.12f), At(x * 1.45f, 1.42f, -.05f), At(x * 1.73f, 1.72f, -.05f)]);
        foreach (var (side, x) in new[] { ("R", -1), ("L", 1) })
            s.AddRow("Leg" + side, Body, [At(x * .1f, -.25f, -.25f), At(x * .12f, -.7f, -.1f)]);
        s.Add("Tail", Body, At(0, -.3f, -.42f));
        s.AddDummy("Dummy_Hit", Body, At(0, .2f, .1f));
        s.AddDummy("Dummy_Head", Head, At(0, 2.1f, .3f));
        s.AddDummy("Dummy_Foot", Root, default);
        s.AddDummy(name, Body, At(0, 0, 0));
    }

    public Skeleton Skeleton { get; } = new();

    /// <summary>
    /// Places are given around the body's middle. The toe tips, at -1.47 there, end up .03 above
    /// the ground.
    /// </summary>
    public static Vector3 At(Vector3 v) => v + V(0, Above, 0);
    public static Vector3 At(float x, float y, float z) => V(x, y + Above, z);

    public Stance Stand(CranePose p)
    {
        var s = new Stance(Skeleton);
        s.Set(Body, At(p.Body), Turn(p.Turn));
        // Every bone passes its turn on, so equal quarters add up to the whole: a pitch of 60 is
        // 15 at each.
        for (var i = 0; i < NeckLength; i++) Bend(Neck + i, Turn(p.Neck / NeckLength));
        Bend(Head, Turn(p.Head));
        Fold(WingR, p.R, -1);
        Fold(WingL, p.L, 1);
        foreach (var leg in (int[])[LegR, LegL])
        {
            Bend(leg, Turn(0, p.Legs.X, 0));
            Bend(leg + 1, Turn(0, p.Legs.Y, 0));
        }
        Bend(Tail, Turn(0, p.Tail, 0));
        return s;

        void Bend(int bone, Quaternion turn)
        {
            s.Follow(bone);
            s.Turns[bone] *= turn;
        }

        void Fold(int bone, Wing w, int side)
        {
            // Side mirrors yaw and roll but not pitch, so equal values move both wings alike.
            // Elbow and wrist add a share of Forward and Twist, and the tip goes on by .35 of the
            // wrist's angle: 7 degrees for 20.
            Bend(bone, Turn(-side * w.Forward, w.Twist, side * w.Raise));
            Bend(bone + 1, Turn(-side * w.Forward * .25f, w.Twist * .3f, side * w.Elbow));
            Bend(bone + 2, Turn(-side * w.Forward * .25f, w.Twist * .3f, side * w.Wrist));
            Bend(bone + 3, Turn(0, 0, side * w.Wrist * .35f));
        }
    }
}
