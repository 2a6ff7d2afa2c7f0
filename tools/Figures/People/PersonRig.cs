/*
 * Builds one skeleton from a person's rest joints and clothes, then turns the joints of a pose
 * into a place and a turn for its bones. The constructor solves the rest pose, lets the dress be
 * made from it, and adds body, strands and hem in the order that the constants of PersonBones
 * count on. Stand sets body, weapons and sleeves; the hem comes separately, from HemPoints for the
 * resting cloth and SetHem for points the caller hands in. Turns are reckoned against the rest
 * pose, so Rest must use the same measures as the joints passed in.
 */
using Figures.Bones;
using static Figures.People.PersonBones;

namespace Figures.People;

/// <summary>Turns poses into bones for a body of these measures.</summary>
sealed class PersonRig
{
    /// <summary>
    /// Arms stand away from the body. FootL is given because a pose's own default puts it .02
    /// forwards, while here both feet must mirror each other.
    /// </summary>
    static readonly Pose RestPose = new()
    {
        HandR = V(-.64f, -.46f, .08f), HandL = V(.64f, -.46f, .08f), ElbowR = V(-.3f, -.2f, -1), ElbowL = V(.3f, -.2f, -1),
        FootL = V(.13f, 0, 0),
    };

    /// <summary>
    /// Must exist before AddHem, which asks it for the resting hem.
    /// </summary>
    readonly Skirt skirt;
    /// <summary>
    /// Up direction and angle round the body of each held point at rest, knee's row first; HemTurn
    /// measures against them.
    /// </summary>
    readonly (Vector3 Up, float Angle)[] hemRest = new (Vector3, float)[HemSides * 2];

    /// <summary>
    /// The order matters: dressOf needs Rest, AddStrands needs Dress, and the three Add steps must
    /// fill the skeleton in the order of PersonBones, since Stand and SetHem address bones by those
    /// numbers.
    /// </summary>
    public PersonRig(string name, PersonLook look, Func<Joints, Dress> dressOf)
    {
        Look = look;
        Rest = new Joints(look, RestPose);
        skirt = new Skirt(look);
        Dress = dressOf(Rest);
        AddBody();
        AddStrands();
        AddHem();
        Skeleton.AddDummy("Dummy_Hit", Chest, Rest.AtChest(0, 0, .05f));
        Skeleton.AddDummy("Dummy_Head", Head, Rest.AtHead(0, .42f, 0));
        Skeleton.AddDummy("Dummy_Foot", Root, default);
        // A spirit looks over his shoulder.
        Skeleton.AddDummy("Dummy_Soul", Root, new(-0.5f, 0.1f, -1.7f));
        // A beast needs more room, or its snout would cover his head.
        Skeleton.AddDummy("Dummy_Beast", Root, new(0, 0, -3.4f));
        // The ground shadow follows the point that bears the model's name.
        Skeleton.AddDummy(name, Pelvis, Rest.Hip);
    }

    public PersonLook Look { get; }
    public Joints Rest { get; }
    public Dress Dress { get; }
    public Skeleton Skeleton { get; } = new();
    public List<Strand> Strands { get; } = [];

    /// <summary>
    /// Arms come before hands and sleeves, which read the forearm's turn from the stance. The hem
    /// bones are not set here; that takes a call of SetHem on the result.
    /// </summary>
    public Stance Stand(Joints j)
    {
        var s = new Stance(Skeleton) { Draw = j.Pose.Draw };
        s.Set(Pelvis, j.Hip, j.HipTurn);
        s.Set(Spine, j.Waist, j.WaistTurn);
        s.Set(Chest, j.Chest, j.ChestTurn);
        // Half way between chest and head, so that a turned head does not shear the neck. The
        // offsets .17 and .245 must match those in AddBody, or the rest pose would shift these
        // bones.
        s.Set(Neck, j.AtChest(0, .17f, 0), Quaternion.Slerp(j.ChestTurn, j.HeadTurn, .5f));
        s.Set(Head, j.AtChest(0, .245f, 0), j.HeadTurn);
        Arm(s, ArmR, j.ChestTurn, j.Shoulders.R, j.Arms.R, Rest.Shoulders.R, Rest.Arms.R);
        Arm(s, ArmL, j.ChestTurn, j.Shoulders.L, j.Arms.L, Rest.Shoulders.L, Rest.Arms.L);
        Limb(s, ThighR, j.Hips.R, j.Legs.R, Rest.Hips.R, Rest.Legs.R);
        Limb(s, ThighL, j.Hips.L, j.Legs.L, Rest.Hips.L, Rest.Legs.L);
        s.Set(HandR, j.Arms.R.End, s.Turns[ForearmR]);
        s.Set(HandL, j.Arms.L.End, s.Turns[ForearmL]);
        var p = j.Pose;
        Hold(s, WeaponR, Grip(j.Arms.R), p.WeaponR, p.EdgeR, p.Slide, Dress.WeaponR);
        Hold(s, WeaponL, Grip(j.Arms.L), p.WeaponL, p.EdgeL, 0, Dress.WeaponL);
        // The rest foot's turn is taken off, so a foot standing as at rest gets no turn.
        s.Set(FootR, j.Legs.R.End, Foot(j.HipTurn, j.Pose.ToeR) * Quaternion.Inverse(Foot(Rest.HipTurn, RestPose.ToeR)));
        s.Set(FootL, j.Legs.L.End, Foot(j.HipTurn, j.Pose.ToeL) * Quaternion.Inverse(Foot(Rest.HipTurn, RestPose.ToeL)));
        Sleeve(s, SleeveR, j.Arms.R);
        Sleeve(s, SleeveL, j.Arms.L);
        foreach (var strand in Strands)
            foreach (var bone in strand.Bones) s.Follow(bone);
        return s;
    }

    /// <summary>Where the cloth would hang if it had no weight: the knee's row, then the hem's.</summary>
    public Vector3[] HemPoints(Joints j)
    {
        // Both rows share their angles: index 0 and index 12 lie in the same direction, one at the
        // knee and one at the hem.
        Vector3[] points = [.. Enumerable.Range(0, HemSides * 2).Select(i => skirt.Point(j, skirt.Angle(j, i), i < HemSides ? Skirt.Knee : 1))];
        skirt.Clear(j, points);
        return points;
    }

    public Vector3 HemOutward(Joints j, int i) => Skirt.Direction(j, skirt.Angle(j, i));

    /// <summary>
    /// Needs both rows, 24 points. Clear moves them within the caller's own array, and only then
    /// are the turns taken, as each depends on its neighbour above.
    /// </summary>
    public void SetHem(Stance s, Joints j, Vector3[] points)
    {
        skirt.Clear(j, points);
        for (var i = 0; i < points.Length; i++) s.Set(Hem + i, points[i], HemTurn(j, points, i));
    }

    /// <summary>
    /// The head's capsule starts and ends at one point, which makes it a ball. Shins are left out.
    /// </summary>
    public Capsule[] Body(Joints j) =>
    [
        new(j.AtHip(0, -.05f, 0), j.AtChest(0, .08f, 0), .15f * Look.Bulk), new(j.Skull, j.Skull, .15f * Look.Head),
        new(j.Hips.R, j.Legs.R.Joint, .1f), new(j.Hips.L, j.Legs.L.Joint, .1f),
    ];

    public static Vector3 Grip(Reach arm) => arm.End + Unit(arm.End - arm.Joint) * .03f;

    // Swings out of the chest without any twist, which would wring shoulder and pauldron. It starts from in front of
    // the body: an arm never points the opposite way, where the shortest turn would flip over.
    static void Arm(Stance s, int bone, Quaternion chest, Vector3 start, Reach now, Vector3 restStart, Reach rest)
    {
        // The sign of the resting shoulder's X mirrors the forward direction for the left arm.
        Vector3 front = V(MathF.Sign(restStart.X) * .55f, -.5f, .65f), upper = now.Joint - start, restUpper = rest.Joint - restStart;
        // Read from right to left: undo the way from front to the resting arm, turn with the
        // chest, then swing from the chest's front to the arm as it is now.
        var shoulder = Arc(Rotate(chest, front), upper) * chest * Quaternion.Inverse(Arc(front, restUpper));
        s.Set(bone, start, shoulder);
        s.Set(bone + 1, now.Joint, Arc(upper, now.End - now.Joint) * shoulder * Quaternion.Inverse(Arc(restUpper, rest.End - rest.Joint)));
    }

    static void Limb(Stance s, int bone, Vector3 start, Reach now, Vector3 restStart, Reach rest)
    {
        var (upper, lower) = now.Turns(start, rest, restStart);
        s.Set(bone, start, upper);
        s.Set(bone + 1, now.Joint, lower);
    }

    // A weapon that would go into the ground lies down on it.
    static void Hold(Stance s, int bone, Vector3 hand, Vector3 way, Vector3 edge, float slide, (float Front, float Back) length)
    {
        way = Unit(way);
        // The end that points down counts, lengthened or shortened by the slide. With the hand at
        // .93 and 1.8 of weapon below it, steepest is .9 / 1.8 = .5, so the tip stops .03 above
        // the ground. The lower bounds avoid a division by zero and keep a slight slope when the
        // hand is very low.
        float down = way.Y < 0 ? length.Front + slide : length.Back - slide, steepest = Math.Clamp((hand.Y - .03f) / Math.Max(down, .01f), .02f, 1);
        if (Math.Abs(way.Y) > steepest)
        {
            var level = way with { Y = 0 };
            // A weapon pointing straight up or down has no level direction of its own, so it tips
            // away from its edge.
            if (level.Length() < .05f) level = -edge with { Y = 0 };
            way = Unit(level) * Sqrt(1 - steepest * steepest) + V(0, MathF.Sign(way.Y) * steepest, 0);
        }
        s.Set(bone, hand + way * slide, Facing(way, edge));
    }

    // The ankle only tips, as the hips stand; by the shin it would turn over when the leg folds.
    static Quaternion Foot(Quaternion hips, Vector3 toe) => Facing(Cross(toe, Across(Rotate(hips, Vector3.UnitX), toe)), toe);

    // Wide sleeves hang below the forearm, behind it when it hangs itself.
    void Sleeve(Stance s, int bone, Reach arm)
    {
        // Bone must be SleeveR or SleeveL, and the forearm must already be set.
        if (!Look.WideSleeves)
        {
            s.Follow(bone);
            return;
        }
        var rest = bone == SleeveR ? Rest.Arms.R : Rest.Arms.L;
        Vector3 fore = Unit(arm.End - arm.Joint), restFore = Unit(rest.End - rest.Joint), down = -Vector3.UnitY + V(0, 0, -.2f), restDown = Across(down, restFore);
        // Where the arm itself points down, the sleeve stays with it.
        down = Across(down + Rotate(s.Turns[bone == SleeveR ? ForearmR : ForearmL], restDown) * .5f, fore);
        s.Set(bone, arm.End, Facing(-down, fore) * Quaternion.Inverse(Facing(-restDown, restFore)));
    }

    // Goes round with its direction, then leans the shortest way; so cloth can be level without turning inside out.
    Quaternion HemTurn(Joints j, ReadOnlySpan<Vector3> points, int i)
    {
        // Turning about Y by a positive angle lowers Atan2(z, x), hence rest minus now: a point
        // gone from 0 to 90 degrees needs a turn of -90.
        var round = j.ClothTurn * Quaternion.CreateFromAxisAngle(Vector3.UnitY, hemRest[i].Angle - HemAngle(j, points, i));
        return Arc(Rotate(round, hemRest[i].Up), HemUp(j, points, i)) * round;
    }

    /// <summary>
    /// Measured in the cloth's own frame round the middle of its row, so turning the whole body
    /// does not count as going round.
    /// </summary>
    float HemAngle(Joints j, ReadOnlySpan<Vector3> points, int i)
    {
        var p = Rotate(Quaternion.Inverse(j.ClothTurn), points[i] - skirt.Middle(j, i < HemSides ? Skirt.Knee : 1));
        return Atan2(p.Z, p.X);
    }

    /// <summary>
    /// The knee's row looks up to the waist, the hem's row to the knee point twelve places before
    /// it.
    /// </summary>
    Vector3 HemUp(Joints j, ReadOnlySpan<Vector3> points, int i) => (i < HemSides ? skirt.Point(j, skirt.Angle(j, i, 0), 0) : points[i - HemSides]) - points[i];

    void AddBody()
    {
        var k = Skeleton;
        var r = Rest;
        k.Add("Root", -1, default);
        k.Add("Pelvis", Root, r.Hip);
        k.Add("Spine", Pelvis, r.Waist);
        k.Add("Chest", Spine, r.Chest);
        k.Add("Neck", Chest, r.AtChest(0, .17f, 0));
        k.Add("Head", Neck, r.AtChest(0, .245f, 0));
        AddArm("R", r.Shoulders.R, r.Arms.R);
        AddArm("L", r.Shoulders.L, r.Arms.L);
        AddLeg("R", r.Hips.R, r.Legs.R);
        AddLeg("L", r.Hips.L, r.Legs.L);
        k.Add("SleeveR", ForearmR, r.Arms.R.End);
        k.Add("SleeveL", ForearmL, r.Arms.L.End);

        // Counts on Add handing out consecutive numbers. The weapon's dummy is a full bone here,
        // which Stand sets as WeaponR or WeaponL.
        void AddArm(string side, Vector3 shoulder, Reach arm)
        {
            var first = k.Add("Arm" + side, Chest, shoulder);
            k.Add("Forearm" + side, first, arm.Joint);
            k.Add("Hand" + side, first + 1, arm.End);
            k.Add("Dummy_Weapon_" + side, first + 2, Grip(arm));
        }

        void AddLeg(string side, Vector3 hip, Reach leg)
        {
            var first = k.Add("Thigh" + side, Pelvis, hip);
            k.Add("Shin" + side, first, leg.Joint);
            k.Add("Foot" + side, first + 1, leg.End);
        }
    }

    void AddStrands()
    {
        Add("Hair", Head, HairLength, Dress.Hair, Rest.AtHead(0, .1f, -.1f));
        Add("RibbonR", Dress.RibbonsOnChest ? Chest : Head, RibbonLength, Dress.RibbonR, Rest.AtHead(0, .1f, -.1f));
        Add("RibbonL", Dress.RibbonsOnChest ? Chest : Head, RibbonLength, Dress.RibbonL, Rest.AtHead(0, .1f, -.1f));
        Add("TailR", Pelvis, TailLength, Dress.TailR, Rest.AtHip(-.1f, .05f, -.1f));
        Add("TailL", Pelvis, TailLength, Dress.TailL, Rest.AtHip(.1f, .05f, -.1f));

        // A line needs at least length points, or AsSpan throws. Without a line, points .05 apart
        // going backwards stand in: the bones are still added, so that later numbers hold, but no
        // strand is made. The spare point, the fifth for hair, gets no bone and only marks the end
        // of the last one.
        void Add(string name, int anchor, int length, Line? line, Vector3 otherwise)
        {
            var points = line?.Points ?? [.. Enumerable.Range(0, length + 1).Select(i => otherwise - V(0, 0, .05f * i))];
            var bones = Skeleton.AddRow(name, anchor, points.AsSpan(0, length));
            if (line is { } l) Strands.Add(new(bones, anchor, points) { Spring = l.Spring, Free = l.Free, Flutter = l.Flutter, Phase = l.Phase, Through = l.Through });
        }
    }

    void AddHem()
    {
        var points = HemPoints(Rest);
        for (var i = 0; i < points.Length; i++)
        {
            // Index 0 becomes HemUpper1, 12 becomes HemLower1 and 23 HemLower12. The lower row
            // hangs on the pelvis too, not on the upper one.
            Skeleton.Add($"Hem{(i < HemSides ? "Upper" : "Lower")}{i % HemSides + 1}", Pelvis, points[i]);
            hemRest[i] = (HemUp(Rest, points, i), HemAngle(Rest, points, i));
        }
    }
}
