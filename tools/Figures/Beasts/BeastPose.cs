using Figures.Shapes;

namespace Figures.Beasts;

/// <summary>A four-legged posture. Turns are yaw, pitch (nose down), roll in degrees; paws are counted from the ground below.</summary>
record BeastPose
{
    public Vector3 Body { get; init; }
    public Vector3 Turn { get; init; }
    /// <summary>The chest against the hips; half of it goes to each.</summary>
    public Vector3 Spine { get; init; }
    public Vector3 Neck { get; init; }
    public Vector3 Head { get; init; }
    public float Jaw { get; init; } = 4;
    public float Ears { get; init; }
    public Vector3 Tail { get; init; }
    public float Lift { get; init; }

    public Vector3 ForeR { get; init; } = V(-.14f, 0, .31f);
    public Vector3 ForeL { get; init; } = V(.14f, 0, .28f);
    public Vector3 HindR { get; init; } = V(-.14f, 0, -.5f);
    public Vector3 HindL { get; init; } = V(.14f, 0, -.45f);
    /// <summary>How far each paw is bent back: fore right, fore left, hind right, hind left.</summary>
    public Vector4 Curl { get; init; }
    /// <summary>The whole beast about its own axis.</summary>
    public float Spin { get; init; }

    public static BeastPose Mix(BeastPose a, BeastPose b, float t) => new()
    {
        Body = Num.Mix(a.Body, b.Body, t), Turn = Num.Mix(a.Turn, b.Turn, t), Spine = Num.Mix(a.Spine, b.Spine, t), Neck = Num.Mix(a.Neck, b.Neck, t), Head = Num.Mix(a.Head, b.Head, t),
        Jaw = Num.Mix(a.Jaw, b.Jaw, t), Ears = Num.Mix(a.Ears, b.Ears, t), Tail = Num.Mix(a.Tail, b.Tail, t), Lift = Num.Mix(a.Lift, b.Lift, t), Spin = Num.Mix(a.Spin, b.Spin, t),
        ForeR = Step(a.ForeR, b.ForeR, t), ForeL = Step(a.ForeL, b.ForeL, t), HindR = Step(a.HindR, b.HindR, t), HindL = Step(a.HindL, b.HindL, t), Curl = Vector4.Lerp(a.Curl, b.Curl, t),
    };

    static Vector3 Step(Vector3 a, Vector3 b, float t)
    {
        var p = Num.Mix(a, b, t);
        var way = (b - a).Length();
        if (way > .03f && a.Y < .03f && b.Y < .03f) p.Y += Sin(PI * Math.Clamp(t, 0, 1)) * Math.Min(.1f, way * .3f);
        return p;
    }
}
