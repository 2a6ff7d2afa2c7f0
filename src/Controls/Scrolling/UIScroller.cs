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

    [Unbuilt, NotStored] public int DataCount { get; set; }

    /// <summary>Fits the items to where the content now is, whatever the argument.</summary>
    [Unbuilt] public void OnValueChange(Vector2 position) { }
    [Unbuilt] public void AddItem(int index) { }
    [Unbuilt] public void DelItem(int index) { }
    [Unbuilt] public Vector3 GetPosition(int i) => default;
}
