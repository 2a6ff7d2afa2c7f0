using Figures.Shapes;

namespace Figures.Boss;

/// <summary>Offsets from the mesh at rest; turns in degrees: yaw, pitch (nose down), roll.</summary>
record BossPose
{
    /// <summary>Everything up or down: it comes out of the mist and goes back into it.</summary>
    public float Rise { get; init; }
    public Vector3 Chest { get; init; }
    public Vector3 ChestTurn { get; init; }
    public Vector3 Head { get; init; }
    public Vector3 HeadTurn { get; init; }
    public float Jaw { get; init; } = 10;
    public Vector3 HandR { get; init; }
    public Vector3 HandL { get; init; }
    /// <summary>Of the claws: 0 flat on the ground, more bends them up.</summary>
    public float GripR { get; init; }
    public float GripL { get; init; }

    public static BossPose Mix(BossPose a, BossPose b, float t) => new()
    {
        Rise = Num.Mix(a.Rise, b.Rise, t), Chest = Num.Mix(a.Chest, b.Chest, t), ChestTurn = Num.Mix(a.ChestTurn, b.ChestTurn, t), Head = Num.Mix(a.Head, b.Head, t), HeadTurn = Num.Mix(a.HeadTurn, b.HeadTurn, t),
        Jaw = Num.Mix(a.Jaw, b.Jaw, t), HandR = Step(a.HandR, b.HandR, t), HandL = Step(a.HandL, b.HandL, t), GripR = Num.Mix(a.GripR, b.GripR, t), GripL = Num.Mix(a.GripL, b.GripL, t),
    };

    static Vector3 Step(Vector3 a, Vector3 b, float t)
    {
        var p = Num.Mix(a, b, t);
        var way = (b - a).Length();
        if (way > .1f && a.Y < .05f && b.Y < .05f) p.Y += Sin(PI * Math.Clamp(t, 0, 1)) * Math.Min(.45f, way * .4f);
        return p;
    }
}
