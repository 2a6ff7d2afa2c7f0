/// <summary>The place of an item in a <see cref="UIScroller"/>.</summary>
public class UIScrollIndex : Script
{
    public delegate void OnFocusOn(int index);

    /// <summary>Fills the item with the entry of that index.</summary>
    public OnFocusOn? onFocusOn;

    UIScroller? _scroller;
    int _index;

    [Unbuilt, NotStored] public int Index { get => _index; set => _index = value; }
    [NotStored] public UIScroller? Scroller { set => _scroller = value; }

    public void RefreshItem() => onFocusOn?.Invoke(_index);

    protected override void OnStart() => RefreshItem();
}
