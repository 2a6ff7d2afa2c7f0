/// <summary>Lets a picture fill this rectangle in its own shape; what is too much hangs over on both sides, unless all of it is to be seen.</summary>
public class CoverRect : Script
{
    public RectTransform? picture;
    /// <summary>Width by height.</summary>
    public float aspect = 1.4f;
    /// <summary>Then some of the rectangle stays empty.</summary>
    public bool isWhole;

    protected override void OnEnable() => Fit();

    protected override void OnRectChanged() => Fit();

    void Fit()
    {
        if (picture == null) return;
        var size = ((RectTransform)Transform).Rect.Size;
        var width = isWhole ? MathF.Min(size.X, size.Y * aspect) : MathF.Max(size.X, size.Y * aspect);
        picture.SizeDelta = new(width, width / aspect);
    }
}
