/// <summary>Lets a picture fill this rectangle in its own shape; what is too much hangs over on both sides.</summary>
public class CoverRect : Script
{
    public RectTransform? picture;
    /// <summary>Width by height.</summary>
    public float aspect = 1.4f;

    protected override void OnEnable() => Fit();

    protected override void OnRectChanged() => Fit();

    void Fit()
    {
        if (picture == null) return;
        var size = ((RectTransform)Transform).Rect.Size;
        var width = MathF.Max(size.X, size.Y * aspect);
        picture.SizeDelta = new(width, width / aspect);
    }
}
