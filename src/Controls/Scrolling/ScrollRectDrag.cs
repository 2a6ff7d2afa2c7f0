/*
 * Moves the content by drag, wheel and glide on top of the measuring in ScrollArea. A drag stores
 * where pointer and content started, and OnDrag works out the place from there. OnLateUpdate turns
 * the movement of a drag into m_Velocity, or spends that velocity through Glide once m_Dragging is
 * false, then tells bars and listeners what changed. Drags, wheel, glide and BringIntoView all
 * move the content through SetContentAnchoredPosition, which holds a disabled axis still and
 * measures again.
 */
using static ScrollGeometry;

/// <summary>
/// A scroll view that can take over a drag: from a finger that was down before it became active, and from other components that
/// hand it their drag events.
/// </summary>
public class ScrollRectDrag : ScrollArea, IInitializePotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    /// <summary>
    /// Unrestricted knows no edges, as its offset is 0 throughout. Elastic lets the content past an
    /// edge and pulls it back, Clamped stops it there.
    /// </summary>
    public enum MovementType { Unrestricted = 0, Elastic = 1, Clamped = 2 }
    /// <summary>
    /// Permanent shows a bar while its axis is enabled, the other two only while the content is too
    /// long. The last also gives a hidden bar's room to the view, provided that view and bars are
    /// direct children.
    /// </summary>
    public enum ScrollbarVisibility { Permanent = 0, AutoHide = 1, AutoHideAndExpandViewport = 2 }
    [Serializable]
    public class ScrollRectEvent : Signal<Vector2>;

    [Stored] MovementType m_MovementType = MovementType.Elastic;
    [Stored] float m_Elasticity = 0.1f;
    [Stored] bool m_Inertia = true;
    [Stored] float m_DecelerationRate = 0.135f;
    [Stored] float m_ScrollSensitivity = 1;
    [Stored] ScrollRectEvent m_OnValueChanged = new();

    // In the view's space.
    Vector2 m_PointerStartLocalCursor;
    /// <summary>
    /// Belongs to m_PointerStartLocalCursor: both are taken at the same moment by BeginAt, and
    /// OnDrag needs them as a pair.
    /// </summary>
    Vector2 m_ContentStartPosition;
    /// <summary>
    /// While true, nothing glides or springs back, and the velocity follows the pointer.
    /// </summary>
    bool m_Dragging;

    public MovementType movementType { get => m_MovementType; set => m_MovementType = value; }
    /// <summary>Seconds that the pull back to an edge takes, roughly.</summary>
    public float elasticity { get => m_Elasticity; set => m_Elasticity = value; }
    public bool inertia { get => m_Inertia; set => m_Inertia = value; }
    /// <summary>The share of the speed that is left after a second.</summary>
    public float decelerationRate { get => m_DecelerationRate; set => m_DecelerationRate = value; }
    /// <summary>Units for one step of the wheel.</summary>
    public float scrollSensitivity { get => m_ScrollSensitivity; set => m_ScrollSensitivity = value; }
    /// <summary>The normalized position, once a frame at most.</summary>
    public ScrollRectEvent onValueChanged { get => m_OnValueChanged; set => m_OnValueChanged = value; }

    /// <summary>
    /// Doesn't hold an elastic content that lies past an edge: the spring starts again from rest in
    /// the next frame.
    /// </summary>
    public void StopMovement() => m_Velocity = default;

    /// <summary>Scrolls no further than it takes to see all of something in the content.</summary>
    public void BringIntoView(RectTransform part)
    {
        if (!IsActive()) return;
        Rect seen = viewRect.Rect, own = viewRect.BoundsOf(part);
        StopMovement();
        // The first term acts on what sticks out below the view's lower end, the second on what is
        // past the upper. Seen 0 to 100, a part from 120 to 150 gives 0 and -50, so the content
        // moves by -50; a part already in view gives 0 twice.
        SetContentAnchoredPosition(m_Content!.AnchoredPosition + Vector2.Max(seen.Min - own.Min, default) + Vector2.Min(seen.Max - own.Max, default));
    }

    public virtual void OnInitializePotentialDrag(PointerEvent eventData)
    {
        // A press stops a fling at once, before it is known whether a drag follows.
        if (eventData.Button == PointerButton.Left) m_Velocity = default;
    }

    public virtual void OnBeginDrag(PointerEvent eventData)
    {
        if (eventData.Button != PointerButton.Left || !IsActive()) return;
        UpdateBounds();
        BeginAt(eventData.Position, eventData.PressCamera);
        m_Dragging = true;
    }

    public virtual void OnDrag(PointerEvent eventData)
    {
        if (eventData.Button != PointerButton.Left || !IsActive()) return;
        if (!viewRect.ScreenToLocal(eventData.Position, eventData.PressCamera, out var cursor)) return;
        UpdateBounds();
        // Worked out from the start of the drag and not from the last event, so rounding and the
        // resistance at the edges don't add up.
        var position = m_ContentStartPosition + cursor - m_PointerStartLocalCursor;
        var offset = CalculateOffset(position - m_Content!.AnchoredPosition);
        // First back to the edge, then out again by the softened length. Dragged 50 past the left
        // edge of a view of 100, the offset is -50 and RubberDelta gives about -21.6, so the
        // content ends 21.6 past the edge. Clamped stays at the edge.
        position += offset;
        if (m_MovementType == MovementType.Elastic)
            for (var axis = 0; axis < 2; axis++)
                if (offset[axis] != 0) position[axis] -= RubberDelta(offset[axis], axis == 0 ? m_ViewBounds.Size.X : m_ViewBounds.Size.Y);
        SetContentAnchoredPosition(position);
    }

    public virtual void OnEndDrag(PointerEvent eventData)
    {
        if (eventData.Button == PointerButton.Left) m_Dragging = false;
    }

    public virtual void OnScroll(PointerEvent eventData)
    {
        if (!IsActive()) return;
        EnsureLayoutHasRebuilt();
        UpdateBounds();
        // Y is turned round, so a positive wheel step lowers the content and shows what lies
        // above.
        var delta = eventData.ScrollDelta * new Vector2(1, -1);
        // A view that moves one way only takes the other wheel, too, if that turned further.
        var ahead = MathF.Abs(delta.X) - MathF.Abs(delta.Y);
        // A delta of (3, -1) in a vertical view becomes (0, 3), as the horizontal part is the
        // larger; on a tie the view's own direction wins.
        if (m_Vertical && !m_Horizontal) delta = new Vector2(0, ahead > 0 ? delta.X : delta.Y);
        else if (m_Horizontal && !m_Vertical) delta = new Vector2(ahead < 0 ? delta.Y : delta.X, 0);
        var position = m_Content!.AnchoredPosition + delta * m_ScrollSensitivity;
        // Only Clamped is held here. An elastic content may go past the edge and is brought back
        // by OnLateUpdate.
        if (m_MovementType == MovementType.Clamped) position += CalculateOffset(position - m_Content.AnchoredPosition);
        SetContentAnchoredPosition(position);
        UpdateBounds();
    }

    protected virtual void SetContentAnchoredPosition(Vector2 position)
    {
        var old = m_Content!.AnchoredPosition;
        if (!m_Horizontal) position.X = old.X;
        if (!m_Vertical) position.Y = old.Y;
        if (AreSame(position, old)) return;
        m_Content.AnchoredPosition = position;
        // Callers go on to use the bounds, which must match the new place.
        UpdateBounds();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Drags that come for a finger that is down already move the content from here on. Without one no end of a drag will come.
        if (Touches.Count == 0 || Touches.All[0].Phase >= TouchPhase.Ended) m_Dragging = false;
        else if (m_Content != null) BeginAt(Touches.All[0].Position, Canvas.Above(Transform).OrNull()?.EventCamera);
    }

    protected override void OnLateUpdate()
    {
        if (m_Content == null) return;
        EnsureLayoutHasRebuilt();
        UpdateBounds();
        var time = Time.UnscaledDelta;
        var offset = CalculateOffset(default);
        // Takes offset by reference, because a clamped glide works it out anew and the bars below
        // are sized by it.
        if (!m_Dragging && (offset != default || m_Velocity != default)) Glide(ref offset, time);
        // Must run before UpdatePrevData, which overwrites the place it compares with. At 0.02
        // seconds a frame the velocity moves a fifth of the way to the present speed, so a finger
        // held still before lifting lets the fling fade. A time of 0 would divide by zero.
        if (m_Dragging && m_Inertia && time > 0)
            m_Velocity = Vector2.Lerp(m_Velocity, (m_Content.AnchoredPosition - m_PrevPosition) / time, MathF.Min(1, 10 * time));
        // Listeners run before UpdatePrevData, so a move that one of them makes counts as told and
        // doesn't raise the event again.
        if (HasChanged)
        {
            UpdateScrollbars(offset);
            m_OnValueChanged.Raise(normalizedPosition);
            UpdatePrevData();
        }
        // Outside the condition, so that a changed axis or visibility setting shows without any
        // scrolling.
        UpdateScrollbarVisibility();
    }

    /// <summary>
    /// The delta is a move that the bounds don't contain yet; default asks about the content where
    /// it lies.
    /// </summary>
    Vector2 CalculateOffset(Vector2 delta) => InternalCalculateOffset(m_ViewBounds, m_ContentBounds, m_Horizontal, m_Vertical, m_MovementType, delta);

    void Glide(ref Vector2 offset, float time)
    {
        Vector2 old = m_Content!.AnchoredPosition, position = old;
        for (var axis = 0; axis < 2; axis++)
        {
            // With a rate of 0.135 a speed of 1000 is 135 after one second. The power of the time
            // makes that independent of the frame rate. The spring takes over the same speed, so a
            // fling runs into the edge without a jolt.
            var speed = m_Velocity[axis];
            if (m_MovementType == MovementType.Elastic && offset[axis] != 0)
                position[axis] = Spring(old[axis], old[axis] + offset[axis], ref speed, m_Elasticity, time);
            else speed = m_Inertia ? speed * MathF.Pow(m_DecelerationRate, time) : 0;
            // Otherwise the speed would only approach 0 and the glide would hardly end.
            if (MathF.Abs(speed) < 1) speed = 0;
            // Left out for a spring, whose result already contains this frame's movement.
            if (m_MovementType != MovementType.Elastic || offset[axis] == 0) position[axis] += speed * time;
            m_Velocity[axis] = speed;
        }
        if (m_MovementType == MovementType.Clamped)
        {
            // Asked for the place after the move, so a fast fling ends exactly at the edge.
            offset = CalculateOffset(position - old);
            position += offset;
        }
        SetContentAnchoredPosition(position);
    }

    /// <summary>
    /// Needs a content, which both callers check. The camera may be null.
    /// </summary>
    void BeginAt(Vector2 screen, Camera? camera)
    {
        viewRect.ScreenToLocal(screen, camera, out m_PointerStartLocalCursor);
        m_ContentStartPosition = m_Content!.AnchoredPosition;
    }
}
