/// <summary>A long list of which only the items around the visible cells exist; items that scroll out are used again.</summary>
public class UIScroller : Script
{
    public enum Arrangement { Horizontal = 0, Vertical = 1 }

    public Arrangement _movement;
    /// <summary>The gap between two cells.</summary>
    public int cellPadiding = 5;
    public int cellWidth = 500;
    public int cellHeight = 100;
    /// <summary>How many cells from the first visible one on have items.</summary>
    public int viewCount = 20;
    /// <summary>Bears a <see cref="UIScrollIndex"/>.</summary>
    public SceneObject? itemPrefab;
    public RectTransform? _content;

    readonly List<UIScrollIndex> _itemList = [];
    /// <summary>Scrolled out; hidden until they are used again.</summary>
    readonly Queue<UIScrollIndex> _unUsedQueue = [];
    /// <summary>The first cell with an item; -1 before there are any.</summary>
    int _index = -1;
    int _dataCount;
    /// <summary>Items may stand for entries that are gone.</summary>
    bool isCountNew;

    [NotStored]
    public int DataCount
    {
        get => _dataCount;
        set
        {
            SetCount(value);
            isCountNew = true;
        }
    }

    /// <summary>Fits the items to where the content now is, whatever the argument.</summary>
    public void OnValueChange(Vector2 position)
    {
        if (_content == null) return;
        var first = GetPosIndex();
        if (first == _index && first != 0 && !isCountNew) return;
        _index = first;
        ScrollItems.Forget(_itemList);
        var end = Math.Min(first + viewCount, _dataCount);
        for (var i = _itemList.Count - 1; i >= 0; i--)
            if (_itemList[i].Index < first || _itemList[i].Index >= end) ScrollItems.Retire(_itemList, i, _unUsedQueue);
        for (var i = first; i < end; i++)
            if (!ScrollItems.Has(_itemList, i) && !CreateItem(i)) break;
        ScrollItems.Hide(_unUsedQueue);
        isCountNew = false;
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
        if (index < _index && _index <= _dataCount && !ScrollItems.Has(_itemList, _index)) CreateItem(_index);
        SetCount(_dataCount + 1);
    }

    public void DelItem(int index)
    {
        if (index < 0 || index >= _dataCount)
        {
            EngineLog.Error($"删除错误:{index}");
            return;
        }
        ScrollItems.Forget(_itemList);
        var highest = -1;
        for (var i = _itemList.Count - 1; i >= 0; i--)
        {
            var item = _itemList[i];
            highest = Math.Max(highest, item.Index);
            if (item.Index > index) item.Index--;
            else if (item.Index == index)
            {
                Objects.Destroy(item.Object);
                _itemList.RemoveAt(i);
            }
        }
        // The shift has emptied the last cell, unless the entry lay below all items.
        if (highest >= 0 && highest < _dataCount - 1 && !ScrollItems.Has(_itemList, highest)) CreateItem(highest);
        SetCount(_dataCount - 1);
    }

    public Vector3 GetPosition(int i) => _movement switch
    {
        Arrangement.Vertical => new(0, -(cellPadiding + cellHeight) * i, 0),
        Arrangement.Horizontal => new((cellPadiding + cellWidth) * i, 0, 0),
        _ => default,
    };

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
        var gaps = cellPadiding * (count - 1);
        if (_movement == Arrangement.Vertical) _content.SizeDelta = _content.SizeDelta with { Y = cellHeight * count + gaps };
        else if (_movement == Arrangement.Horizontal) _content.SizeDelta = _content.SizeDelta with { X = cellWidth * count + gaps };
    }

    bool CreateItem(int index)
    {
        var item = ScrollItems.Take(_unUsedQueue, itemPrefab, _content);
        if (item == null) return false;
        item.Object.SetActive(true);
        item.Scroller = this;
        ScrollItems.PutInOrder(_itemList, item, index);
        // First: whoever fills it may have the items fitted again.
        _itemList.Add(item);
        item.Index = index;
        return true;
    }
}
