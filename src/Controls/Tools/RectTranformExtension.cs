public static class RectTranformExtension
{
    /// <summary>Changes the pivot and leaves the rectangle where it is.</summary>
    public static void SetPivot(this RectTransform rectTransform, Vector2 pivot)
    {
        var before = Corner(rectTransform);
        rectTransform.Pivot = pivot;
        rectTransform.LocalPosition += before - Corner(rectTransform);
    }

    // Seen from the parent.
    static Vector3 Corner(RectTransform rect) =>
        rect.LocalPosition + Vector3.Transform(new Vector3(rect.Rect.Min, 0) * rect.LocalScale, rect.LocalRotation);
}
