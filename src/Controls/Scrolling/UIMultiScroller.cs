/// <summary>A grid of which only the lines around the visible ones have items; items that scroll out are used again.</summary>
/// <remarks>
/// Not quite <see cref="UIScroller"/> in two directions: a deleted entry leaves a gap until <see cref="RefreshItemList"/>, and every
/// new item fills all others anew. Screens count on both.
/// </remarks>
public class UIMultiScroller : Script
{
    public enum Arrangement { Horizontal = 0, Vertical = 1 }
    public delegate void OnInitFinish();

    /// <summary>Where the next line lies.</summary>
    public Arrangement _movement;
    public int maxPerLine = 5;
    /// <summary>The gap between cells.</summary>
    public int cellPadiding = 5;
    public int cellWidth = 500;
    public int cellHeight = 100;
    /// <summary>How many lines from the first visible one on have items.</summary>
    public int viewCount = 6;
    public SceneObject? itemPrefab;
    public RectTransform? _content;
    /// <summary>After the items were fitted to another first line.</summary>
    public OnInitFinish? onInitFinish;

    readonly List<UIMultiScrollIndex> _itemList = [];
    /// <summary>Scrolled out; hidden until they are used again.</summary>
    readonly Queue<UIMultiScrollIndex> _unUsedQueue = [];
    /// <summary>The first line with items; -1 before there are any.</summary>
    int _index = -1;
    int _dataCount, _dataC;

    int PerLine => Math.Max(1, maxPerLine);

    [NotStored] public int DataCount { get => _dataCount; set => SetCount(value); }
    /// <summary>Deletes, as <see cref="DelItem"/> does.</summary>
    [NotStored] public int DataC { set => DelItem(_dataC = value); }

    /// <summary>Forgets the items, but leaves their objects where they are.</summary>
    public void Reset()
    {
        _itemList.Clear();
        _unUsedQueue.Clear();
        SetCount(0);
        _index = -1;
    }

    /// <summary>Closes the gaps: the items are numbered by their order in the list.</summary>
    public void RefreshItemList()
    {
        ScrollItems.Forget(_itemList);
        foreach (var item in _itemList) item.Transform.SetAsLastSibling();
        for (var i = _itemList.Count - 1; i >= 0; i--)
        {
            _itemList[i].Index = i;
            _itemList[i].RefreshItem();
        }
    }

    /// <summary>Fits the items to where the content now is, whatever the argument.</summary>
    public void OnValueChange(Vector2 position)
    {
        if (_content == null) return;
        EndLostItems(_content);
        var first = GetPosIndex();
        if (first == _index) return;
        _index = first;
        int from = first * PerLine, to = from + viewCount * PerLine;
        for (var i = _itemList.Count - 1; i >= 0; i--)
            if (_itemList[i].Index < from || _itemList[i].Index >= to) ScrollItems.Retire(_itemList, i, _unUsedQueue);
        for (var i = from; i < to && i < _dataCount; i++)
            if (!ScrollItems.Has(_itemList, i) && !CreateItem(i)) break;
        ScrollItems.Hide(_unUsedQueue);
        onInitFinish?.Invoke();
    }

    public void AddItem(int index)
    {
        if (index < 0 || index > _dataCount)
        {
            EngineLog.Error($"添加错误:{index}");
            return;
        }
        ScrollItems.Forget(_itemList);
        for (var i = 0; i < _itemList.Count; i++)
            if (_itemList[i].Index >= index) _itemList[i].Index++;
        CreateItem(index);
        // Above the window the shift has emptied its first cell.
        var first = _index * PerLine;
        if (index < first && first <= _dataCount && !ScrollItems.Has(_itemList, first)) CreateItem(first);
        SetCount(_dataCount + 1);
    }

    /// <param name="index">Counted from 1.</param>
    public void DelItem(int index)
    {
        if (index < 0) return;
        ScrollItems.Forget(_itemList);
        var highest = -1;
        for (var i = _itemList.Count - 1; i >= 0; i--)
        {
            var item = _itemList[i];
            highest = Math.Max(highest, item.Index);
            if (item.Index != index - 1) continue;
            Objects.Destroy(item.Object);
            _itemList.RemoveAt(i);
        }
        if (highest >= 0 && highest < _dataCount - 1) CreateItem(highest);
        SetCount(Math.Max(0, _dataCount - 1));
    }

    /// <summary>Of rows the middle of the cell, of columns its corner.</summary>
    public Vector3 GetPosition(int i)
    {
        int line = i / PerLine, place = i % PerLine;
        return _movement switch
        {
            Arrangement.Vertical => new(cellWidth * 0.5f + cellPadiding + place * (cellPadiding + cellWidth),
                line * (-cellPadiding - cellHeight) - (cellPadiding + cellHeight * 0.5f), 0),
            Arrangement.Horizontal => new(cellWidth * line, place * (-cellPadiding - cellHeight), 0),
            _ => default,
        };
    }

    protected override void OnCreate() => OnValueChange(default);

    // The next call fits the items again.
    protected override void OnEnable() => _index = -1;

    void EndLostItems(RectTransform content)
    {
        for (var i = 0; i < content.ChildCount; i++)
            if (content.Child(i).Object.Get<UIMultiScrollIndex>() is { IsDestroyed: false } item && item.Index > _dataCount)
            {
                _itemList.Remove(item);
                Objects.Destroy(item.Object);
            }
        ScrollItems.Forget(_itemList);
        // They live until the frame is over, and must not be used again in it.
        for (var left = _unUsedQueue.Count; left > 0; left--)
            if (_unUsedQueue.Dequeue() is { IsDestroyed: false } item && item.Index <= _dataCount) _unUsedQueue.Enqueue(item);
    }

    int GetPosIndex() => Math.Max(0, _movement switch
    {
        Arrangement.Vertical => (int)MathF.Floor(_content!.AnchoredPosition.Y / (cellPadiding + cellHeight)),
        Arrangement.Horizontal => (int)MathF.Floor(_content!.AnchoredPosition.X / (-cellPadiding - cellWidth)),
        _ => 0,
    });

    void SetCount(int count)
    {
        _dataCount = count;
        if (_content == null) return;
        var lines = (int)MathF.Ceiling((float)count / PerLine);
        if (_movement == Arrangement.Vertical) _content.SizeDelta = _content.SizeDelta with { Y = lines * (cellPadiding + cellHeight) + 10 };
        else if (_movement == Arrangement.Horizontal) _content.SizeDelta = _content.SizeDelta with { X = lines * cellWidth + cellPadiding * (lines - 1) };
    }

    bool CreateItem(int index)
    {
        var item = ScrollItems.Take(_unUsedQueue, itemPrefab, _content, true);
        if (item == null) return false;
        item.Scroller = this;
        ScrollItems.PutInOrder(_itemList, item, index);
        _itemList.Add(item);
        item.Index = index;
        for (var i = _itemList.Count - 1; i >= 0; i--) _itemList[i].RefreshItem();
        return true;
    }
}
