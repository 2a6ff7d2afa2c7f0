using static System.MathF;

/// <summary>Makes a background cover screens of any shape.</summary>
public class UIBGScale : Script
{
    // Units; hides the edges of the picture.
    const int Spare = 2;

    /// <summary>The notch included.</summary>
    public bool IsIPhoneXFullScreen;

    SeenScreen screen;

    protected override void OnStart() => Fit();
    protected override void OnUpdate() => Fit();

    void Fit()
    {
        if (!screen.IsNew() || Transform is not RectTransform rect) return;
        var seen = new Vector2(Screen.Width, Screen.Height);
        if (!IsIPhoneXFullScreen)
        {
            var free = UIAdapterUtil.GetFullScreenSizeIPhoneX();
            seen = new Vector2(Ceiling(free.X), Ceiling(free.Y));
        }
        rect.Size = Cover(UGUIRoot.Inst.ReferenceResolution, seen.X / seen.Y) + new Vector2(Spare, 0);
    }

    // The smallest size in the shape of the design that covers a screen of another shape.
    static Vector2 Cover(Vector2 design, float ratio)
    {
        float width = (int)design.X, height = (int)design.Y;
        if (width / height < ratio)
        {
            var wide = Ceiling(ratio * height);
            return new Vector2(wide, Ceiling(height * (wide / width)));
        }
        if (width / height > ratio)
        {
            var high = Ceiling(width / ratio);
            return new Vector2(Ceiling(width * (high / height)), high);
        }
        return new Vector2(width, height);
    }
}
