namespace QarnEffect;

/// <summary>Animates colour, texture and dissolve of its renderer alone; the shared material stays as it is.</summary>
[Unbuilt]
public class QarnMaterialAnimation : QarnEffectAnimBehaviour
{
    static readonly string[] propertyNames = ["_TintColor", "_Color"];

    public Gradient? gradientColor;
    /// <summary>From the share of the play to the place in the gradient.</summary>
    public Curve? aniCurve = Curve.Linear(0, 0, 1, 1);

    public bool uvSpeedEnable;
    public float speedX;
    public float speedY;
    public Curve? uvSpeedXAniCurve = Curve.Constant(1);
    public Curve? uvSpeedYAniCurve = Curve.Constant(1);

    public bool uvOffsetEnable;
    public Vector2 destOffset;
    public Curve? uvOffsetXAniCurve = Curve.Linear(0, 0, 1, 1);
    public Curve? uvOffsetYAniCurve = Curve.Linear(0, 0, 1, 1);
    public Vector2 tiling = Vector2.One;
    public Vector2 offset;

    public bool DissolutionMaterial;
    public Vector2 dissolutionTiling = Vector2.One;
    public Vector2 dissolutionOffset;
    public float dissolutionThreshold;
    public float dissolutionEdgeStrength;
    public Curve? dissolutionAniCurve = Curve.Linear(0, 0, 1, 1);

    /// <summary>None for a material without a colour.</summary>
    public static string? GetMaterialColorName(Material? material) => material == null ? null : Array.Find(propertyNames, material.Has);
}
