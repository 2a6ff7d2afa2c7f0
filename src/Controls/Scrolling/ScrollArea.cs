/*
 * Measures a content against its view, places it by a share from 0 to 1 and keeps scrollbars and
 * layout in step. Rebuild reads the bars before layout, SetLayoutHorizontal then sizes the view by
 * them, SetLayoutVertical places the bars, and Rebuild fills them in after layout. These steps and
 * the position methods share m_ViewBounds and m_ContentBounds, which are out of date once the
 * content moves, so measure before computing with them. A subclass moves the content over time and
 * uses HasChanged and UpdatePrevData to tell a change once.
 */
using static ScrollGeometry;
using static ScrollRectDrag;

/// <summary>A content inside a view: how far it lies past the edges, its position, its scrollbars and its layout.</summary>
public abstract class ScrollArea : Script, ICanvasElement, ILayoutElement, ILayoutController
{
    // Less than this isn't worth a scrollbar, or a move.
    const float Least = 0.01f;

    /// <summary>
    /// While this is null IsActive() is false and the position setters do nothing.
    /// </summary>
    [Stored] protected RectTransform? m_Content;
    [Stored] protected bool m_Horizontal = true, m_Vertical = true;
    [Stored] RectTransform? m_Viewport;
    [Stored] Scrollbar? m_HorizontalScrollbar, m_VerticalScrollbar;
    /// <summary>
    /// The default value is Permanent, whose number is 0.
    /// </summary>
    [Stored] ScrollbarVisibility m_HorizontalScrollbarVisibility, m_VerticalScrollbarVisibility;
    [Stored] float m_HorizontalScrollbarSpacing, m_VerticalScrollbarSpacing;

    /// <summary>
    /// Filled and spent by the subclass; here it is only cleared, for one axis by
    /// SetNormalizedPosition and for both on disabling.
    /// </summary>
    protected Vector2 m_Velocity;
    // In the view's space, and as they were when the last change was told.
    protected Bounds m_ContentBounds, m_ViewBounds;
    /// <summary>
    /// Written only by UpdatePrevData, so changes add up until they have been told.
    /// </summary>
    Bounds m_PrevContentBounds, m_PrevViewBounds;
    protected Vector2 m_PrevPosition;

    /// <summary>
    /// Lists the rectangles whose values this component sets; emptied before each horizontal layout
    /// and on disabling.
    /// </summary>
    readonly DrivenRects m_Tracker = new();
    /// <summary>
    /// Filled anew at each measuring and kept so that this needs no new array every frame.
    /// </summary>
    readonly Vector3[] m_Corners = new Vector3[4];
    RectTransform? m_ViewRect, m_HorizontalScrollbarRect, m_VerticalScrollbarRect;
    /// <summary>
    /// The first is false from disabling until a layout has finished. The second is true while Show
    /// writes to a bar, whose answer must then be ignored.
    /// </summary>
    bool m_HasRebuiltLayout, isTellingBar;
    // The view takes the room of a bar while that is hidden.
    bool m_HSliderExpand, m_VSliderExpand;
    /// <summary>
    /// Read from the bars before layout, so a bar's new thickness counts from the next Rebuild on.
    /// </summary>
    float m_HSliderHeight, m_VSliderWidth;

    public RectTransform? content { get => m_Content.OrNull(); set => m_Content = value; }
    public bool horizontal { get => m_Horizontal; set => m_Horizontal = value; }
    public bool vertical { get => m_Vertical; set => m_Vertical = value; }
    /// <summary>Units a second.</summary>
    public Vector2 velocity { get => m_Velocity; set => m_Velocity = value; }
    /// <summary>The window; its own rectangle unless set.</summary>
    public RectTransform? viewport { get => m_Viewport.OrNull(); set => Set(ref m_Viewport, value); }
    /// <summary>
    /// The setter also moves the subscription from the old bar to the new one.
    /// </summary>
    public Scrollbar? horizontalScrollbar { get => m_HorizontalScrollbar.OrNull(); set => Link(ref m_HorizontalScrollbar, value, SetHorizontalNormalizedPosition); }
    public Scrollbar? verticalScrollbar { get => m_VerticalScrollbar.OrNull(); set => Link(ref m_VerticalScrollbar, value, SetVerticalNormalizedPosition); }
    public ScrollbarVisibility horizontalScrollbarVisibility { get => m_HorizontalScrollbarVisibility; set => Set(ref m_HorizontalScrollbarVisibility, value); }
    public ScrollbarVisibility verticalScrollbarVisibility { get => m_VerticalScrollbarVisibility; set => Set(ref m_VerticalScrollbarVisibility, value); }
    /// <summary>
    /// Spacing is read straight from the field during layout, so marking the layout is enough and
    /// the cached bar data can stay.
    /// </summary>
    public float horizontalScrollbarSpacing { get => m_HorizontalScrollbarSpacing; set { m_HorizontalScrollbarSpacing = value; SetDirty(); } }
    public float verticalScrollbarSpacing { get => m_VerticalScrollbarSpacing; set { m_VerticalScrollbarSpacing = value; SetDirty(); } }

    /// <summary>0 is the left or lower end, 1 the other; values beyond place the content past an edge.</summary>
    public Vector2 normalizedPosition
    {
        get => new(horizontalNormalizedPosition, verticalNormalizedPosition);
        set
        {
            // The axes are set one after the other, each with its own measuring, and one that is
            // already in place keeps its velocity.
            SetNormalizedPosition(value.X, 0);
            SetNormalizedPosition(value.Y, 1);
        }
    }

    public float horizontalNormalizedPosition { get => GetNormalizedPosition(0); set => SetNormalizedPosition(value, 0); }
    public float verticalNormalizedPosition { get => GetNormalizedPosition(1); set => SetNormalizedPosition(value, 1); }

    public RectTransform rectTransform => (RectTransform)Transform;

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

    /// <summary>
    /// After UpdateBounds a small content counts as large as the view, so 150 in a view of 200
    /// compares 200 with 200.01 and needs no bar.
    /// </summary>
    bool hScrollingNeeded => m_ContentBounds.Size.X > m_ViewBounds.Size.X + Least;
    bool vScrollingNeeded => m_ContentBounds.Size.Y > m_ViewBounds.Size.Y + Least;

    /// <summary>
    /// Needs a content; callers check for null first.
    /// </summary>
    protected bool HasChanged => !AreSame(m_ViewBounds, m_PrevViewBounds) || !AreSame(m_ContentBounds, m_PrevContentBounds)
        || !AreSame(m_Content!.AnchoredPosition, m_PrevPosition);

    public virtual bool IsActive() => IsRunning && m_Content != null;

    public void LayoutComplete() { }
    public void GraphicUpdateComplete() { }
    public void CalculateLayoutInputHorizontal() { }
    public void CalculateLayoutInputVertical() { }

    public virtual void Rebuild(CanvasPhase phase)
    {
        // Must precede the layout, which reads the expand flags and bar sizes set here.
        if (phase == CanvasPhase.BeforeLayout) UpdateCachedData();
        if (phase != CanvasPhase.AfterLayout) return;
        UpdateBounds();
        UpdateScrollbars(default);
        // Takes the result of the layout as already told, so that it isn't reported as a scroll in
        // the next frame.
        UpdatePrevData();
        m_HasRebuiltLayout = true;
    }

    public virtual void SetLayoutHorizontal()
    {
        m_Tracker.Clear();
        var view = viewRect;
        // Starts from the view at full size, as if both bars were hidden, and takes room away only
        // where a bar proves necessary.
        if (m_HSliderExpand || m_VSliderExpand)
        {
            m_Tracker.Add(this, view, DrivenValues.Anchors | DrivenValues.SizeDelta | DrivenValues.AnchoredPosition);
            view.Stretch();
            MeasureAnew(true);
        }
        // A narrower view may make the content higher, and a lower one may call for the bar beside it.
        if (m_VSliderExpand && vScrollingNeeded)
        {
            // The anchors are stretched, so a negative size is an inset: with a bar of 20 and a
            // spacing of 5, a view of 300 becomes 275. The content is laid out again because its
            // height may depend on that width.
            view.SizeDelta = view.SizeDelta with { X = -(m_VSliderWidth + m_VerticalScrollbarSpacing) };
            MeasureAnew(true);
        }
        // Measured after the vertical bar took its room: a content 300 wide fitted into 300 but
        // doesn't fit into 275.
        if (m_HSliderExpand && hScrollingNeeded)
        {
            view.SizeDelta = view.SizeDelta with { Y = -(m_HSliderHeight + m_HorizontalScrollbarSpacing) };
            MeasureAnew(false);
        }
        // Only when the horizontal bar has just made the view lower and the vertical one hadn't
        // been needed. A content of 400 by 190 in a view of 300 by 200 first needs only the
        // horizontal bar; at a height of 175 it needs both.
        if (m_VSliderExpand && vScrollingNeeded && view.SizeDelta is { X: 0, Y: < 0 })
            view.SizeDelta = view.SizeDelta with { X = -(m_VSliderWidth + m_VerticalScrollbarSpacing) };
    }

    public virtual void SetLayoutVertical()
    {
        // Uses the bounds left by the horizontal pass to decide which corners stay free, so it
        // relies on that pass having run.
        UpdateScrollbarLayout();
        MeasureAnew(false);
    }

    /// <param name="axis">0 is x, 1 is y.</param>
    protected virtual void SetNormalizedPosition(float value, int axis)
    {
        if (m_Content == null) return;
        EnsureLayoutHasRebuilt();
        UpdateBounds();
        var hidden = m_ContentBounds.Size[axis] - m_ViewBounds.Size[axis];
        var local = m_Content.LocalPosition;
        // Moves the content's lower end to the view's lower end less value times the hidden
        // length. With a view from 0 to 100, a content from 0 to 300 and a value of 0.25, 200 are
        // hidden and the content moves by -50. The shift is measured in the view's space but added
        // to the local position, so both need the same scale and direction.
        var next = local[axis] + m_ViewBounds.Min[axis] - value * hidden - m_ContentBounds.Min[axis];
        // A move this small is left out, and then the velocity stays as well.
        if (MathF.Abs(local[axis] - next) <= Least) return;
        local[axis] = next;
        m_Content.LocalPosition = local;
        m_Velocity[axis] = 0;
        UpdateBounds();
    }

    protected override void OnEnable()
    {
        // Bars that were set while this wasn't running are subscribed to only here; OnDisable
        // undoes it.
        m_HorizontalScrollbar.OrNull()?.OnChanged.Add(SetHorizontalNormalizedPosition);
        m_VerticalScrollbar.OrNull()?.OnChanged.Add(SetVerticalNormalizedPosition);
        CanvasUpdates.Register(this);
        UpdateBounds();
    }

    protected override void OnDisable()
    {
        CanvasUpdates.Unregister(this);
        m_HorizontalScrollbar.OrNull()?.OnChanged.Remove(SetHorizontalNormalizedPosition);
        m_VerticalScrollbar.OrNull()?.OnChanged.Remove(SetVerticalNormalizedPosition);
        // After the next enabling, the first use of a position forces a layout again.
        m_HasRebuiltLayout = false;
        m_Tracker.Clear();
        m_Velocity = default;
        CanvasUpdates.MarkLayout(rectTransform);
    }

    protected override void OnRectChanged() => SetDirty();

    protected void EnsureLayoutHasRebuilt()
    {
        // A forced update ends in Rebuild, which sets the flag, so this costs once per enabling.
        // During a rebuild it is skipped, as it would start another inside the running one.
        if (!m_HasRebuiltLayout && !CanvasUpdates.IsRebuilding) CanvasUpdates.ForceUpdate();
    }

    protected void UpdateBounds()
    {
        MeasureAnew(false);
        if (m_Content == null) return;
        Vector3 size = m_ContentBounds.Size, position = m_ContentBounds.Center;
        // Grows a small content around its pivot: 60 wide in a view of 100 with pivot 0, the
        // centre moves by 20 and the left edge stays. Its hidden length is then 0, which the
        // position methods rely on.
        AdjustBounds(m_ViewBounds, m_Content.Pivot, ref size, ref position);
        m_ContentBounds = new(position, size / 2);
    }

    protected void UpdatePrevData()
    {
        m_PrevPosition = m_Content.OrNull()?.AnchoredPosition ?? default;
        (m_PrevViewBounds, m_PrevContentBounds) = (m_ViewBounds, m_ContentBounds);
    }

    /// <param name="offset">How far the content lies past the edges.</param>
    protected void UpdateScrollbars(Vector2 offset)
    {
        Show(horizontalScrollbar, offset, 0);
        Show(verticalScrollbar, offset, 1);
    }

    protected void UpdateScrollbarVisibility()
    {
        UpdateOneScrollbarVisibility(vScrollingNeeded, m_Vertical, m_VerticalScrollbarVisibility, verticalScrollbar);
        UpdateOneScrollbarVisibility(hScrollingNeeded, m_Horizontal, m_HorizontalScrollbarVisibility, horizontalScrollbar);
    }

    /// <summary>
    /// The inverse of SetNormalizedPosition: a view from 0 to 100 and a content from -50 to 250
    /// give 50 / 200 = 0.25. With nothing hidden there is no share to compute, so it is 1 if the
    /// content starts before the view, else 0.
    /// </summary>
    float GetNormalizedPosition(int axis)
    {
        UpdateBounds();
        float hidden = m_ContentBounds.Size[axis] - m_ViewBounds.Size[axis], past = m_ViewBounds.Min[axis] - m_ContentBounds.Min[axis];
        return hidden <= 0 ? past > 0 ? 1 : 0 : past / hidden;
    }

    /// <summary>
    /// Named methods, so that Remove gets a delegate equal to the one that was added.
    /// </summary>
    void SetHorizontalNormalizedPosition(float value) => Follow(value, 0);
    void SetVerticalNormalizedPosition(float value) => Follow(value, 1);

    // In a long list a bar's share is too coarse to come back as the same place, and would stop a fling.
    void Follow(float value, int axis)
    {
        if (!isTellingBar) SetNormalizedPosition(value, axis);
    }

    /// <summary>
    /// Gives the content's true size; only UpdateBounds raises it to the view's. The layout of the
    /// content is rebuilt first where its size may depend on a view that has just changed.
    /// </summary>
    void MeasureAnew(bool withLayout)
    {
        if (withLayout && m_Content != null) CanvasUpdates.RebuildNow(m_Content);
        var view = viewRect.Rect;
        m_ViewBounds = new(new(view.Center, 0), new(view.Size / 2, 0));
        m_ContentBounds = GetBounds();
    }

    Bounds GetBounds()
    {
        if (m_Content == null) return default;
        // Going through world corners takes the content's own scale and rotation into account.
        m_Content.GetWorldCorners(m_Corners);
        return InternalGetBounds(m_Corners, viewRect.WorldToLocal);
    }

    void UpdateCachedData()
    {
        m_HorizontalScrollbarRect = m_HorizontalScrollbar.OrNull()?.Transform as RectTransform;
        m_VerticalScrollbarRect = m_VerticalScrollbar.OrNull()?.Transform as RectTransform;
        // View and bars are sized relative to their parent, which must therefore be this object.
        // Where the view is this object's own rectangle, this is false and no room is ever given
        // back.
        var areAllChildren = IsChild(viewRect) && (m_HorizontalScrollbarRect == null || IsChild(m_HorizontalScrollbarRect))
            && (m_VerticalScrollbarRect == null || IsChild(m_VerticalScrollbarRect));
        m_HSliderExpand = areAllChildren && m_HorizontalScrollbarRect != null && m_HorizontalScrollbarVisibility == ScrollbarVisibility.AutoHideAndExpandViewport;
        m_VSliderExpand = areAllChildren && m_VerticalScrollbarRect != null && m_VerticalScrollbarVisibility == ScrollbarVisibility.AutoHideAndExpandViewport;
        m_HSliderHeight = m_HorizontalScrollbarRect.OrNull()?.Size.Y ?? 0;
        m_VSliderWidth = m_VerticalScrollbarRect.OrNull()?.Size.X ?? 0;
    }

    bool IsChild(RectTransform rect) => rect.Parent == Transform;

    void Show(Scrollbar? bar, Vector2 offset, int axis)
    {
        if (bar == null) return;
        float view = m_ViewBounds.Size[axis], whole = m_ContentBounds.Size[axis];
        isTellingBar = true;
        // The handle shrinks while the content is past an edge: a view of 100 on a content of 400
        // gives 0.25, and 30 past the edge gives 70 / 400 = 0.175. An empty content fills the bar.
        bar.Size = whole <= 0 ? 1 : Math.Clamp((view - MathF.Abs(offset[axis])) / whole, 0, 1);
        bar.Value = GetNormalizedPosition(axis);
        isTellingBar = false;
    }

    // Each bar leaves the corner free for the other one.
    void UpdateScrollbarLayout()
    {
        // The condition looks at the other bar: the horizontal one is shortened for the vertical
        // one's width, and by nothing while that isn't needed.
        if (m_VSliderExpand && m_HorizontalScrollbarRect != null)
            SpanParent(m_Tracker, this, m_HorizontalScrollbarRect, 0, vScrollingNeeded ? m_VSliderWidth + m_VerticalScrollbarSpacing : 0);
        if (m_HSliderExpand && m_VerticalScrollbarRect != null)
            SpanParent(m_Tracker, this, m_VerticalScrollbarRect, 1, hScrollingNeeded ? m_HSliderHeight + m_HorizontalScrollbarSpacing : 0);
    }

    void SetDirty()
    {
        // Without effect while inactive; enabling registers for a rebuild anyway.
        if (IsActive()) CanvasUpdates.MarkLayout(rectTransform);
    }

    void SetDirtyCaching()
    {
        // Registers for Rebuild as well, because the cached bars, their sizes and the expand flags
        // are read only there.
        if (IsActive()) CanvasUpdates.Register(this);
        SetDirty();
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        SetDirtyCaching();
    }

    void Link(ref Scrollbar? field, Scrollbar? bar, Action<float> follow)
    {
        // Only while running, since OnEnable and OnDisable handle it otherwise. Removing before
        // adding leaves one subscription when the same bar is set again.
        if (IsRunning) field.OrNull()?.OnChanged.Remove(follow);
        if (IsRunning) bar.OrNull()?.OnChanged.Add(follow);
        Set(ref field, bar);
    }
}
