/// <summary>Lays a gradient over the colours of the graphic beside it.</summary>
public class UIGradientController : Script, IMeshModifier
{
    public enum GradientType { Horizontal = 0, Vertical = 1 }
    /// <summary>Any other value replaces the graphic's own colour.</summary>
    public enum BlendMode { Multiply = 0, Add = 1 }

    public GradientType _gradientType;
    public BlendMode _blendMode;
    /// <summary>In lengths of the graphic.</summary>
    public float _offset;
    public Gradient _gradientColor = new([new(0, Color.White), new(1, Color.White)]);

    [Unbuilt] public void ModifyMesh(MeshBuilder mesh) { }
}
