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

    public void ModifyMesh(MeshBuilder mesh)
    {
        if (!IsRunning || mesh.VertexCount == 0) return;
        // The first vertex replaces both of these. The whole extent must be known before any
        // vertex can be coloured, hence two passes.
        float low = float.MaxValue, high = float.MinValue;
        foreach (ref readonly var vertex in mesh.Vertices) (low, high) = (MathF.Min(low, Along(vertex)), MathF.Max(high, Along(vertex)));
        foreach (ref var vertex in mesh.Vertices)
        {
            // A mesh without extent along the axis takes place 0, which avoids dividing by zero.
            var place = high > low ? (Along(vertex) - low) / (high - low) : 0;
            // With vertices from 10 to 110, one at 60 has place 0.5; an offset of 0.2 reads the
            // gradient at 0.3, so a positive offset shifts the colours towards the high end.
            Color own = vertex.Color, laid = _gradientColor.Evaluate(place - _offset);
            vertex.Color = _blendMode switch
            {
                BlendMode.Multiply => own * laid,
                BlendMode.Add => Color.From(own.ToVector() + laid.ToVector()),
                _ => laid,
            };
        }
    }

    /// <summary>
    /// ModifyMesh acts only while this runs, so the mesh must be built anew whenever that changes.
    /// </summary>
    protected override void OnEnable() => Redraw();
    protected override void OnDisable() => Redraw();

    void Redraw() => Object.Get<Graphic>().OrNull()?.SetVerticesDirty();

    float Along(in QuadVertex vertex) => _gradientType == GradientType.Horizontal ? vertex.Position.X : vertex.Position.Y;
}
