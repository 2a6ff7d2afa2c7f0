/// <summary>The place of an item in a <see cref="UIMultiScroller"/>.</summary>
public class UIMultiScrollIndex : Script, IScrollItem
{
    public delegate void OnFocusOn(int index);

    /// <summary>Fills the item with the entry of that index.</summary>
    public OnFocusOn? onFocusOn;

    UIMultiScroller? _scroller;
    int _index;

    [NotStored]
    public int Index
    {
        get => _index;
        set
        {
            _index = value;
            if (_scroller != null) Transform.LocalPosition = _scroller.GetPosition(value);
            Object.SetActive(true);
            RefreshItem();
        }
    }

    [NotStored] public UIMultiScroller? Scroller { set => _scroller = value; }

    public void RefreshItem() => onFocusOn?.Invoke(_index);

    protected override void OnStart() => RefreshItem();
}
