/*
 * Drives a list and a grid with far more entries than objects. Both helpers make an inactive
 * template, hand it to the scroller with the count, and let it fill its window once; the number of
 * objects after that is the measure for the checks at the end. The templates carry an index
 * component and an EntryText, which writes index + 1 whenever the index reports a new entry. The
 * checks can therefore read from the labels which entries are showing.
 */
using System.Linq;
using System.Numerics;
using Controls;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Lists;

/// <summary>A list and a grid of 10,000 entries, which never have more objects than their windows need.</summary>
public sealed class Lists : Skins.SheetScene
{
    const int Count = 10_000;

    public override string Title => "长卷 · a list and a grid of 10,000 entries";

    protected override void Build()
    {
        base.Build();
        var sheet = Put("Control/Window", Root, 210, 90, 1500, 900);
        Write(sheet, "Title", "长卷");
        Long(sheet);
        Wide(sheet);
    }

    void Long(SceneObject sheet)
    {
        var list = Put("Control/List", sheet, 60, 135, 720, 700).Get<UIScroller>()!;
        var row = Put("Control/Row", sheet, 0, 0);
        row.SetActive(false);
        // Anchored to both upper corners with no extra width, the row is as wide as its parent.
        // The right side is evaluated before anything is assigned, so the height is still the one
        // from before the anchors change.
        var place = (RectTransform)row.Transform;
        (place.AnchorMin, place.AnchorMax, place.SizeDelta) = (new(0, 1), new(1, 1), new Vector2(0, place.Size.Y));
        row.Part<Image>("Icon").Sprite = Sprite("Items", "Coin");
        // Comes before EntryText, whose OnCreate looks for it on the same object and hooks
        // onFocusOn.
        row.Add<UIScrollIndex>();
        (row.Add<EntryText>().Part, row.Get<EntryText>()!.Format) = ("Text", "第 {0} 卷");
        var view = list.Object.Get<ScrollRectDrag>()!;
        var content = view.content!;
        (list.itemPrefab, list.DataCount) = (row, Count);
        // Called by hand so that the first rows exist before they are counted on the next line.
        list.OnValueChange(default);
        var objects = content.ChildCount;

        Do("drag it", () => Hand.Drag(view, new Vector2(0, 200)));
        Check("it follows", () => content.AnchoredPosition.Y > 150 && First(content) > 0);
        Do("turn the wheel", () => Hand.Wheel(view, -3));
        Check("it goes on", () => content.AnchoredPosition.Y > 330);
        Do("fling it", () => view.velocity = new Vector2(0, 20000));
        WaitUntil("it comes to rest by itself", () => view.velocity == default, 10);
        Check("far below", () => First(content) > 100);
        Do("pull the bar down", () => Hand.Drag(view.verticalScrollbar!.Handle!, new Vector2(0, -900)));
        WaitUntil("the last entry is there", () => Text(content, $"第 {Count} 卷") && view.velocity == default);
        // Indices start at 0 and labels at 1: this removes index 9998, shown as 9999. The entry
        // after it moves up and takes that label, so 10000 must vanish while 9999 stays.
        Do("take out the last but one", () => list.DelItem(Count - 2));
        WaitUntil("one less", () => list.DataCount == Count - 1 && Text(content, $"第 {Count - 1} 卷") && !Text(content, $"第 {Count} 卷"));
        Do("back to the top", () => view.verticalNormalizedPosition = 1);
        WaitUntil("the first one is there", () => Text(content, "第 1 卷"));
        Do("put one before it", () => list.AddItem(0));
        // Two more than at the start are allowed here, while the grid below must keep its exact
        // number.
        Check("never more objects than the window needs", () => content.ChildCount <= objects + 2);
    }

    void Wide(SceneObject sheet)
    {
        var grid = Put("Control/Grid", sheet, 840, 135, 582, 700).Get<UIMultiScroller>()!;
        var cell = Put("Control/Slot", sheet, 0, 0);
        cell.SetActive(false);
        ((RectTransform)cell.Transform).SetPivot(new Vector2(0.5f));
        cell.Part<Image>("Icon").Sprite = Sprite("Items", "Pouch");
        cell.Add<UIMultiScrollIndex>();
        cell.Add<EntryText>().Part = "Count";
        var view = grid.Object.Get<ScrollRectDrag>()!;
        (grid.itemPrefab, grid.DataCount) = (cell, Count);
        // As with the list, the cells must be there before they are counted.
        grid.OnValueChange(default);
        var objects = view.content!.ChildCount;

        Do("drag the grid", () => Hand.Drag(view, new Vector2(0, 260)));
        Check("it follows", () => view.content!.AnchoredPosition.Y > 200);
        // The position runs from 1 at the top to 0 at the end.
        Do("to its end", () => view.verticalNormalizedPosition = 0);
        WaitUntil("the last cell is there", () => Text(view.content!, $"{Count}"));
        Check("with the same objects", () => view.content!.ChildCount == objects);
        Do("to its middle", () => view.verticalNormalizedPosition = 0.5f);
    }

    /// <summary>
    /// The lowest index among the rows, hence the topmost entry that has an object. Min throws if
    /// there is no row at all.
    /// </summary>
    static int First(RectTransform content) => content.Object.AllInChildren<UIScrollIndex>().Min(static row => row.Index);
    static bool Text(RectTransform content, string text) => content.Object.AllInChildren<Label>().Any(label => label.Text == text);
}
