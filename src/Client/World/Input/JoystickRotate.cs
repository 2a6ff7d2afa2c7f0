/// <summary>The stick that turns the view of the battle camera.</summary>
public class JoystickRotate : Script
{
    const int NoPointer = -99999;
    /// <summary>Of one frame; a frame that takes longer than usual may have more.</summary>
    const float Most = 3, Least = .05f, Usual = 1 / 30f;

    /// <summary>Seconds from the touch until the stick takes it.</summary>
    public float touchDownTime = .1f;

    public Action? OnTouchDown;
    public Action? OnTouchUp;

    Canvas? parentCanvas;
    Vector2 touchPosition, touchOrigin;
    /// <summary>
    /// touchDownStartTime is what remains of the wait, and -1 when there is none.
    /// </summary>
    float touchDownStartTime = -1, axisXInput, axisYInput;
    int curPointerId = NoPointer;
    bool isOnArea, isDragged;

    public void OnBgTouchDown(SceneObject obj, PointerEvent e)
    {
        // A stick in use keeps its pointer, but during the wait a later pointer takes the place of
        // the earlier one and the wait begins again.
        if (isOnArea) return;
        (curPointerId, touchDownStartTime, touchPosition) = (e.PointerId, touchDownTime, e.Position);
    }

    public void OnBgTouchDrag(SceneObject obj, PointerEvent e)
    {
        if (e.PointerId != curPointerId || !isOnArea) return;
        isDragged = true;
        (touchOrigin, touchPosition) = (touchPosition, e.Position);
    }

    public void OnBgTouchUp(SceneObject obj, PointerEvent e)
    {
        if (e.PointerId != curPointerId) return;
        touchPosition = e.Position;
        TouchUp();
    }

    public void TouchUp()
    {
        isOnArea = isDragged = false;
        // A tap shorter than the wait thus ends without OnTouchDown, though OnTouchUp is called
        // for it.
        touchDownStartTime = -1;
        OnTouchUp?.Invoke();
    }

    public void Reset()
    {
        isOnArea = isDragged = false;
        curPointerId = NoPointer;
    }

    public bool IsUsingJoystick() => isOnArea && isDragged;
    /// <summary>The movement of this frame, in tenths of units of the canvas.</summary>
    public float GetAxisXDelta() => axisXInput;
    public float GetAxisYDelta() => axisYInput;

    public void SetJoyStickActive(bool active)
    {
        Object.SetActive(active);
        if (!active) Reset();
    }

    protected override void OnStart()
    {
        parentCanvas = Canvas.Above(Transform);
        var listener = UIEventListener.Get(Object);
        listener.onDownWithData += OnBgTouchDown;
        listener.onDragWithData += OnBgTouchDrag;
        listener.onUpWithData += OnBgTouchUp;
    }

    protected override void OnUpdate()
    {
        if (touchDownStartTime >= 0 && (touchDownStartTime -= Time.Delta) <= 0)
        {
            touchDownStartTime = -1;
            isOnArea = true;
            touchOrigin = touchPosition;
            OnTouchDown?.Invoke();
        }
        // The axes keep their last values after a drag, so read them while IsUsingJoystick is
        // true.
        if (!isDragged) return;
        // 30 pixels at a scale of 1.5 are 20 units and give 2; without a canvas the scale counts
        // as 1.
        var moved = (touchPosition - touchOrigin) / (parentCanvas.OrNull()?.ScaleFactor ?? 1) / 10;
        (axisXInput, axisYInput) = (Axis(moved.X), Axis(moved.Y));
        // The movement is used up here, so a finger that rests gives 0 in the next frame.
        touchOrigin = touchPosition;
    }

    static float Axis(float moved)
    {
        // A frame of 1/15 second may turn by 6, twice the usual, so a slow machine doesn't cut a
        // quick swipe short; one of 1/60 still has 3. Unscaled time keeps slow motion out of it.
        var most = Most * Math.Max(1, Time.UnscaledDelta / Usual);
        return MathF.Abs(moved) < Least ? 0 : Math.Clamp(moved, -most, most);
    }
}
