using CustomEventSystem;

/// <summary>Zooms a large picture with two fingers or the wheel and leaves one finger to its scroll view.</summary>
/// <remarks>Whether more is possible is asked of its own scale, not of what it zooms: screens keep the two in step, or don't.</remarks>
public class GestureScaleTool : Script, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    /// <summary>Zoom a second.</summary>
    const float Speed = 1.2f;
    // Of the squared distance between two fingers: less is trembling.
    const float Tremble = 0.02f;

    public float scaleMin = 0.35f;
    /// <summary>From here on details are shown.</summary>
    public float scaleMid = 0.5f;
    public float scaleMax = 1.5f;
    /// <summary>What is zoomed.</summary>
    public RectTransform? mRectTransform;
    /// <summary>Holds effects whose scale follows.</summary>
    public RectTransform? effNode;
    public ScrollRectDrag? mScrollRect;

    float scaleDelta = Speed;
    GestureScaleMode mCurCameraMode;
    bool mIsOpen = true;

    public void SetIsOpen(bool isOpen) => mIsOpen = isOpen;
    public void SetScale(float scaleRatio) => Transform.LocalScale = new Vector3(scaleRatio, scaleRatio, 1);
    public float GetNewScale() => Transform.LocalScale.X;
    public void SetContentPivot(float x, float y) => mRectTransform!.SetPivot(new Vector2(x, y));

    public void ResetState()
    {
        mCurCameraMode = GestureScaleMode.None;
        (Transform.LocalScale, Transform.LocalPosition) = (Vector3.One, default);
    }

    public void OnBeginDrag(PointerEvent eventData)
    {
        if (IsDrag) mScrollRect!.OnBeginDrag(eventData);
    }

    public void OnDrag(PointerEvent eventData)
    {
        if (IsDrag) mScrollRect!.OnDrag(eventData);
    }

    // Also below two fingers: the drag may have begun with one, and the content would never come to rest.
    public void OnEndDrag(PointerEvent eventData)
    {
        if (mScrollRect != null) mScrollRect.OnEndDrag(eventData);
    }

    protected override void OnUpdate()
    {
        if (!mIsOpen || mRectTransform == null) return;
        if (!Device.IsMobile) FollowWheel(Screen.Input.Wheel.Y);
        else if (Touches.Count >= 2) FollowFingers(Touches.All[0], Touches.All[1]);
        else SetScrolling(true);
    }

    bool IsDrag => mScrollRect != null && (!Device.IsMobile || Touches.Count <= 1);

    void FollowWheel(float steps)
    {
        if (steps == 0) return;
        MovePivot(Screen.Input.Mouse);
        Zoom(steps > 0);
    }

    void FollowFingers(in Touch a, in Touch b)
    {
        if (a.Phase != TouchPhase.Moved && b.Phase != TouchPhase.Moved) return;
        var ratio = Vector2.DistanceSquared(a.Position, b.Position) / Vector2.DistanceSquared(a.Position - a.Delta, b.Position - b.Delta);
        if (MathF.Abs(ratio - 1) > Tremble)
        {
            MovePivot((a.Position + b.Position) / 2);
            Zoom(ratio > 1);
        }
        SetScrolling(false);
    }

    void SetScrolling(bool on)
    {
        if (mScrollRect != null) mScrollRect.Enabled = on;
    }

    /// <summary>The picture grows out of this point of the screen.</summary>
    void MovePivot(Vector2 screen)
    {
        var picture = mRectTransform!;
        screen = Vector2.Min(screen, new Vector2(Screen.Width, Screen.Height));
        if (!picture.ScreenToLocal(screen, Canvas.Above(picture).OrNull()?.EventCamera, out var local)) return;
        picture.SetPivot(Vector2.Clamp(local / picture.Size + picture.Pivot, default, Vector2.One));
    }

    void Zoom(bool isIn)
    {
        var picture = mRectTransform!;
        var scale = picture.LocalScale;
        scaleDelta = Speed * MathF.Max(1, scale.X);
        if (isIn ? GetNewScale() > scaleMax : GetNewScale() < scaleMin) return;
        var step = scaleDelta * (isIn ? Time.Delta : -Time.Delta);
        scale += new Vector3(step, step, 0);
        if (scale.X < scaleMin && !isIn) scale = new Vector3(scaleMin, scaleMin, 1);
        if (scale.X > scaleMax && isIn) scale = new Vector3(scaleMax, scaleMax, 1);
        picture.LocalScale = scale;
        if (effNode != null) effNode.LocalScale = new Vector3(1, 1, scale.Y);
        if (isIn && scale.X >= scaleMid) EventManager.Dispatch(EventConst.SHOW_CROSS_BOSS_ITEM);
        if (!isIn && scale.X <= scaleMid) EventManager.Dispatch(EventConst.HIDE_CROSS_BOSS_ITEM);
        mCurCameraMode = isIn ? GestureScaleMode.Up : GestureScaleMode.Down;
    }
}
