/// <summary>Shrinks a rectangle for as long as it is wider than what it lies in. Else its scale is free for others.</summary>
public class ShrinkRect : Script
{
    /// <summary>What stays free on either side.</summary>
    public float margin = 12;

    float usual;
    bool isShrunk;

    protected override void OnCreate() => usual = Transform.LocalScale.X;
    protected override void OnEnable() => Fit();
    // After the tweens: what pops up comes to rest at this size.
    protected override void OnLateUpdate() => Fit();

    void Fit()
    {
        if (Transform.Parent is not RectTransform room) return;
        var most = room.Rect.Width / (((RectTransform)Transform).Rect.Width + 2 * margin);
        if (most >= usual && !isShrunk) return;
        isShrunk = most < usual;
        var scale = MathF.Min(most, usual);
        if (Transform.LocalScale.X != scale) Transform.LocalScale = new(scale, scale, 1);
    }
}
