using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Shows a sprite; without one, an area in its colour.</summary>
public sealed class Image : Graphic, ILayoutElement
{
    public Sprite? Sprite { get => field.OrNull(); set => SetSprite(ref field, value); }
    /// <summary>Shown in place of the sprite while it is set.</summary>
    [NotStored] public Sprite? OverrideSprite { get => field.OrNull(); set => SetSprite(ref field, value); }
    public ImageKind Kind { get; set => SetLook(ref field, value); }
    /// <summary>Keeps the sprite's shape inside the rectangle.</summary>
    public bool PreserveAspect { get; set => SetLook(ref field, value); }
    public FillMethod FillMethod { get; set => SetLook(ref field, value); }
    /// <summary>0 to 1.</summary>
    public float FillAmount { get; set => SetLook(ref field, value); } = 1;
    /// <summary>
    /// Where the filling begins. In a line: 0 left or bottom, 1 right or top. About an edge or the centre: 0 bottom, 1 right, 2 top, 3 left.
    /// About a corner: 0 lower left, then on counter-clockwise.
    /// </summary>
    public int FillOrigin { get; set => SetLook(ref field, value); }
    public bool FillClockwise { get; set => SetLook(ref field, value); } = true;

    public override Texture? MainTexture => Shown?.Texture;
    public float MinWidth => 0;
    public float PreferredWidth => Shown is { } s ? Kind == ImageKind.Sliced ? (s.Border.X + s.Border.Z) / s.Density : s.Extent.X : 0;
    public float FlexibleWidth => -1;
    public float MinHeight => 0;
    public float PreferredHeight => Shown is { } s ? Kind == ImageKind.Sliced ? (s.Border.Y + s.Border.W) / s.Density : s.Extent.Y : 0;
    public float FlexibleHeight => -1;
    public int LayoutPriority => 0;

    Sprite? Shown => OverrideSprite ?? Sprite;

    /// <summary>The size for which the sprite was made.</summary>
    public void SetNativeSize()
    {
        if (Shown is { } sprite) RectTransform.Size = sprite.Extent;
    }

    protected override void OnPopulateMesh(MeshBuilder mesh)
    {
        var rect = RectTransform.Rect;
        if (PreserveAspect && Shown is { } shaped && Kind is ImageKind.Simple or ImageKind.Filled) rect = Inside(rect, shaped.Extent);
        ImageMesh.Build(mesh, this, Shown, rect, VertexColor);
    }

    static Rect Inside(Rect rect, Vector2 shape)
    {
        var scale = System.Math.Min(rect.Width / System.Math.Max(1, shape.X), rect.Height / System.Math.Max(1, shape.Y));
        return new Rect(rect.Center - shape * scale / 2, shape * scale);
    }

    void SetSprite(ref Sprite? field, Sprite? value)
    {
        if (ReferenceEquals(field, value)) return;
        field = value;
        SetAllDirty();
    }
}
