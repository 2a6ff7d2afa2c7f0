using Figures.Shapes;

namespace Figures.Crane;

/// <summary>One wing: raised, brought forwards and twisted at the shoulder, then raised at elbow and wrist; in degrees.</summary>
readonly record struct Wing(float Raise, float Forward, float Twist, float Elbow, float Wrist)
{
    public static Wing Mix(Wing a, Wing b, float t) =>
        new(Num.Mix(a.Raise, b.Raise, t), Num.Mix(a.Forward, b.Forward, t), Num.Mix(a.Twist, b.Twist, t), Num.Mix(a.Elbow, b.Elbow, t), Num.Mix(a.Wrist, b.Wrist, t));
}

/// <summary>A bird in the air. All zero is the mesh at rest: upright, wings spread and raised.</summary>
record CranePose
{
    public Vector3 Body { get; init; }
    public Vector3 Turn { get; init; }
    /// <summary>Spread over the whole neck.</summary>
    public Vector3 Neck { get; init; }
    public Vector3 Head { get; init; }
    public Wing R { get; init; }
    public Wing L { get; init; }
    public Vector3 Legs { get; init; }
    public float Tail { get; init; }

    public CranePose Both(Wing wing) => this with { R = wing, L = wing };

    public static CranePose Mix(CranePose a, CranePose b, float t) => new()
    {
        Body = Num.Mix(a.Body, b.Body, t), Turn = Num.Mix(a.Turn, b.Turn, t), Neck = Num.Mix(a.Neck, b.Neck, t), Head = Num.Mix(a.Head, b.Head, t),
        R = Wing.Mix(a.R, b.R, t), L = Wing.Mix(a.L, b.L, t), Legs = Num.Mix(a.Legs, b.Legs, t), Tail = Num.Mix(a.Tail, b.Tail, t),
    };
}
