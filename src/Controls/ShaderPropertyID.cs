/// <summary>The numbers of the shader values that frame code sets.</summary>
public static class ShaderPropertyID
{
    /// <summary>
    /// The lookup by name runs once, no later than the first read of a field here, so later uses
    /// pass a number instead of a string. The compiler can't check the text: it has to match the
    /// name in the shader letter for letter.
    /// </summary>
    public static readonly int _OutLineWidth = ShaderProperty.Id("_OutLineWidth");
    public static readonly int _OutLineColor = ShaderProperty.Id("_OutLineColor");
    public static readonly int _RimColor = ShaderProperty.Id("_RimColor");
    public static readonly int _Opacity = ShaderProperty.Id("_Opacity");
    public static readonly int _HitGlow = ShaderProperty.Id("_HitGlow");
    public static readonly int _HitColor = ShaderProperty.Id("_HitColor");
    public static readonly int _Color = ShaderProperty.Id("_Color");
    public static readonly int _EffectOpacity = ShaderProperty.Id("_EffectOpacity");
    public static readonly int _MainTex = ShaderProperty.Id("_MainTex");
    /// <summary>
    /// By the usual _ST convention this goes with _MainTex and is a vector: x and y scale the
    /// texture coordinates, z and w shift them.
    /// </summary>
    public static readonly int _MainTex_ST = ShaderProperty.Id("_MainTex_ST");
    public static readonly int _Alpha = ShaderProperty.Id("_Alpha");
    public static readonly int _MinX = ShaderProperty.Id("_MinX");
    public static readonly int _MinY = ShaderProperty.Id("_MinY");
    public static readonly int _MaxX = ShaderProperty.Id("_MaxX");
    public static readonly int _MaxY = ShaderProperty.Id("_MaxY");
    public static readonly int _DissolveThreshold = ShaderProperty.Id("_DissolveThreshold");
    // These two bear other names than their values.
    public static readonly int _DissolutionMaskST = ShaderProperty.Id("_MaskTex_ST");
    /// <summary>
    /// Only the string picks the shader value, so renaming the field alters nothing in the shader,
    /// while editing the string makes every user of the field set another value.
    /// </summary>
    public static readonly int _DissolutionStrength = ShaderProperty.Id("_EdgeStrength");
    public static readonly int _SecondTex = ShaderProperty.Id("_SecondTex");
    public static readonly int _StatueGrayColor = ShaderProperty.Id("_StatueGrayColor");
    public static readonly int _Blend = ShaderProperty.Id("_Blend");
}
