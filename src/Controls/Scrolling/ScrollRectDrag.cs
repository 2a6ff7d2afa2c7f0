/// <summary>
/// A scroll view that can take over a drag: from a finger that was down before it became active, and from other components that
/// hand it their drag events.
/// </summary>
public class ScrollRectDrag : Script, IInitializePotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler,
    ICanvasElement, ILayoutElement, ILayoutController
{
    public enum MovementType { Unrestricted = 0, Elastic = 1, Clamped = 2 }
    public enum ScrollbarVisibility { Permanent = 0, AutoHide = 1, AutoHideAndExpandViewport = 2 }

    [Stored] RectTransform? m_Content;
    [Stored] bool m_Horizontal = true;
    [Stored] bool m_Vertical = true;
    [Stored] MovementType m_MovementType = MovementType.Elastic;
    [Stored] float m_Elasticity = 0.1f;
    [Stored] bool m_Inertia = true;
    [Stored] float m_DecelerationRate = 0.135f;
    [Stored] float m_ScrollSensitivity = 1;
    [Stored] RectTransform? m_Viewport;
    [Stored] Scrollbar? m_HorizontalScrollbar;
    [Stored] Scrollbar? m_VerticalScrollbar;
    [Stored] ScrollbarVisibility m_HorizontalScrollbarVisibility;
    [Stored] ScrollbarVisibility m_VerticalScrollbarVisibility;
    [Stored] float m_HorizontalScrollbarSpacing;
    [Stored] float m_VerticalScrollbarSpacing;
    [Stored] Signal<Vector2> m_OnValueChanged = new();
    Vector2 m_Velocity;
    RectTransform? m_ViewRect;

    public RectTransform? content { get => m_Content; set => m_Content = value; }
    public bool horizontal { get => m_Horizontal; set => m_Horizontal = value; }
    public bool vertical { get => m_Vertical; set => m_Vertical = value; }
    public MovementType movementType { get => m_MovementType; set => m_MovementType = value; }
    /// <summary>Seconds that the pull back to an edge takes, roughly.</summary>
    public float elasticity { get => m_Elasticity; set => m_Elasticity = value; }
    public bool inertia { get => m_Inertia; set => m_Inertia = value; }
    /// <summary>The share of the speed that is left after a second.</summary>
    public float decelerationRate { get => m_DecelerationRate; set => m_DecelerationRate = value; }
    public float scrollSensitivity { get => m_ScrollSensitivity; set => m_ScrollSensitivity = value; }
    /// <summary>The window; its own rectangle unless set.</summary>
    [Unbuilt] public RectTransform? viewport { get => m_Viewport; set => m_Viewport = value; }
    [Unbuilt] public Scrollbar? horizontalScrollbar { get => m_HorizontalScrollbar; set => m_HorizontalScrollbar = value; }
    [Unbuilt] public Scrollbar? verticalScrollbar { get => m_VerticalScrollbar; set => m_VerticalScrollbar = value; }
    [Unbuilt] public ScrollbarVisibility horizontalScrollbarVisibility { get => m_HorizontalScrollbarVisibility; set => m_HorizontalScrollbarVisibility = value; }
    [Unbuilt] public ScrollbarVisibility verticalScrollbarVisibility { get => m_VerticalScrollbarVisibility; set => m_VerticalScrollbarVisibility = value; }
    [Unbuilt] public float horizontalScrollbarSpacing { get => m_HorizontalScrollbarSpacing; set => m_HorizontalScrollbarSpacing = value; }
    [Unbuilt] public float verticalScrollbarSpacing { get => m_VerticalScrollbarSpacing; set => m_VerticalScrollbarSpacing = value; }
    /// <summary>The normalized position, once a frame at most.</summary>
    public Signal<Vector2> onValueChanged { get => m_OnValueChanged; set => m_OnValueChanged = value; }
    /// <summary>Units a second.</summary>
    public Vector2 velocity { get => m_Velocity; set => m_Velocity = value; }

    /// <summary>0 is the left or lower end, 1 the other; values beyond place the content past an edge.</summary>
    public Vector2 normalizedPosition
    {
        get => new(horizontalNormalizedPosition, verticalNormalizedPosition);
        set
        {
            SetNormalizedPosition(value.X, 0);
            SetNormalizedPosition(value.Y, 1);
        }
    }

    [Unbuilt] public float horizontalNormalizedPosition { get => 0; set => SetNormalizedPosition(value, 0); }
    [Unbuilt] public float verticalNormalizedPosition { get => 0; set => SetNormalizedPosition(value, 1); }

    public RectTransform rectTransform => (RectTransform)Transform;

    /// <summary>Kept from its first use on, whatever the viewport becomes.</summary>
    protected RectTransform viewRect
    {
        get
        {
            if (m_ViewRect == null) m_ViewRect = m_Viewport;
            if (m_ViewRect == null) m_ViewRect = rectTransform;
            return m_ViewRect!;
        }
    }

    // The view asks for no room of its own.
    public float minWidth => -1;
    public float preferredWidth => -1;
    public float flexibleWidth => -1;
    public float minHeight => -1;
    public float preferredHeight => -1;
    public float flexibleHeight => -1;
    public int layoutPriority => -1;
    float ILayoutElement.MinWidth => minWidth;
    float ILayoutElement.PreferredWidth => preferredWidth;
    float ILayoutElement.FlexibleWidth => flexibleWidth;
    float ILayoutElement.MinHeight => minHeight;
    float ILayoutElement.PreferredHeight => preferredHeight;
    float ILayoutElement.FlexibleHeight => flexibleHeight;
    int ILayoutElement.LayoutPriority => layoutPriority;

    public virtual bool IsActive() => IsRunning && m_Content != null;
    public void StopMovement() => m_Velocity = default;

    [Unbuilt] public virtual void OnInitializePotentialDrag(PointerEvent eventData) { }
    [Unbuilt] public virtual void OnBeginDrag(PointerEvent eventData) { }
    [Unbuilt] public virtual void OnDrag(PointerEvent eventData) { }
    [Unbuilt] public virtual void OnEndDrag(PointerEvent eventData) { }
    [Unbuilt] public virtual void OnScroll(PointerEvent eventData) { }

    [Unbuilt] public virtual void Rebuild(CanvasPhase phase) { }
    public void LayoutComplete() { }
    public void GraphicUpdateComplete() { }
    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }
    [Unbuilt] public virtual void SetLayoutHorizontal() { }
    [Unbuilt] public virtual void SetLayoutVertical() { }

    [Unbuilt] protected virtual void SetContentAnchoredPosition(Vector2 position) { }
    /// <param name="axis">0 is x, 1 is y.</param>
    [Unbuilt] protected virtual void SetNormalizedPosition(float value, int axis) { }
}
