/// <summary>Lets the player pan and zoom the picture of the mini map.</summary>
public class TouchMiniMap : Script
{
    /// <summary>
    /// The side of the picture that is held at the same side of the view while it shrinks; Nil
    /// leaves the pivot free.
    /// </summary>
    public enum BorderX
    {
        Nil = 0,
        Left = 1,
        Right = 2,
    }

    public enum BorderY
    {
        Nil = 0,
        Down = 1,
        Top = 2,
    }

    public enum ScaleType
    {
        Nil = 0,
        Magnify = 1,
        Shrink = 2,
    }

    /// <summary>Zoom of one notch of the wheel.</summary>
    const float WheelStep = .1f;

    public float minScale = 1;
    public float maxScale = 1.5f;
    /// <summary>Zoom of one frame of a pinch.</summary>
    public float beBigSpeed = .1f;
    public float beSmallSpeed = .12f;
    /// <summary>A tap on the picture counts as a click, not as the end of a pan or pinch.</summary>
    [NotStored] public bool canClickImage = true;

    RectTransform image = null!;
    ScrollView scroll = null!;
    /// <summary>
    /// changeScale is the zoom that ApplyScale clamps and shows. The old pivot is the one the
    /// picture's position refers to, so it has to change together with image.Pivot.
    /// </summary>
    float changeScale = 1, oldPivotX, oldPivotY;
    /// <summary>
    /// The last zoom enlarged; while true, edges are neither looked for nor pulled back.
    /// </summary>
    bool beBig;
    BorderX borderX;
    BorderY borderY;
    ScaleType scaleType;

    // The edges of the view in its parent; the window may have changed.
    (float scrollLeft, float scrollRight, float scrollDown, float scrollUp) Edges
    {
        get
        {
            var view = (RectTransform)scroll.Transform;
            Vector2 low = view.AnchoredPosition - view.Size * view.Pivot, high = low + view.Size;
            return (low.X, high.X, low.Y, high.Y);
        }
    }

    /// <summary>
    /// Size after zoom: 400 wide at 1.5 gives 600.
    /// </summary>
    Vector2 Shown => image.Size * new Vector2(image.LocalScale.X, image.LocalScale.Y);

    protected override void OnStart()
    {
        image = (RectTransform)Transform.Find("Scroll/RawImage_MiniMap")!;
        scroll = Transform.Find("Scroll")!.Object.Get<ScrollView>()!;
        // The wheel zooms.
        (scroll.Enabled, scroll.WheelStep) = (false, 0);
        (oldPivotX, oldPivotY) = (image.Pivot.X, image.Pivot.Y);
    }

    protected override void OnUpdate()
    {
        // One finger only pans, and the wheel is not read in that frame.
        if (Touches.Count == 1)
        {
            Pan(Touches.All[0]);
            return;
        }
        if (Touches.Count > 1) Pinch(Touches.All[0], Touches.All[1]);
        else scroll.Enabled = true;
        if (Screen.Input.Wheel.Y != 0) Zoom(Screen.Input.Wheel.Y * WheelStep);
    }

    void Pan(Touch touch)
    {
        // Only a new single touch allows clicks again, so lifting the finger after a pan or pinch
        // isn't taken for one.
        if (touch.Phase == TouchPhase.Began) canClickImage = true;
        if (image.LocalScale.X <= 1 || touch.Phase != TouchPhase.Moved) return;
        canClickImage = false;
        scroll.Enabled = true;
    }

    void Pinch(Touch first, Touch second)
    {
        // The scroll view must not move the picture while the pinch places it.
        canClickImage = scroll.Enabled = false;
        var isMoved = first.Phase == TouchPhase.Moved || second.Phase == TouchPhase.Moved;
        if (isMoved) ScaleByFingers(first, second);
        if (isMoved || first.Phase == TouchPhase.Began || second.Phase == TouchPhase.Began)
        {
            (borderX, borderY) = (BorderX.Nil, BorderY.Nil);
            // The borders were just cleared, so the pivot can go to the middle between the
            // fingers; CheckEdge then finds the borders anew.
            RefreshpivotPos(SetpivotPosForTouch(first.Position, second.Position));
        }
        CheckEdge();
    }

    void ScaleByFingers(Touch first, Touch second)
    {
        isEnlarge(first, second);
        var scale = image.LocalScale.X;
        // Fixed steps, however fast the fingers move: by default 1, 1.1, 1.2 up to 1.5, and back
        // over 1.38, 1.26, 1.14 and 1.02 to 1.
        if (scaleType == ScaleType.Magnify && scale <= maxScale) (beBig, changeScale) = (true, Math.Min(changeScale + beBigSpeed, maxScale));
        else if (scaleType == ScaleType.Shrink && scale > minScale) (beBig, changeScale) = (false, Math.Max(changeScale - beSmallSpeed, minScale));
        if (scale >= minScale && scale <= maxScale) ApplyScale();
    }

    void Zoom(float by)
    {
        (borderX, borderY) = (BorderX.Nil, BorderY.Nil);
        // Before the scale changes, so that the picture grows or shrinks around the mouse.
        RefreshpivotPos(GetCurPivot());
        beBig = by > 0;
        if (changeScale >= minScale && changeScale <= maxScale)
        {
            changeScale += by;
            ApplyScale();
        }
        CheckEdge();
    }

    /// <summary>
    /// The clamped value is kept, too: a notch from 1.45 gives 1.5, not 1.55, and the next one back
    /// works at once.
    /// </summary>
    void ApplyScale() => image.LocalScale = new(changeScale = Math.Clamp(changeScale, minScale, maxScale));

    // By 5 % in the squared distance, or it is no pinch.
    ScaleType isEnlarge(Touch touchZero, Touch touchOne)
    {
        // Position less Delta is where the finger was before. Fingers going from 100 to 103 apart
        // give 1.061, a Magnify; 102 gives 1.040, Nil.
        var before = Vector2.DistanceSquared(touchZero.Position - touchZero.Delta, touchOne.Position - touchOne.Delta);
        var ratio = before == 0 ? 1 : Vector2.DistanceSquared(touchZero.Position, touchOne.Position) / before;
        return scaleType = ratio > 1.05f ? ScaleType.Magnify : ratio < .95f ? ScaleType.Shrink : ScaleType.Nil;
    }

    // Moves the pivot, not the picture; an edge that is pinned stays at the edge of the view.
    void RefreshpivotPos(Vector2 pivot)
    {
        var size = Shown;
        var (scrollLeft, scrollRight, scrollDown, scrollUp) = Edges;
        // Moving the position with the pivot keeps the picture still: at 600 wide, a pivot from .5
        // to .75 adds 150.
        var x = image.LocalPosition.X + (pivot.X - oldPivotX) * size.X;
        var y = image.LocalPosition.Y + (pivot.Y - oldPivotY) * size.Y;
        if (!beBig)
        {
            // Closes a gap between the pinned edge and the view; Max leaves an edge alone that
            // already lies beyond it.
            if (borderX == BorderX.Right) x += Math.Max(0, scrollRight - (x + (1 - pivot.X) * size.X));
            else if (borderX == BorderX.Left) x -= Math.Max(0, x - size.X * pivot.X - scrollLeft);
            if (borderY == BorderY.Top) y += Math.Max(0, scrollUp - (y + (1 - pivot.Y) * size.Y));
            else if (borderY == BorderY.Down) y -= Math.Max(0, y - size.Y * pivot.Y - scrollDown);
        }
        (oldPivotX, oldPivotY) = (pivot.X, pivot.Y);
        image.Pivot = pivot;
        image.LocalPosition = new(x, y, 0);
    }

    Vector2 GetCurPivot()
    {
        var pivot = PivotAt(Local(Screen.Input.Mouse));
        return image.LocalScale.X > 1 ? Pinned(pivot) : pivot;
    }

    /// <summary>
    /// The middle between the fingers may lie outside the picture, hence the clamp.
    /// </summary>
    Vector2 SetpivotPosForTouch(Vector2 tempPos1, Vector2 tempPos2) =>
        Vector2.Clamp(Pinned(PivotAt((Local(tempPos1) + Local(tempPos2)) / 2)), Vector2.Zero, Vector2.One);

    void CheckEdge()
    {
        if (beBig) return;
        var size = image.Size * changeScale;
        Vector2 low = image.AnchoredPosition - size * image.Pivot, high = low + size;
        var (scrollLeft, scrollRight, scrollDown, scrollUp) = Edges;
        // An edge that has come inside the view gets pinned, left before right. In a view from
        // -200 to 200, a picture 440 wide with pivot .5 at 30 begins at -190: Left is pinned, the
        // pivot becomes 0, and RefreshpivotPos moves the edge by 10 to -200.
        if (borderX == BorderX.Nil) borderX = low.X >= scrollLeft ? BorderX.Left : high.X <= scrollRight ? BorderX.Right : BorderX.Nil;
        if (borderY == BorderY.Nil) borderY = low.Y >= scrollDown ? BorderY.Down : high.Y <= scrollUp ? BorderY.Top : BorderY.Nil;
        RefreshpivotPos(Pinned(image.Pivot));
    }

    Vector2 Pinned(Vector2 pivot) => new(
        borderX switch { BorderX.Left => 0, BorderX.Right => 1, _ => pivot.X },
        borderY switch { BorderY.Down => 0, BorderY.Top => 1, _ => pivot.Y });

    Vector2 PivotAt(Vector2 local) => (Shown * image.Pivot + local) / Shown;

    /// <summary>
    /// On failure zero, which PivotAt turns into the present pivot, so nothing shifts.
    /// </summary>
    Vector2 Local(Vector2 pixel) => image.ScreenToLocal(pixel, UGUIRoot.Inst.UICamera, out var local) ? local : default;
}
