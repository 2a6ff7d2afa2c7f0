/// <summary>A grid of which only the lines around the visible ones have items; items that scroll out are used again.</summary>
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

    [Unbuilt, NotStored] public int DataCount { get; set; }
    /// <summary>Deletes, as <see cref="DelItem"/> does.</summary>
    [NotStored] public int DataC { set => DelItem(value); }

    [Unbuilt] public void Reset() { }
    [Unbuilt] public void RefreshItemList() { }
    /// <summary>Fits the items to where the content now is, whatever the argument.</summary>
    [Unbuilt] public void OnValueChange(Vector2 position) { }
    [Unbuilt] public void AddItem(int index) { }
    /// <param name="index">Counted from 1.</param>
    [Unbuilt] public void DelItem(int index) { }
    [Unbuilt] public Vector3 GetPosition(int i) => default;
}
