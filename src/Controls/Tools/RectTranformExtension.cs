public static class RectTranformExtension
{
    /// <summary>Changes the pivot and leaves the rectangle where it is.</summary>
    [Unbuilt] public static void SetPivot(this RectTransform rectTransform, Vector2 pivot) { }
}
