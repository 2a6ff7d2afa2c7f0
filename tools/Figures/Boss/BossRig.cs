/*
 * Holds the dragon's skeleton, the strands that hang from it, and the step from a BossPose to a
 * Stance. The constructor adds the bones in their rest places, measured along Line and from Skull,
 * and fills Strands; after that Stand can be called for picture after picture. Stand sets the
 * trunk from the pose, bends the arms until they reach their hands and lets the strands follow.
 * SkinAt ties places on the same line to the same bones, so that mesh and skeleton bend in the
 * same spots.
 */
using Figures.Bones;
using Figures.Shapes;

namespace Figures.Boss;

/// <summary>A long body that rises out of the ground behind two arms; neck and back lie between chest, head and the sunken end.</summary>
sealed class BossRig
{
    /// <summary>
    /// These numbers repeat the order in which the constructor adds the bones and must change with
    /// it. A row takes one number for each bone: a whisker of five points makes four bones, 29 to
    /// 32, so the left one starts at 33.
    /// </summary>
    public const int Root = 0, Back = 1, Spine = 2, Chest = 3, Neck = 4, Head = 7, Jaw = 8, ArmR = 9, ArmL = 13, ManeTop = 17, ManeR = 20, ManeL = 23, ManeBack = 26, WhiskerR = 29, WhiskerL = 33, Beard = 37;
    /// <summary>
    /// The constructor and Stand both solve the arm with these lengths and the same Elbow, so a
    /// pose without offsets gives back the arm at rest.
    /// </summary>
    const float UpperArm = 1.2f, Forearm = 1.15f;

    /// <summary>Of the skull; everything on the head is measured by it.</summary>
    public const float HeadSize = 1.16f;
    public static readonly Vector3 Skull = V(0, 2.75f, 1.8f);
    /// <summary>The middle of the body from the head to its far end.</summary>
    public static readonly Vector3[] Line = [V(0, 2.74f, 1.24f), V(0, 3.3f, 0), V(0, 2.42f, -1.3f), V(-.45f, .85f, -2.3f), V(-1.5f, -.75f, -2.95f), V(-2.9f, -2.4f, -3.3f)];
    // Where on the line the bones sit, from the head backwards.
    static readonly (float Place, int Bone)[] row = [(0, Head), (.07f, Neck + 2), (.16f, Neck + 1), (.25f, Neck), (.37f, Chest), (.56f, Spine), (.8f, Back)];

    readonly (Vector3 R, Vector3 L) hands = (V(-1.3f, .3f, .85f), V(1.4f, .3f, .55f));

    public BossRig(string name)
    {
        var s = Skeleton;
        s.Add("Root", -1, default);
        s.Add("Back", Root, At(.8f));
        s.Add("Spine", Back, At(.56f));
        s.Add("Chest", Spine, At(.37f));
        s.AddRow("Neck", Chest, [At(.25f), At(.16f), At(.07f)]);
        s.Add("Head", Neck + 2, At(0));
        s.Add("Jaw", Head, OnHead(0, -.1f, -.06f));
        Arm("R", V(-.52f, 2.15f, -.75f), hands.R, -1);
        Arm("L", V(.52f, 2.15f, -.75f), hands.L, 1);
        Hang("ManeTop", Neck + 1, 3, At(.12f) + V(0, .5f, 0), V(0, .55f, -1.3f), .04f, .45f);
        Hang("ManeR", Neck + 1, 3, At(.12f) + V(-.5f, .1f, 0), V(-.55f, .2f, -1.25f), .05f, .45f);
        Hang("ManeL", Neck + 1, 3, At(.12f) + V(.5f, .1f, 0), V(.55f, .2f, -1.25f), .05f, .45f);
        Hang("ManeBack", Chest, 3, At(.3f) + V(0, .55f, 0), V(0, .25f, -1.2f), .04f, .45f);
        Add("WhiskerR", Head, Whisker(-1), .06f, .35f);
        Add("WhiskerL", Head, Whisker(1), .06f, .35f);
        Hang("Beard", Jaw, 2, OnHead(0, -.2f, .5f), V(0, -.55f, -.2f), .06f, .4f);
        s.AddDummy("Dummy_Hit", Chest, At(.37f) + V(0, -.1f, .5f));
        s.AddDummy("Dummy_Head", Head, OnHead(0, 1.2f, 0));
        s.AddDummy("Dummy_Mouth", Head, OnHead(0, -.1f, 1));
        s.AddDummy("Dummy_Foot", Root, default);
        s.AddDummy(name, Chest, At(.37f));

        void Arm(string side, Vector3 shoulder, Vector3 hand, float x)
        {
            // The four bones of an arm need numbers in a row, since Stand reaches them as bone + 1
            // to bone + 3.
            var first = s.Add("Arm" + side, Chest, shoulder);
            var arm = Reach.For(shoulder, hand, UpperArm, Forearm, Elbow(x));
            s.Add("Forearm" + side, first, arm.Joint);
            s.Add("Hand" + side, first + 1, arm.End);
            s.Add("Claws" + side, first + 2, arm.End + V(0, 0, .2f));
        }
    }

    public Skeleton Skeleton { get; } = new();
    public List<Strand> Strands { get; } = [];

    public static Vector3 At(float t) => Along(Line, t);
    public static Vector3 OnHead(float x, float y, float z) => Skull + V(x, y, z) * HeadSize;

    /// <summary>The bones that carry the body at a place of its line.</summary>
    public static Skin SkinAt(float t)
    {
        // The row is sorted by place, so the first larger place closes the pair. A place of .3
        // lies between Neck at .25 and Chest at .37 and goes .05 / .12 = .42 of the way to Chest;
        // from .8 on Back carries it alone.
        for (var i = 1; i < row.Length; i++)
            if (t < row[i].Place) return Skin.Mix(row[i - 1].Bone, row[i].Bone, (t - row[i - 1].Place) / (row[i].Place - row[i - 1].Place));
        return Back;
    }

    public Stance Stand(BossPose p)
    {
        var s = new Stance(Skeleton);
        var rise = V(0, p.Rise, 0);
        Quaternion chest = Turn(p.ChestTurn), head = chest * Turn(p.HeadTurn);
        s.Set(Back, At(.8f) + rise, Quaternion.Identity);
        s.Set(Chest, At(.37f) + p.Chest + rise, chest);
        s.Set(Spine, At(.56f) + p.Chest * .45f + rise, Quaternion.Slerp(Quaternion.Identity, chest, .5f));
        // Needs the chest set first: Carry takes the head's rest place along with it, rise
        // included, so only the pose's own offset is added. The neck below in turn needs both
        // chest and head.
        s.Set(Head, s.Carry(Chest, At(0)) + p.Head, head);
        // The neck goes over from what the chest does to what the head does.
        for (var i = 0; i < 3; i++)
        {
            // The three bones sit at t = .25, .5 and .75, and their places lean .16, .5 and .84
            // towards the head, which eases the bend in at both ends.
            var t = (i + 1) / 4f;
            Vector3 rest = Skeleton.Bones[Neck + i].Place, low = s.Carry(Chest, rest), high = s.Carry(Head, rest);
            s.Set(Neck + i, Mix(low, high, t * t * (3 - 2 * t)), Quaternion.Slerp(chest, head, t));
        }
        s.Follow(Jaw);
        s.Turns[Jaw] *= Turn(0, p.Jaw, 0);
        // Hands are offsets from their own rest places and not from the chest, so they stay put
        // while the body leans. That is why rise has to be added here again.
        Arm(ArmR, hands.R + p.HandR + rise, p.GripR, -1);
        Arm(ArmL, hands.L + p.HandL + rise, p.GripL, 1);
        // Strands hang from chest, neck, head and jaw, so they come after all of these. Here they
        // only get the places where their bearers put them; Recorder lets them swing afterwards.
        foreach (var strand in Strands)
            foreach (var bone in strand.Bones) s.Follow(bone);
        return s;

        void Arm(int bone, Vector3 hand, float grip, float x)
        {
            s.Follow(bone);
            Reach now = Reach.For(s.Places[bone], hand, UpperArm, Forearm, Elbow(x)), rest = new(Skeleton.Bones[bone + 1].Place, Skeleton.Bones[bone + 2].Place);
            var (upper, lower) = now.Turns(s.Places[bone], rest, Skeleton.Bones[bone].Place);
            s.Set(bone, s.Places[bone], upper);
            s.Set(bone + 1, now.Joint, lower);
            // The hand's turn doesn't depend on the forearm, so with no grip it stays level
            // however the arm stands. The claws take back .6 of it: a grip of 30 lifts the hand by
            // 30 and leaves the claws 12 up.
            s.Set(bone + 2, now.End, Turn(0, -grip, 0));
            s.Follow(bone + 3);
            s.Turns[bone + 3] *= Turn(0, grip * .6f, 0);
        }
    }

    static Vector3 Elbow(float x) => V(x * .9f, .8f, -.7f);

    /// <summary>From the nose outwards and back, on the right (-1) or left.</summary>
    public static Vector3[] Whisker(int s) =>
        [OnHead(s * .17f, .06f, .92f), OnHead(s * .38f, -.04f, .74f), OnHead(s * .58f, -.26f, .3f), OnHead(s * .76f, -.26f, -.25f), OnHead(s * .95f, -.06f, -.8f)];

    void Hang(string name, int anchor, int count, Vector3 from, Vector3 way, float flutter, float free) =>
        Add(name, anchor, [.. Enumerable.Range(0, count + 1).Select(i => from + way * (i / (float)count))], flutter, free);

    /// <summary>
    /// The last point is only the tip and gets no bone of its own. The whiskers share an anchor,
    /// but their first points differ in X, which gives them phases of about 6.6 and 7.4.
    /// </summary>
    void Add(string name, int anchor, Vector3[] line, float flutter, float free) =>
        Strands.Add(new(Skeleton.AddRow(name, anchor, line.AsSpan(0, line.Length - 1)), anchor, line) { Flutter = flutter, Free = free, Spring = 1.3f, Phase = anchor + line[0].X * 2 });
}
