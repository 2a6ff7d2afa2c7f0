/// <summary>Lets a picture fill this rectangle in its own shape; what is too much hangs over on both sides, unless all of it is to be seen.</summary>
public class CoverRect : Script
{
    public RectTransform? picture;
    /// <summary>Width by height.</summary>
    public float aspect = 1.4f;
    /// <summary>Then some of the rectangle stays empty.</summary>
    public bool isWhole;
    /// <summary>Takes the picture. The wider the window, the more it sees, so that no head hangs over.</summary>
    public Camera? eye;

    /// <summary>Of the height that the eye saw first: at least so much is seen in every window.</summary>
    const float Seen = .86f;

    float view;

    protected override void OnEnable() => Fit();

    protected override void OnRectChanged() => Fit();

    void Fit()
    {
        if (picture == null) return;
        var size = ((RectTransform)Transform).Rect.Size;
        var width = isWhole ? MathF.Min(size.X, size.Y * aspect) : MathF.Max(size.X, size.Y * aspect);
        picture.SizeDelta = new(width, width / aspect);
        if (eye == null || size.Y <= 0) return;
        if (view == 0) view = MathF.Tan(eye.FieldOfView * MathF.PI / 360);
        eye.FieldOfView = MathF.Atan(view * MathF.Max(1, Seen * width / aspect / size.Y)) * 360 / MathF.PI;
    }
}
