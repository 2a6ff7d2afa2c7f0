/*
 * Drives colour, texture offset and dissolve threshold of one renderer by the share of the play
 * that the base class measures. OnAwake picks the colour property once, and InitAnimation writes
 * the material's own colour at each activation. OnUpdate handles texture and dissolve itself, then
 * lets the base decide whether UpdateAnimation writes the gradient colour. Scrolling and moving
 * share one tiling and offset vector, so each sees what the other left there. All values reach the
 * renderer through Write.
 */
namespace QarnEffect;

/// <summary>Animates colour, texture and dissolve of its renderer alone; the shared material stays as it is.</summary>
public class QarnMaterialAnimation : QarnEffectAnimBehaviour
{
    /// <summary>
    /// The order is a preference: a material that has both is animated through "_TintColor".
    /// </summary>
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

    readonly PropertyBlock m_materialBlock = new();
    string? colorName;
    /// <summary>Tiling, then offset.</summary>
    Vector4 mainTextureSTVector;

    /// <summary>None for a material without a colour.</summary>
    public static string? GetMaterialColorName(Material? material) => material == null ? null : Array.Find(propertyNames, material.Has);

    /// <summary>
    /// The base must run first, since it may find the renderer whose material is asked here. The
    /// name is kept from then on, so a later change of renderer or material isn't noticed.
    /// </summary>
    protected override void OnAwake()
    {
        base.OnAwake();
        colorName = GetMaterialColorName(render.OrNull()?.SharedMaterial);
    }

    /// <summary>
    /// The base calls this at each activation before the first step, so the gradient colour left by
    /// the last play doesn't show at the start of the next.
    /// </summary>
    protected override void InitAnimation()
    {
        if (render != null && colorName != null) Write(colorName, render.SharedMaterial!.GetColor(colorName).ToVector());
    }

    /// <summary>
    /// These steps run before the base updates isPlayEnd, so move and dissolve still get the frame
    /// in which the play ends, with Rate past 1. The flag is also set in a loop, so both stop after
    /// the first round while scrolling and colour go on.
    /// </summary>
    protected override void OnUpdate()
    {
        if (isStartAnim)
        {
            if (uvSpeedEnable) ScrollTexture();
            if (uvOffsetEnable && !isPlayEnd) MoveTexture();
            if (DissolutionMaterial && !isPlayEnd) Dissolve();
        }
        base.OnUpdate();
    }

    protected override void UpdateAnimation(float deltaTime)
    {
        // With a delay of 1 and a duration of 2, Rate is .5 two seconds after activation; the
        // linear curve keeps .5 and the middle of the gradient is shown.
        if (colorName != null && gradientColor != null && aniCurve != null) Write(colorName, gradientColor.Evaluate(aniCurve.Evaluate(Rate)).ToVector());
    }

    public override void OnValidateFunc()
    {
        base.OnValidateFunc();
        Write("_MainTex_ST", new(tiling, offset.X, offset.Y));
        if (!DissolutionMaterial) return;
        WriteDissolution();
        Write("_MaskTex_ST", new(dissolutionTiling, dissolutionOffset.X, dissolutionOffset.Y));
    }

    // Goes on after the end, and from where it was at the next play.
    void ScrollTexture()
    {
        // Each frame adds to the offset, with the curve as a factor on the speed. A speedX of .5
        // under the constant curve of 1 moves half a texture in one second.
        if (uvSpeedXAniCurve != null) mainTextureSTVector.Z += uvSpeedXAniCurve.Evaluate(Rate) * speedX * Time.Delta;
        if (uvSpeedYAniCurve != null) mainTextureSTVector.W += uvSpeedYAniCurve.Evaluate(Rate) * speedY * Time.Delta;
        WriteTexture(uvSpeedXAniCurve ?? uvSpeedYAniCurve);
    }

    /// <summary>
    /// Sets the offset outright, so with scrolling enabled too it replaces what ScrollTexture added
    /// on each axis that has a curve. From .2 to 1.2 at a curve value of .5 gives .7.
    /// </summary>
    void MoveTexture()
    {
        if (uvOffsetXAniCurve != null) mainTextureSTVector.Z = CalcCurveValue(offset.X, destOffset.X, uvOffsetXAniCurve.Evaluate(Rate));
        if (uvOffsetYAniCurve != null) mainTextureSTVector.W = CalcCurveValue(offset.Y, destOffset.Y, uvOffsetYAniCurve.Evaluate(Rate));
        WriteTexture(uvOffsetXAniCurve ?? uvOffsetYAniCurve);
    }

    void WriteTexture(Curve? curve)
    {
        (mainTextureSTVector.X, mainTextureSTVector.Y) = (tiling.X, tiling.Y);
        // One curve is enough for the write, as the vector holds both axes; with neither, nothing
        // is written. Tiling comes from the field and not from the material.
        if (curve != null) Write("_MainTex_ST", mainTextureSTVector);
    }

    void Dissolve()
    {
        // The curve overwrites the public threshold during play. Without a curve the set value is
        // used unchanged.
        if (dissolutionAniCurve != null) dissolutionThreshold = dissolutionAniCurve.Evaluate(Rate);
        WriteDissolution();
    }

    void WriteDissolution()
    {
        Write("_DissolveThreshold", new(dissolutionThreshold, 0, 0, 0));
        Write("_EdgeStrength", new(dissolutionEdgeStrength, 0, 0, 0));
    }

    // What others have put into the renderer's block stays.
    void Write(string name, Vector4 value)
    {
        if (render == null) return;
        render.GetBlock(m_materialBlock);
        m_materialBlock.Set(name, value);
        render.SetBlock(m_materialBlock);
    }
}
