/// <summary>Turns a vertical scroll view into pages: after each drag the content glides to the top of a cell.</summary>
/// <remarks>
/// Beside it lie the scroll view, without inertia, and a canvas group; the content has a grid layout. The elements are the content's
/// children with a layout element.
/// </remarks>
public class ScrollSnapY : Script, ISnapScroller
{
    public class OnLerpCompleteEvent : Signal;
    public class OnReleaseEvent : Signal<int>;

    public int startingIndex;
    /// <summary>Paging never ends: elements move from one end to the other. The scroll view must be unrestricted.</summary>
    public bool wrapAround;
    public float lerpTimeMilliSeconds = 200;
    /// <summary>In cells: a release further away changes the cell.</summary>
    public float triggerPercent = 5;
    /// <summary>Screen units a millisecond: a faster drag changes the cell.</summary>
    public float triggerAcceleration = 1;
    [NotStored] public OnLerpCompleteEvent onLerpComplete = new();
    /// <summary>The cell that was chosen.</summary>
    [NotStored] public OnReleaseEvent onRelease = new();

    /// <summary>The cell on top, with and without all wraps.</summary>
    int actualIndex, cellIndex;
    CanvasGroup? canvasGroup;
    RectTransform content = null!;
    Vector2 cellSize;
    /// <summary>The drag was fast.</summary>
    bool indexChangeTriggered;
    bool isLerping;
    double lerpStartedAt;
    Vector2 releasedPosition, targetPosition;

    /// <summary>The element on top, counted through all wraps.</summary>
    public int CurrentIndex => LayoutElementCount() is > 0 and var count ? (actualIndex % count + count) % count : 0;

    public int LayoutElementCount()
    {
        var count = 0;
        for (var i = 0; i < content.ChildCount; i++)
            if (IsElement(content.Child(i))) count++;
        return count;
    }

    public void SnapToNext() => SnapToIndex(cellIndex + 1);
    public void SnapToPrev() => SnapToIndex(cellIndex - 1);

    /// <summary>Glides there. The last cell is reached only by <see cref="MoveToIndex"/>.</summary>
    public void SnapToIndex(int cell)
    {
        var max = CalculateMaxIndex();
        if (wrapAround && max > 0)
        {
            ChangeIndex(cell);
            onLerpComplete.Remove(WrapElementAround);
            onLerpComplete.Add(WrapElementAround);
        }
        else if (cell >= 0 && cell < max) ChangeIndex(cell);
        onRelease.Raise(cellIndex);
        StartLerping();
    }

    /// <summary>Is there at once.</summary>
    public void MoveToIndex(int cell)
    {
        SetIndex(cell);
        onRelease.Raise(cellIndex);
        content.AnchoredPosition = CalculateTargetPoisition(cellIndex);
    }

    /// <summary>Moves nothing and tells nobody.</summary>
    public void SetIndex(int cell)
    {
        if (cell >= 0 && cell <= CalculateMaxIndex()) ChangeIndex(cell);
    }

    public void PushLayoutElement(LayoutElement element)
    {
        element.Transform.SetParent(content, false);
        SetContentSize(LayoutElementCount());
    }

    public void PopLayoutElement()
    {
        // It counts until the frame is over.
        Objects.Destroy(Element(true).OrNull()?.Object);
        SetContentSize(LayoutElementCount() - 1);
        if (cellIndex == CalculateMaxIndex()) cellIndex--;
    }

    public void UnshiftLayoutElement(LayoutElement element)
    {
        element.Transform.SetParent(content, false);
        element.Transform.SetAsFirstSibling();
        SetContentSize(LayoutElementCount());
        Shift(1);
    }

    public void ShiftLayoutElement()
    {
        Objects.Destroy(Element(false).OrNull()?.Object);
        SetContentSize(LayoutElementCount() - 1);
        Shift(-1);
    }

    public void OnBeginDrag(PointerEvent eventData) { }

    public void OnDrag(PointerEvent eventData)
    {
        if (eventData.Button != PointerButton.Left) return;
        var speed = MathF.Abs(eventData.Delta.Y / (Time.Delta * 1000));
        if (float.IsFinite(speed) && speed > triggerAcceleration) indexChangeTriggered = true;
    }

    public void OnEndDrag(PointerEvent eventData)
    {
        if (eventData.Button != PointerButton.Left) return;
        var isFar = MathF.Abs((content.AnchoredPosition.Y - cellIndex * cellSize.Y) / cellSize.Y) > triggerPercent;
        if (!indexChangeTriggered && !isFar) StartLerping();
        else if (eventData.PressPosition.Y < eventData.Position.Y) SnapToNext();
        else SnapToPrev();
        indexChangeTriggered = false;
    }

    protected override void OnCreate()
    {
        actualIndex = cellIndex = startingIndex;
        (onLerpComplete, onRelease) = (new(), new());
        canvasGroup = Object.Get<CanvasGroup>();
        content = (Object.Get<ScrollRectDrag>().OrNull()?.content ?? Object.Get<ScrollView>().OrNull()?.Content)!;
        cellSize = content.Object.Get<GridLayout>()!.CellSize;
        content.AnchoredPosition = CalculateTargetPoisition(cellIndex);
        var count = LayoutElementCount();
        SetContentSize(count);
        if (startingIndex < count) MoveToIndex(startingIndex);
    }

    protected override void OnLateUpdate()
    {
        if (!isLerping) return;
        var share = lerpTimeMilliSeconds > 0 ? (float)Math.Clamp((Time.RealNowExact - lerpStartedAt) * 1000 / lerpTimeMilliSeconds, 0, 1) : 1;
        var y = float.Lerp(releasedPosition.Y, targetPosition.Y, share);
        if (share == 1 || MathF.Abs(y - targetPosition.Y) < 0.001f) y = targetPosition.Y;
        content.AnchoredPosition = content.AnchoredPosition with { Y = y };
        if (y != targetPosition.Y) return;
        isLerping = false;
        if (canvasGroup != null) canvasGroup.BlocksRaycasts = true;
        onLerpComplete.Raise();
        onLerpComplete.Remove(WrapElementAround);
    }

    static bool IsElement(Transform child) => child.Object.ActiveSelf && child.Object.Get<LayoutElement>() is { Enabled: true };

    Transform? Element(bool isLast)
    {
        for (var i = isLast ? content.ChildCount - 1 : 0; i >= 0 && i < content.ChildCount; i += isLast ? -1 : 1)
            if (IsElement(content.Child(i))) return content.Child(i);
        return null;
    }

    /// <summary>The highest cell that leaves the view full.</summary>
    int CalculateMaxIndex() => LayoutElementCount() - (int)MathF.Floor(((RectTransform)Transform).Size.Y / cellSize.Y);

    Vector2 CalculateTargetPoisition(int cell) => content.AnchoredPosition with { Y = cell * cellSize.Y };

    void SetContentSize(int count) => content.SizeDelta = new(content.Size.X, count * cellSize.Y);

    void ChangeIndex(int cell)
    {
        actualIndex += cell - cellIndex;
        cellIndex = cell;
    }

    /// <summary>Elements came or went above: the same one stays in view.</summary>
    void Shift(int cells)
    {
        cellIndex += cells;
        content.AnchoredPosition += new Vector2(0, cells * cellSize.Y);
    }

    void StartLerping()
    {
        releasedPosition = content.AnchoredPosition;
        targetPosition = CalculateTargetPoisition(cellIndex);
        lerpStartedAt = Time.RealNowExact;
        if (canvasGroup != null) canvasGroup.BlocksRaycasts = false;
        isLerping = true;
    }

    // Once, but again for each further page that was asked for during the glide.
    void WrapElementAround()
    {
        var max = CalculateMaxIndex();
        do
        {
            if (cellIndex < 1)
            {
                Element(true)!.SetAsFirstSibling();
                Shift(1);
            }
            else if (cellIndex >= max)
            {
                Element(false)!.SetAsLastSibling();
                Shift(-1);
            }
        } while (cellIndex < 0 || cellIndex > max);
    }
}
