/*
 * Builds the skeleton in the posture of a default BeastPose and turns any other pose into a Stance
 * of it. The constructor places trunk and head from the look, finds the leg joints with Legs, and
 * hangs the strands. Stand sets the loin, lets the other bones follow parent before child, and
 * solves each leg from its paw with the same Legs. Skin and poses refer to bones by the constants,
 * so these must match the order in which bones are added.
 */
using Figures.Bones;

namespace Figures.Beasts;

/// <summary>The one skeleton of all four-legged beasts, and how poses move it.</summary>
sealed class BeastRig
{
    /// <summary>
    /// Each leg takes three places and each strand as many as its count. A bone put in between
    /// shifts all the later numbers.
    /// </summary>
    public const int Root = 0, Loin = 1, Hips = 2, Chest = 3, Neck = 4, Head = 5, Jaw = 6, EarR = 7, EarL = 8,
        ForeR = 9, ForeL = 12, HindR = 15, HindL = 18, ManeNeck = 21, ManeChest = 23, ManeBack = 25, Tail = 27, Beard = 31;
    /// <summary>
    /// Beard is 27 + 4, so a longer tail must move it too.
    /// </summary>
    const int TailLength = 4;

    readonly BeastLook k;

    public BeastRig(string name, BeastLook look)
    {
        // Must come first, since At, Skull, Top and Legs all read it.
        k = look;
        var s = Skeleton;
        s.Add("Root", -1, default);
        s.Add("Loin", Root, At(0, .03f, -.16f));
        s.Add("Hips", Loin, At(0, 0, -.4f));
        s.Add("Chest", Loin, At(0, .02f, .1f));
        s.Add("Neck", Chest, At(0, .05f + k.Hump * .2f, .36f));
        s.Add("Head", Neck, At(0, .16f + k.Hump * .4f, .5f));
        s.Add("Jaw", Head, Skull(0, -.045f, .03f));
        s.Add("EarR", Head, Skull(-.065f, .09f, -.02f));
        s.Add("EarL", Head, Skull(.065f, .09f, -.02f));
        // The paws of a default pose decide the resting legs, so changing those defaults changes
        // the skeleton as well.
        BeastPose rest = new();
        foreach ((var leg, var parent, var fore, var paw) in new[]
            { ("ForeR", Chest, true, rest.ForeR), ("ForeL", Chest, true, rest.ForeL), ("HindR", Hips, false, rest.HindR), ("HindL", Hips, false, rest.HindL) })
        {
            var top = Top(fore, paw.X < 0);
            var reach = Legs(top, paw, fore, 0);
            var first = s.Add(leg, parent, top);
            s.Add(leg + "Lower", first, reach.Joint);
            // The paw bone sits at the ankle, not on the ground.
            s.Add(leg + "Paw", first + 1, reach.End);
        }
        // Lifts the roots of the mane to the top of the back: .19 for a bulk of 1 without a hump,
        // about .25 for the boar.
        var back = .09f + .08f * k.Hump + .1f * k.Bulk;
        Hang("ManeNeck", Neck, 2, .03f, Skull(0, .08f, -.08f), V(0, .14f, -.3f));
        Hang("ManeChest", Chest, 2, .03f, At(0, back + .04f, .2f), V(0, .12f, -.34f));
        Hang("ManeBack", Loin, 2, .025f, At(0, back, -.12f), V(0, .08f, -.26f));
        Hang("Tail", Hips, TailLength, .07f, At(0, .05f, -.54f), k.Tusks ? V(0, .05f, -.34f) : V(0, .16f, -.72f));
        Hang("Beard", Jaw, 2, .08f, Skull(0, -.07f, .14f), V(0, -.24f, -.1f));
        s.AddDummy("Dummy_Hit", Chest, At(0, 0, .2f));
        s.AddDummy("Dummy_Head", Head, Skull(0, .4f, 0));
        s.AddDummy("Dummy_Foot", Root, default);
        s.AddDummy(name, Loin, At(0, .2f, 0));
    }

    public Skeleton Skeleton { get; } = new();
    public List<Strand> Strands { get; } = [];

    /// <summary>On the body at rest, from the middle of the back.</summary>
    public Vector3 At(float x, float y, float z) => V(x, k.Height + y, z);
    /// <summary>On the head at rest, from the middle of the skull.</summary>
    public Vector3 Skull(float x, float y, float z) => At(x, .23f + k.Hump * .4f + y, .59f + z);

    public Stance Stand(BeastPose p)
    {
        var s = new Stance(Skeleton);
        Quaternion spin = Turn(p.Spin, 0, 0), body = spin * Turn(p.Turn);
        // Lift goes into the body and into the paws. Body moves the trunk alone, so the legs have
        // to bend.
        var ground = V(0, p.Lift, 0);
        s.Set(Root, default, Quaternion.Identity);
        // The body turns about its middle, not about the loin.
        var loin = ground + Rotate(spin, p.Body) + At(0, 0, 0) + Rotate(body, Skeleton.Bones[Loin].Place - At(0, 0, 0));
        s.Set(Loin, loin, body);
        // The halves are opposed, so a spine pitch of 14 turns the chest by 7 and the hips by -7.
        Bend(Chest, Turn(p.Spine / 2));
        Bend(Hips, Turn(-p.Spine / 2));
        Bend(Neck, Turn(p.Neck));
        Bend(Head, Turn(p.Head));
        Bend(Jaw, Turn(0, p.Jaw, 0));
        Bend(EarR, Turn(0, -p.Ears, 0));
        Bend(EarL, Turn(0, -p.Ears, 0));
        // Legs come after chest and hips, whose new places they start from.
        Leg(ForeR, true, p.ForeR, p.Curl.X);
        Leg(ForeL, true, p.ForeL, p.Curl.Y);
        Leg(HindR, false, p.HindR, p.Curl.Z);
        Leg(HindL, false, p.HindL, p.Curl.W);
        foreach (var strand in Strands)
            foreach (var bone in strand.Bones) s.Follow(bone);
        return s;

        void Bend(int bone, Quaternion turn)
        {
            // Follow first brings the bone along with its parent; the turn then applies in the
            // bone's own axes.
            s.Follow(bone);
            s.Turns[bone] *= turn;
        }

        void Leg(int bone, bool fore, Vector3 paw, float curl)
        {
            s.Follow(bone);
            Vector3 start = s.Places[bone], restStart = Skeleton.Bones[bone].Place;
            // The resting joints are the measure: Turns compares the leg now with the leg at rest.
            Reach now = Legs(start, ground + Rotate(spin, paw), fore, curl, spin), rest = new(Skeleton.Bones[bone + 1].Place, Skeleton.Bones[bone + 2].Place);
            var (upper, lower) = now.Turns(start, rest, restStart);
            s.Set(bone, start, upper);
            s.Set(bone + 1, now.Joint, lower);
            // The paw takes the spin and its curl but not the tilt of the body, so it stays flat
            // while the trunk pitches.
            s.Set(bone + 2, now.End, spin * Turn(0, curl, 0));
        }
    }

    /// <summary>
    /// Two capsules along the trunk, from hips to chest to neck, as thick as the bulk makes them;
    /// head and legs have none.
    /// </summary>
    public Capsule[] Body(Stance s) =>
    [
        new(s.Places[Hips], s.Places[Chest], .15f * k.Bulk), new(s.Places[Chest], s.Places[Neck], .16f * k.Bulk),
    ];

    Vector3 Top(bool fore, bool right)
    {
        // The right side is at negative x.
        float side = right ? -1 : 1;
        return fore ? At(side * .115f * k.Bulk, -.04f, .24f) : At(side * .105f * k.Bulk, -.02f, -.42f);
    }

    // The ankle stands above the paw; elbows point back, knees forwards.
    Reach Legs(Vector3 top, Vector3 paw, bool fore, float curl, Quaternion? spin = null)
    {
        // Curl swings the ankle around the paw, which stays in place. With Leg at 1, a forepaw at
        // (-.14, 0, .31) puts the ankle at (-.14, .17, .28).
        var ankle = Rotate((spin ?? Quaternion.Identity) * Turn(0, curl, 0), fore ? V(0, .12f * k.Leg, -.03f) : V(0, .21f * k.Leg, -.13f)) + paw + V(0, .05f, 0);
        var side = MathF.Sign(paw.X) * .2f;
        var toward = Rotate(spin ?? Quaternion.Identity, V(side, 0, fore ? -1 : 1));
        // The two lengths sum to .54 for a foreleg and .56 for a hind leg, times Leg. At rest the
        // ankle is nearer than that, which leaves the joint bent.
        return Reach.For(top, ankle, (fore ? .27f : .29f) * k.Leg, .27f * k.Leg, toward);
    }

    void Hang(string name, int anchor, int count, float flutter, Vector3 from, Vector3 way)
    {
        // One point more than there are bones: the last is the free tip. The tail has four bones
        // and five points, each a quarter of way apart.
        Vector3[] line = [.. Enumerable.Range(0, count + 1).Select(i => from + way * (i / (float)count))];
        // The anchors all differ, and so do the phases taken from them.
        Strands.Add(new(Skeleton.AddRow(name, anchor, line.AsSpan(0, count)), anchor, line) { Flutter = flutter, Free = .65f, Spring = 2.2f, Phase = anchor });
    }
}
