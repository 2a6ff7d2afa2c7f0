/*
 * Turns one pose into the places and rotations of a body's joints, worked out once in the
 * constructor. The chain runs upwards from the hip through waist and chest to the skull, and
 * shoulders and hips then give the roots from which Reach bends arms and legs. Hand targets hang
 * on the chest, while foot targets are measured from the ground plus Lift, so the hips can move
 * over planted feet.
 */
using Figures.Bones;

namespace Figures.People;

/// <summary>Where a pose puts the joints of a body with these measures.</summary>
sealed class Joints
{
    /// <summary>
    /// At rest a hip joint is at .96 - .03 = .93 and the ankle at .085. That leaves .845 for a leg
    /// of .44 + .43 = .87, so the knee keeps a slight bend.
    /// </summary>
    public const float UpperArm = .27f, Forearm = .27f, Thigh = .44f, Shin = .43f, Ankle = .085f;

    public PersonLook Look { get; }
    public Pose Pose { get; }
    public Vector3 Hip { get; }
    public Vector3 Waist { get; }
    public Vector3 Chest { get; }
    public Vector3 Neck { get; }
    /// <summary>The middle of the skull.</summary>
    public Vector3 Skull { get; }
    public Quaternion HipTurn { get; }
    public Quaternion WaistTurn { get; }
    public Quaternion ChestTurn { get; }
    public Quaternion HeadTurn { get; }
    public (Vector3 R, Vector3 L) Shoulders { get; }
    public (Vector3 R, Vector3 L) Hips { get; }
    public (Reach R, Reach L) Arms { get; }
    public (Reach R, Reach L) Legs { get; }
    public Vector3 WeaponAxis { get; }
    /// <summary>How the skirt's rings stand: level, turned with the hips, but round the legs of someone who lies.</summary>
    public Quaternion ClothTurn { get; }

    public Joints(PersonLook look, Pose pose)
    {
        pose = pose.Spun;
        (Look, Pose) = (look, pose);
        var up = V(0, pose.Lift, 0);
        Hip = V(0, .96f, 0) + pose.Hip + up;
        HipTurn = Turn(pose.HipTurn);
        ChestTurn = HipTurn * Turn(pose.Chest);
        WaistTurn = Quaternion.Slerp(HipTurn, ChestTurn, .5f);
        HeadTurn = ChestTurn * Turn(pose.Head);
        // AtHip and AtChest read Hip, HipTurn, Chest and ChestTurn, so those have to be set before
        // the first call.
        Waist = AtHip(0, .13f, 0);
        Chest = Waist + Rotate(WaistTurn, V(0, .17f, 0));
        Neck = AtChest(0, .2f, 0);
        Skull = AtChest(0, .245f, 0) + Rotate(HeadTurn, V(0, .135f * look.Head, .02f));
        Shoulders = (AtChest(-look.Shoulder, .135f, 0), AtChest(look.Shoulder, .135f, 0));
        Vector3 x = Rotate(HipTurn, Vector3.UnitX), z = Rotate(HipTurn, Vector3.UnitZ);
        // The heading of the hips without their lean: for a pure turn by q this is Atan2(2 sin q,
        // 2 cos q), which is q.
        var level = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Atan2(z.X - x.Z, z.Z + x.X));
        ClothTurn = Quaternion.Slerp(level, HipTurn, Smooth(.8f, .3f, Rotate(HipTurn, Vector3.UnitY).Y));
        Hips = (AtHip(-.085f, -.03f, 0), AtHip(.085f, -.03f, 0));

        var middle = AtChest(0, .14f, 0);
        var right = Reach.For(Shoulders.R, middle + pose.HandR, UpperArm, Forearm, pose.ElbowR);
        WeaponAxis = Unit(pose.WeaponR);
        // Needs the right arm solved first, since the shaft is measured from right.End. A Grip
        // smaller than .15 moves the hand only part of the way, so letting go is gradual.
        var left = middle + pose.HandL;
        // The second hand takes the shaft wherever the first has brought it.
        if (pose.Grip != 0) left = Mix(left, right.End + WeaponAxis * pose.Grip, Smooth(0, .15f, Math.Abs(pose.Grip)));
        Arms = (right, Reach.For(Shoulders.L, left, UpperArm, Forearm, pose.ElbowL));
        Legs = (Leg(Hips.R, pose.FootR, pose.ToeR, pose.KneeR), Leg(Hips.L, pose.FootL, pose.ToeL, pose.KneeL));

        // Toes that point down raise the ankle: straight down gives .085 + .14 = .225 above the
        // foot's place.
        Reach Leg(Vector3 hip, Vector3 foot, Vector3 toe, Vector3 knee) =>
            Reach.For(hip, foot + up + V(0, Ankle + .14f * Math.Max(0, -Unit(toe).Y), 0), Thigh, Shin, knee);
    }

    public Vector3 AtHip(float x, float y, float z) => Hip + Rotate(HipTurn, V(x, y, z));
    public Vector3 AtChest(float x, float y, float z) => Chest + Rotate(ChestTurn, V(x, y, z));
    /// <summary>Measured on a head of normal size.</summary>
    public Vector3 AtHead(float x, float y, float z) => Skull + Rotate(HeadTurn, V(x, y, z) * Look.Head);

    /// <summary>From the hip (0) to the ankle (1).</summary>
    public Vector3 OnLeg(bool right, float t)
    {
        var leg = right ? Legs.R : Legs.L;
        // Each half of t covers one bone, whatever its length: .75 is the middle of the shin.
        return t < .5f ? Mix(right ? Hips.R : Hips.L, leg.Joint, t * 2) : Mix(leg.Joint, leg.End, t * 2 - 1);
    }
}
