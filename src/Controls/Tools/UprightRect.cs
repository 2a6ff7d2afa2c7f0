/// <summary>Another place for its rectangle while the screen is higher than wide. What isn't given stays as it is.</summary>
public class UprightRect : Script
{
    /// <summary>For its anchors and its pivot.</summary>
    public Vector2? anchor;
    public Vector2? position, size;

    bool isUpright;
    // As they are in the other kind of window; there they may lie apart.
    (Vector2 Min, Vector2 Max, Vector2 Pivot)? anchors;

    protected override void OnEnable() => Turn();
    protected override void OnUpdate() => Turn();

    // Each turn exchanges both places, so a script may go on moving what lies here.
    void Turn()
    {
        if (isUpright == Screen.Height > Screen.Width) return;
        isUpright = !isUpright;
        var rect = (RectTransform)Transform;
        if (anchor is { } point)
        {
            var now = (rect.AnchorMin, rect.AnchorMax, rect.Pivot);
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = anchors ?? (point, point, point);
            anchors = now;
        }
        if (size is { } extent) (size, rect.SizeDelta) = (rect.SizeDelta, extent);
        if (position is { } place) (position, rect.AnchoredPosition) = (rect.AnchoredPosition, place);
    }
}
