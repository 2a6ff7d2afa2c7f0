/// <summary>Hands an object's pointer events to callbacks, and its drags on to the scroll views around it.</summary>
public class UIEventListener : Script, IBeginDragHandler, IDragHandler, IDropHandler, IEndDragHandler, IInitializePotentialDragHandler,
    IPointerClickHandler, IPointerDownHandler, IPointerEnterHandler, IPointerExitHandler, IPointerUpHandler, IScrollHandler,
    ICancelHandler, IDeselectHandler, ISelectHandler, ISubmitHandler, IUpdateSelectedHandler, IMoveHandler
{
    // Pixels. Who moves further has dragged, not clicked.
    const float DragLimit = 10;

    /// <summary>
    /// Callbacks get the listener's own Object, even where the event started on something else.
    /// </summary>
    public delegate void VoidDelegate(SceneObject go);
    public delegate void VoidDelegateWithData(SceneObject go, PointerEvent eventData);

    /// <summary>
    /// Public fields, so += adds a callback and = drops those set before.
    /// </summary>
    public VoidDelegate? onBeginDrag;
    public VoidDelegate? onDrag;
    public VoidDelegate? onDrop;
    public VoidDelegate? onEndDrag;
    public VoidDelegate? onInitializePotentialDrag;
    public VoidDelegate? onClick;
    public VoidDelegate? onDown;
    public VoidDelegate? onEnter;
    public VoidDelegate? onExit;
    public VoidDelegate? onUp;
    public VoidDelegate? onScroll;
    public VoidDelegate? onCancel;
    public VoidDelegate? onDeselect;
    public VoidDelegate? onSelect;
    public VoidDelegate? onSubmit;
    public VoidDelegate? onUpdateSelected;
    public VoidDelegate? onMove;

    /// <summary>
    /// Except for clicks, these run right after their plain partner for the same event, so both may
    /// be set.
    /// </summary>
    public VoidDelegateWithData? onBeginDragWithData;
    public VoidDelegateWithData? onDragWithData;
    public VoidDelegateWithData? onDropWithData;
    public VoidDelegateWithData? onEndDragWithData;
    public VoidDelegateWithData? onInitializePotentialDragWithData;
    public VoidDelegateWithData? onClickWithData;
    public VoidDelegateWithData? onDownWithData;
    public VoidDelegateWithData? onEnterWithData;
    public VoidDelegateWithData? onExitWithData;
    public VoidDelegateWithData? onUpWithData;
    public VoidDelegateWithData? onScrollWithData;
    public VoidDelegateWithData? onCancelWithData;
    public VoidDelegateWithData? onDeselectWithData;
    public VoidDelegateWithData? onSelectWithData;
    public VoidDelegateWithData? onSubmitWithData;
    public VoidDelegateWithData? onUpdateSelectedWithData;
    public VoidDelegateWithData? onMoveWithData;

    // Who else gets the drags.
    [NotStored] public ScrollView? rect;
    /// <summary>
    /// Gets the same events as rect: drags, their preparation and the wheel.
    /// </summary>
    [NotStored] public ScrollView? rect2;
    [NotStored] public ScrollRectDrag? rectDrag;
    /// <summary>
    /// The listener on the object of rect. It gets drags but no wheel, and hands them on to its own
    /// targets, so a chain of listeners must not lead back to this one.
    /// </summary>
    [NotStored] public UIEventListener? rectEventListener;
    /// <summary>
    /// Must be an engine object as well as an ISnapScroller, because Lives() turns down anything
    /// else.
    /// </summary>
    [NotStored] public ISnapScroller? scrollPageRect;
    [NotStored] public ScrollSnapY? scrollPageRectY;

    /// <summary>Seconds between two clicks that count.</summary>
    [NotStored] public float clickInterval = 0.2f;

    // Seconds that don't stand still with the game.
    float clickLastClickTime = float.NegativeInfinity;
    /// <summary>
    /// True from a drag's beginning to its end or the next left click, and only if a scroll target
    /// was alive at the beginning. Without one, a click counts however far the pointer went.
    /// </summary>
    bool isDragBegin;
    Vector2 dragStartPos;

    /// <summary>
    /// One listener per object: a second call returns the first one, with its callbacks still set.
    /// </summary>
    public static UIEventListener Get(SceneObject go) => go.GetOrAdd<UIEventListener>();

    /// <summary>For what is there to be clicked: it shows when it is pointed at and pressed, and Tab leads to it.</summary>
    public static UIEventListener GetButton(SceneObject go)
    {
        var graphic = go.Get<Graphic>();
        // A NoDrawingRayCast draws nothing that could show a press, and a Selectable that is
        // already there keeps its own behaviour, so neither gets a Button.
        if (graphic != null && graphic is not NoDrawingRayCast && go.Get<Selectable>() == null) go.Add<Button>();
        return Get(go);
    }

    /// <summary>
    /// Null clears both fields. A bare null fits the other overload too, so callers need a typed
    /// one.
    /// </summary>
    public void SetScrollRect(ScrollView? scrollRect)
    {
        rect = scrollRect;
        rectEventListener = scrollRect.OrNull()?.Object.Get<UIEventListener>();
    }

    // Nothing changes without an object.
    public void SetScrollRect(SceneObject? go) => rect = go == null ? rect : go.Get<ScrollView>();
    /// <summary>
    /// An object without such a component does change the field: it becomes null.
    /// </summary>
    public void SetScrollRect2(SceneObject? go) => rect2 = go == null ? rect2 : go.Get<ScrollView>();
    public void SetScrollRectDrag(SceneObject? go) => rectDrag = go == null ? rectDrag : go.Get<ScrollRectDrag>();
    public void SetScrollPageRect(SceneObject? go) => scrollPageRect = go == null ? scrollPageRect : go.Get<ISnapScroller>();
    public void SetScrollPageRect(ISnapScroller? scroller) => scrollPageRect = scroller;
    public void SetScrollPageRectY(SceneObject? go) => scrollPageRectY = go == null ? scrollPageRectY : go.Get<ScrollSnapY>();
    public void SetScrollPageRectY(ScrollSnapY? scroller) => scrollPageRectY = scroller;

    public void ClearScrollRect()
    {
        rect = rect2 = null;
        rectDrag = null;
        scrollPageRect = scrollPageRectY = null;
    }

    /// <summary>
    /// Callbacks run before the targets are read, so a callback can still choose who gets this
    /// drag.
    /// </summary>
    public void OnBeginDrag(PointerEvent eventData)
    {
        Tell(onBeginDrag, onBeginDragWithData, eventData);
        // The start is kept only where something could scroll under the pointer, since only then
        // must a click be told from a drag.
        if (Lives(rect) || Lives(rect2) || Lives(rectDrag) || Lives(scrollPageRect) || Lives(scrollPageRectY))
            (isDragBegin, dragStartPos) = (true, eventData.Position);
        PassOn(static (target, e) => (target as IBeginDragHandler)?.OnBeginDrag(e), eventData);
    }

    public void OnDrag(PointerEvent eventData)
    {
        Tell(onDrag, onDragWithData, eventData);
        PassOn(static (target, e) => (target as IDragHandler)?.OnDrag(e), eventData);
    }

    /// <summary>
    /// Forgets the start last. A click that arrives after this finds no drag and counts.
    /// </summary>
    public void OnEndDrag(PointerEvent eventData)
    {
        Tell(onEndDrag, onEndDragWithData, eventData);
        PassOn(static (target, e) => (target as IEndDragHandler)?.OnEndDrag(e), eventData);
        ForgetDrag();
    }

    /// <summary>
    /// Goes to the two scroll views alone; the page scrollers take part only from the beginning of
    /// the drag.
    /// </summary>
    public void OnInitializePotentialDrag(PointerEvent eventData)
    {
        Tell(onInitializePotentialDrag, onInitializePotentialDragWithData, eventData);
        PassToScrollViews(static (target, e) => (target as IInitializePotentialDragHandler)?.OnInitializePotentialDrag(e), eventData);
    }

    public void OnScroll(PointerEvent eventData)
    {
        Tell(onScroll, onScrollWithData, eventData);
        PassToScrollViews(static (target, e) => (target as IScrollHandler)?.OnScroll(e), eventData);
    }

    public void OnPointerClick(PointerEvent eventData)
    {
        if (eventData.Button != PointerButton.Left) return;
        // Measured on each axis alone: from (100, 100) to (108, 109) is still a click, though the
        // distance is about 12, while (111, 100) is a drag. Without a drag the start is (0, 0), so
        // the result means nothing until isDragBegin is checked.
        var way = Vector2.Abs(eventData.Position - dragStartPos);
        var wasDrag = isDragBegin && (way.X > DragLimit || way.Y > DragLimit);
        // Comes before the return, so that a refused click leaves no old start behind for the next
        // one.
        ForgetDrag();
        if (wasDrag || eventData.IsEcho) return;
        // The second one only counts where the first didn't take the click.
        if (onClick != null && TakeClick()) onClick(Object);
        if (onClickWithData != null && TakeClick()) onClickWithData(Object, eventData);
    }

    /// <summary>
    /// This and the handlers below end at the callbacks; no scroll target hears of them.
    /// </summary>
    public void OnDrop(PointerEvent eventData) => Tell(onDrop, onDropWithData, eventData);
    public void OnPointerDown(PointerEvent eventData) => Tell(onDown, onDownWithData, eventData);
    public void OnPointerEnter(PointerEvent eventData) => Tell(onEnter, onEnterWithData, eventData);
    public void OnPointerExit(PointerEvent eventData) => Tell(onExit, onExitWithData, eventData);
    public void OnPointerUp(PointerEvent eventData) => Tell(onUp, onUpWithData, eventData);
    public void OnCancel(PointerEvent eventData) => Tell(onCancel, onCancelWithData, eventData);
    public void OnDeselect(PointerEvent eventData) => Tell(onDeselect, onDeselectWithData, eventData);
    public void OnSelect(PointerEvent eventData) => Tell(onSelect, onSelectWithData, eventData);
    public void OnSubmit(PointerEvent eventData) => Tell(onSubmit, onSubmitWithData, eventData);
    public void OnUpdateSelected(PointerEvent eventData) => Tell(onUpdateSelected, onUpdateSelectedWithData, eventData);
    public void OnMove(PointerEvent eventData) => Tell(onMove, onMoveWithData, eventData);

    /// <summary>
    /// False for null, for a destroyed object and for what is no engine object, so callers can use
    /// the target without further checks.
    /// </summary>
    static bool Lives(object? target) => target is EngineObject { IsDestroyed: false };

    /// <summary>
    /// Asks and records in one step, so calling it twice for one click normally gives true, then
    /// false. With a clickInterval of 0 both calls give true.
    /// </summary>
    bool TakeClick()
    {
        // A refused click doesn't renew the time: with 0.2, of clicks at 0, 0.15 and 0.3 seconds
        // the first and third count. The infinite start value lets the very first one through.
        if (Time.RealNow - clickLastClickTime < clickInterval) return false;
        clickLastClickTime = Time.RealNow;
        return true;
    }

    void ForgetDrag() => (isDragBegin, dragStartPos) = (false, default);

    /// <summary>
    /// Fields are read one after the other, so a handler that changes a later one changes who is
    /// next. The lambdas cast with "as", so a target without the handler is passed over.
    /// </summary>
    void PassOn(Action<object, PointerEvent> hand, PointerEvent eventData)
    {
        Pass(rect, hand, eventData);
        Pass(rectEventListener, hand, eventData);
        Pass(rect2, hand, eventData);
        Pass(rectDrag, hand, eventData);
        Pass(scrollPageRect, hand, eventData);
        Pass(scrollPageRectY, hand, eventData);
    }

    void PassToScrollViews(Action<object, PointerEvent> hand, PointerEvent eventData)
    {
        Pass(rect, hand, eventData);
        Pass(rect2, hand, eventData);
    }

    static void Pass(object? target, Action<object, PointerEvent> hand, PointerEvent eventData)
    {
        if (Lives(target)) hand(target!, eventData);
    }

    /// <summary>
    /// Takes events of any button; only OnPointerClick looks at which one it was.
    /// </summary>
    void Tell(VoidDelegate? plain, VoidDelegateWithData? withData, PointerEvent eventData)
    {
        plain?.Invoke(Object);
        withData?.Invoke(Object, eventData);
    }
}
