using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>A texture as it is, or a part of it.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture
    {
        get => field.OrNull();
        set
        {
            if (ReferenceEquals(field, value)) return;
            field = value;
            SetMaterialDirty();
        }
    }

    /// <summary>xMin, yMin, xMax, yMax; beyond 0 to 1 the texture's wrapping counts.</summary>
    public Vector4 Uv { get; set => SetLook(ref field, value); } = new(0, 0, 1, 1);
    public override Texture? MainTexture => Texture;

    protected override void OnPopulateMesh(MeshBuilder mesh) => mesh.AddQuad(RectTransform.Rect.Min, RectTransform.Rect.Max, Uv, VertexColor);
}
