/// <summary>Turns a vertical scroll view into pages: after each drag the content glides to the top of a cell.</summary>
public class ScrollSnapY : Script, ISnapScroller
{
    public int startingIndex;
    /// <summary>Paging never ends: elements move from one end to the other.</summary>
    public bool wrapAround;
    public float lerpTimeMilliSeconds = 200;
    /// <summary>In cells: a release further away changes the cell.</summary>
    public float triggerPercent = 5;
    /// <summary>Screen units a millisecond: a faster drag changes the cell.</summary>
    public float triggerAcceleration = 1;
    [NotStored] public Signal onLerpComplete = new();
    /// <summary>The cell that was chosen.</summary>
    [NotStored] public Signal<int> onRelease = new();

    /// <summary>The element on top, counted through all wraps.</summary>
    [Unbuilt] public int CurrentIndex => 0;

    [Unbuilt] public int LayoutElementCount() => 0;
    [Unbuilt] public void SnapToNext() { }
    [Unbuilt] public void SnapToPrev() { }
    [Unbuilt] public void SnapToIndex(int cell) { }
    [Unbuilt] public void MoveToIndex(int cell) { }
    [Unbuilt] public void SetIndex(int cell) { }
    [Unbuilt] public void PushLayoutElement(LayoutElement element) { }
    [Unbuilt] public void PopLayoutElement() { }
    [Unbuilt] public void UnshiftLayoutElement(LayoutElement element) { }
    [Unbuilt] public void ShiftLayoutElement() { }

    public void OnBeginDrag(PointerEvent eventData) { }
    [Unbuilt] public void OnDrag(PointerEvent eventData) { }
    [Unbuilt] public void OnEndDrag(PointerEvent eventData) { }
}
