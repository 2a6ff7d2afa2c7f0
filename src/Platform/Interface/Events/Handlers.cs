namespace Platform.Interface;

// Each kind goes to the nearest running component that handles it, from the hit object upwards; a component that handles a kind
// therefore keeps it from its parents. Entering and leaving is told to all of them.

public interface IPointerEnterHandler { void OnPointerEnter(PointerEvent e); }
public interface IPointerExitHandler { void OnPointerExit(PointerEvent e); }
public interface IPointerDownHandler { void OnPointerDown(PointerEvent e); }
public interface IPointerUpHandler { void OnPointerUp(PointerEvent e); }
/// <summary>Pressed and released on the same object. A drag of that object does not prevent it, one of another does.</summary>
public interface IPointerClickHandler { void OnPointerClick(PointerEvent e); }
/// <summary>On the press, before anything has moved.</summary>
public interface IInitializePotentialDragHandler { void OnInitializePotentialDrag(PointerEvent e); }
public interface IBeginDragHandler { void OnBeginDrag(PointerEvent e); }
public interface IDragHandler { void OnDrag(PointerEvent e); }
public interface IEndDragHandler { void OnEndDrag(PointerEvent e); }
/// <summary>Something was dragged here and let go.</summary>
public interface IDropHandler { void OnDrop(PointerEvent e); }
public interface IScrollHandler { void OnScroll(PointerEvent e); }
public interface ISelectHandler { void OnSelect(PointerEvent e); }
public interface IDeselectHandler { void OnDeselect(PointerEvent e); }
/// <summary>In every frame in which it is selected, before its keys.</summary>
public interface IUpdateSelectedHandler { void OnUpdateSelected(PointerEvent e); }
/// <summary>The enter key.</summary>
public interface ISubmitHandler { void OnSubmit(PointerEvent e); }
/// <summary>The escape key.</summary>
public interface ICancelHandler { void OnCancel(PointerEvent e); }
/// <summary>An arrow key.</summary>
public interface IMoveHandler { void OnMove(PointerEvent e); }
