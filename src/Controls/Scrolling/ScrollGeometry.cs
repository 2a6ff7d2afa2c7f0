using static System.MathF;

/// <summary>Where the content of a <see cref="ScrollRectDrag"/> lies and how it moves at the edges.</summary>
static class ScrollGeometry
{
    /// <summary>How far out the content comes when it is dragged that far: the further, the heavier, never more than a view's length.</summary>
    public static float RubberDelta(float overStretching, float viewSize) =>
        (1 - 1 / (Abs(overStretching) * 0.55f / viewSize + 1)) * viewSize * (overStretching >= 0 ? 1 : -1);

    /// <summary>The box around the corners in the view's space.</summary>
    public static Bounds InternalGetBounds(ReadOnlySpan<Vector3> corners, in Matrix4x4 viewWorldToLocal)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var corner in corners)
        {
            var point = Vector3.Transform(corner, viewWorldToLocal);
            (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        }
        return Bounds.FromTo(min, max);
    }

    /// <summary>A content smaller than the view counts as one of the view's size, grown around its pivot.</summary>
    public static void AdjustBounds(in Bounds view, Vector2 contentPivot, ref Vector3 contentSize, ref Vector3 contentPos)
    {
        var excess = view.Size - contentSize;
        if (excess.X > 0) (contentPos.X, contentSize.X) = (contentPos.X - excess.X * (contentPivot.X - 0.5f), view.Size.X);
        if (excess.Y > 0) (contentPos.Y, contentSize.Y) = (contentPos.Y - excess.Y * (contentPivot.Y - 0.5f), view.Size.Y);
    }

    /// <summary>What brings the content, once moved by delta, back to the nearest edge.</summary>
    public static Vector2 InternalCalculateOffset(in Bounds view, in Bounds content, bool horizontal, bool vertical, ScrollRectDrag.MovementType movementType, Vector2 delta)
    {
        if (movementType == ScrollRectDrag.MovementType.Unrestricted) return default;
        Vector3 min = content.Min + new Vector3(delta, 0), max = content.Max + new Vector3(delta, 0);
        // The left and the upper edge come first.
        return new Vector2(
            !horizontal ? 0 : view.Min.X < min.X ? view.Min.X - min.X : view.Max.X > max.X ? view.Max.X - max.X : 0,
            !vertical ? 0 : view.Max.Y > max.Y ? view.Max.Y - max.Y : view.Min.Y < min.Y ? view.Min.Y - min.Y : 0);
    }

    /// <summary>Moves as a damped spring does, without swinging past the target.</summary>
    public static float Spring(float current, float target, ref float speed, float smoothTime, float time)
    {
        smoothTime = Max(0.0001f, smoothTime);
        float omega = 2 / smoothTime, x = omega * time, decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float change = current - target, step = (speed + omega * change) * time;
        speed = (speed - omega * step) * decay;
        var result = target + (change + step) * decay;
        if (target - current > 0 != result > target) return result;
        speed = 0;
        return target;
    }

    public static void UpdateOneScrollbarVisibility(bool needed, bool isAxisEnabled, ScrollRectDrag.ScrollbarVisibility visibility, Scrollbar? bar)
    {
        if (bar != null) bar.Object.SetActive(visibility == ScrollRectDrag.ScrollbarVisibility.Permanent ? isAxisEnabled : needed);
    }

    /// <summary>As long as its parent on one axis, but for the corner that another bar takes.</summary>
    public static void SpanParent(DrivenRects driven, Component driver, RectTransform bar, int axis, float corner)
    {
        driven.Add(driver, bar, DrivenValues.Anchors | DrivenValues.SizeDelta | DrivenValues.AnchoredPosition);
        bar.AnchorMin = With(bar.AnchorMin, axis, 0);
        bar.AnchorMax = With(bar.AnchorMax, axis, 1);
        bar.AnchoredPosition = With(bar.AnchoredPosition, axis, 0);
        bar.SizeDelta = With(bar.SizeDelta, axis, -corner);
    }

    public static bool AreSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;
    public static bool AreSame(in Bounds a, in Bounds b) =>
        Vector3.DistanceSquared(a.Center, b.Center) < 1e-10f && Vector3.DistanceSquared(a.Extents, b.Extents) < 1e-10f;

    static Vector2 With(Vector2 v, int axis, float value)
    {
        v[axis] = value;
        return v;
    }
}
