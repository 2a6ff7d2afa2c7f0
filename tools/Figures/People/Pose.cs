using Figures.Shapes;

namespace Figures.People;

/// <summary>
/// A person's posture as a few vectors, in the figure's space. Turns are yaw, pitch, roll in degrees. Hands are counted
/// from the middle of the shoulders, feet from the ground below the figure.
/// </summary>
record Pose
{
    public Vector3 Hip { get; init; }
    public Vector3 HipTurn { get; init; }
    /// <summary>Against the hips: twist, bend, tilt.</summary>
    public Vector3 Chest { get; init; }
    public Vector3 Head { get; init; }

    public Vector3 HandR { get; init; } = V(-.27f, -.49f, .06f);
    public Vector3 HandL { get; init; } = V(.27f, -.49f, .06f);
    public Vector3 ElbowR { get; init; } = V(-1, -.4f, -.7f);
    public Vector3 ElbowL { get; init; } = V(1, -.4f, -.7f);

    public Vector3 FootR { get; init; } = V(-.13f, 0, 0);
    public Vector3 FootL { get; init; } = V(.13f, 0, .02f);
    public Vector3 KneeR { get; init; } = V(-.25f, 0, 1);
    public Vector3 KneeL { get; init; } = V(.25f, 0, 1);
    /// <summary>Where the toes point; downwards lifts the heel.</summary>
    public Vector3 ToeR { get; init; } = V(-.28f, 0, 1);
    public Vector3 ToeL { get; init; } = V(.28f, 0, 1);

    /// <summary>Where a held weapon points, and its edge.</summary>
    public Vector3 WeaponR { get; init; } = V(0, 1, 0);
    public Vector3 EdgeR { get; init; } = V(0, 0, 1);
    public Vector3 WeaponL { get; init; } = V(0, 1, 0);
    public Vector3 EdgeL { get; init; } = V(0, 0, 1);
    /// <summary>How far the weapon has slipped forwards through the right hand.</summary>
    public float Slide { get; init; }
    /// <summary>Where on the right hand's weapon the left hand holds it; 0: it does not.</summary>
    public float Grip { get; init; }

    /// <summary>1: the right hand holds the string of the bow.</summary>
    public float Draw { get; init; }

    /// <summary>The whole figure turned about its axis, in degrees; full rounds are allowed.</summary>
    public float Spin { get; init; }
    /// <summary>Everything up from the ground.</summary>
    public float Lift { get; init; }
    public Vector3 Wind { get; init; } = V(.05f, 0, -.25f);

    /// <summary>With the spin put into all directions.</summary>
    public Pose Spun
    {
        get
        {
            if (Spin == 0) return this;
            var q = Turn(Spin, 0, 0);
            Vector3 R(Vector3 v) => Rotate(q, v);
            return this with
            {
                Spin = 0, Hip = R(Hip), HipTurn = HipTurn + V(Spin, 0, 0), HandR = R(HandR), HandL = R(HandL), ElbowR = R(ElbowR), ElbowL = R(ElbowL), FootR = R(FootR), FootL = R(FootL),
                KneeR = R(KneeR), KneeL = R(KneeL), ToeR = R(ToeR), ToeL = R(ToeL), WeaponR = R(WeaponR), EdgeR = R(EdgeR), WeaponL = R(WeaponL), EdgeL = R(EdgeL),
            };
        }
    }

    public static Pose Mix(Pose a, Pose b, float t) => new()
    {
        Hip = Num.Mix(a.Hip, b.Hip, t), HipTurn = Num.Mix(a.HipTurn, b.HipTurn, t),
        Chest = Num.Mix(a.Chest, b.Chest, t), Head = Num.Mix(a.Head, b.Head, t),
        HandR = Arc(a.HandR, b.HandR, t), HandL = Arc(a.HandL, b.HandL, t),
        ElbowR = Num.Mix(a.ElbowR, b.ElbowR, t), ElbowL = Num.Mix(a.ElbowL, b.ElbowL, t),
        FootR = Step(a.FootR, b.FootR, t), FootL = Step(a.FootL, b.FootL, t),
        KneeR = Num.Mix(a.KneeR, b.KneeR, t), KneeL = Num.Mix(a.KneeL, b.KneeL, t),
        ToeR = Num.Mix(a.ToeR, b.ToeR, t), ToeL = Num.Mix(a.ToeL, b.ToeL, t),
        WeaponR = Arc(a.WeaponR, b.WeaponR, t), EdgeR = Arc(a.EdgeR, b.EdgeR, t),
        WeaponL = Arc(a.WeaponL, b.WeaponL, t), EdgeL = Arc(a.EdgeL, b.EdgeL, t),
        Slide = Num.Mix(a.Slide, b.Slide, t), Grip = Num.Mix(a.Grip, b.Grip, t), Draw = Num.Mix(a.Draw, b.Draw, t),
        Spin = Num.Mix(a.Spin, b.Spin, t), Lift = Num.Mix(a.Lift, b.Lift, t) + Hop(b.Spin - a.Spin, t), Wind = Num.Mix(a.Wind, b.Wind, t),
    };

    // Whoever whirls round leaves the ground, or the feet would slide over it.
    static float Hop(float spin, float t) => Math.Min(.16f, Math.Abs(spin) / 1500) * Sin(PI * Math.Clamp(t, 0, 1));

    // Hands swing round the shoulders instead of going through the chest.
    static Vector3 Arc(Vector3 a, Vector3 b, float t)
    {
        if (a == b) return a;
        Quaternion way = Num.Arc(a, b), part = Quaternion.Slerp(Quaternion.Identity, way, t);
        return Unit(Rotate(part, a)) * Num.Mix(a.Length(), b.Length(), t);
    }

    // A foot that changes its place on the ground is lifted on the way.
    static Vector3 Step(Vector3 a, Vector3 b, float t)
    {
        var p = Num.Mix(a, b, t);
        var way = (b - a).Length();
        if (way > .03f && a.Y < .03f && b.Y < .03f) p.Y += Sin(PI * Math.Clamp(t, 0, 1)) * Math.Min(.13f, way * .3f);
        return p;
    }
}
