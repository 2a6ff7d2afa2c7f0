/// <summary>Hands an object's pointer events to callbacks, and its drags on to the scroll views around it.</summary>
public class UIEventListener : Script, IBeginDragHandler, IDragHandler, IDropHandler, IEndDragHandler, IInitializePotentialDragHandler,
    IPointerClickHandler, IPointerDownHandler, IPointerEnterHandler, IPointerExitHandler, IPointerUpHandler, IScrollHandler,
    ICancelHandler, IDeselectHandler, ISelectHandler, ISubmitHandler, IUpdateSelectedHandler, IMoveHandler
{
    public delegate void VoidDelegate(SceneObject go);
    public delegate void VoidDelegateWithData(SceneObject go, PointerEvent eventData);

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
    [NotStored] public ScrollView? rect2;
    [NotStored] public ScrollRectDrag? rectDrag;
    [NotStored] public UIEventListener? rectEventListener;
    [NotStored] public ISnapScroller? scrollPageRect;
    [NotStored] public ScrollSnapY? scrollPageRectY;

    /// <summary>Seconds between two clicks that count.</summary>
    [NotStored] public float clickInterval = 0.2f;

    public static UIEventListener Get(SceneObject go) => go.GetOrAdd<UIEventListener>();

    [Unbuilt] public void SetScrollRect(ScrollView? scrollRect) { }
    [Unbuilt] public void SetScrollRect(SceneObject? go) { }
    [Unbuilt] public void SetScrollRect2(SceneObject? go) { }
    [Unbuilt] public void SetScrollRectDrag(SceneObject? go) { }
    [Unbuilt] public void SetScrollPageRect(SceneObject? go) { }
    public void SetScrollPageRect(ISnapScroller? scroller) => scrollPageRect = scroller;
    [Unbuilt] public void SetScrollPageRectY(SceneObject? go) { }
    public void SetScrollPageRectY(ScrollSnapY? scroller) => scrollPageRectY = scroller;
    [Unbuilt] public void ClearScrollRect() { }

    [Unbuilt] public void OnBeginDrag(PointerEvent eventData) => Tell(onBeginDrag, onBeginDragWithData, eventData);
    [Unbuilt] public void OnDrag(PointerEvent eventData) => Tell(onDrag, onDragWithData, eventData);
    public void OnDrop(PointerEvent eventData) => Tell(onDrop, onDropWithData, eventData);
    [Unbuilt] public void OnEndDrag(PointerEvent eventData) => Tell(onEndDrag, onEndDragWithData, eventData);
    [Unbuilt] public void OnInitializePotentialDrag(PointerEvent eventData) => Tell(onInitializePotentialDrag, onInitializePotentialDragWithData, eventData);
    [Unbuilt] public void OnPointerClick(PointerEvent eventData) => Tell(onClick, onClickWithData, eventData);
    public void OnPointerDown(PointerEvent eventData) => Tell(onDown, onDownWithData, eventData);
    public void OnPointerEnter(PointerEvent eventData) => Tell(onEnter, onEnterWithData, eventData);
    public void OnPointerExit(PointerEvent eventData) => Tell(onExit, onExitWithData, eventData);
    public void OnPointerUp(PointerEvent eventData) => Tell(onUp, onUpWithData, eventData);
    [Unbuilt] public void OnScroll(PointerEvent eventData) => Tell(onScroll, onScrollWithData, eventData);
    public void OnCancel(PointerEvent eventData) => Tell(onCancel, onCancelWithData, eventData);
    public void OnDeselect(PointerEvent eventData) => Tell(onDeselect, onDeselectWithData, eventData);
    public void OnSelect(PointerEvent eventData) => Tell(onSelect, onSelectWithData, eventData);
    public void OnSubmit(PointerEvent eventData) => Tell(onSubmit, onSubmitWithData, eventData);
    public void OnUpdateSelected(PointerEvent eventData) => Tell(onUpdateSelected, onUpdateSelectedWithData, eventData);
    public void OnMove(PointerEvent eventData) => Tell(onMove, onMoveWithData, eventData);

    void Tell(VoidDelegate? plain, VoidDelegateWithData? withData, PointerEvent eventData)
    {
        plain?.Invoke(Object);
        withData?.Invoke(Object, eventData);
    }
}
