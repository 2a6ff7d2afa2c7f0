using System.Globalization;

/// <summary>The place of an item in a <see cref="UIScroller"/>.</summary>
public class UIScrollIndex : Script, IScrollItem
{
    public delegate void OnFocusOn(int index);

    // "Scroll07": made once, however often the items are used again.
    static readonly List<string> names = [];

    /// <summary>Fills the item with the entry of that index.</summary>
    public OnFocusOn? onFocusOn;

    UIScroller? _scroller;
    int _index;

    [NotStored]
    public int Index
    {
        get => _index;
        set
        {
            _index = value;
            if (_scroller != null) Transform.LocalPosition = _scroller.GetPosition(value);
            RefreshItem();
            Object.Name = NameOf(value);
        }
    }

    [NotStored] public UIScroller? Scroller { set => _scroller = value; }

    public void RefreshItem() => onFocusOn?.Invoke(_index);

    protected override void OnStart() => RefreshItem();

    static string NameOf(int index)
    {
        if (index < 0) return $"Scroll0{index}";
        while (names.Count <= index) names.Add("Scroll" + names.Count.ToString("00", CultureInfo.InvariantCulture));
        return names[index];
    }
}
