/*
 * Builds a scrolling list of 10,000 rows without a real window and measures a frame at rest and a
 * frame in motion. Setup puts together the canvas, the view, its content and a row that serves as
 * prefab, then scrolls through the whole list once. Scroll sets the view's speed before each step;
 * Row, a script on the prefab, writes the text for the index it is given.
 */
using System;
using System.Linq;
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Controls.Benchmarks;

/// <summary>A frame in which a list of 10,000 entries is scrolled by half a row, against the same frame at rest.</summary>
[MemoryDiagnoser, ShortRunJob]
public class ListFrame
{
    const int Count = 10_000;

    /// <summary>
    /// Made beforehand, so that a row which changes its index creates no string during the
    /// measurement.
    /// </summary>
    static readonly string[] texts = [.. Enumerable.Range(0, Count).Select(static i => $"{i}")];

    ScrollRectDrag view = null!;
    float speed = 1;

    [GlobalSetup]
    public void Setup()
    {
        FrameLoop.Reset();
        Screen.Window = new NullWindow();
        var root = SceneObject.Create<RectTransform>("Canvas");
        root.Add<Canvas>();
        root.Add<CanvasHits>();
        view = Add(root, new(500, 600)).Add<ScrollRectDrag>();
        view.Object.Add<RectMask>();
        var content = (RectTransform)Add(view.Object, new(500, 600)).Transform;
        // Pivot and anchors sit at the top left corner, so the content's Y is 0 at the top of the
        // list and grows as it is scrolled down.
        content.Pivot = content.AnchorMin = content.AnchorMax = new(0, 1);
        content.AnchoredPosition = default;
        var row = Add(root, new(500, 60));
        // The prefab is switched off before its parts are added, so it doesn't itself appear as a
        // row.
        row.SetActive(false);
        ((RectTransform)row.Transform).Pivot = new(0, 1);
        row.Add<Image>();
        Add(row, new(400, 60)).Add<Label>();
        row.Add<UIScrollIndex>();
        row.Add<Row>();
        var list = view.Object.Add<UIScroller>();
        (list._movement, list.cellHeight, list.viewCount) = (UIScroller.Arrangement.Vertical, 60, 12);
        (list.itemPrefab, list._content, list.DataCount, view.content, view.horizontal) = (row, content, Count, content, false);
        view.onValueChanged.Add(list.OnValueChange);
        list.OnValueChange(default);
        // Once through all: every text has its size.
        for (var i = 0; i < Count * 2; i++) Scroll();
    }

    [Benchmark(Baseline = true)]
    public void AtRest() => FrameLoop.Step(0.016f);

    [Benchmark]
    public void Scroll()
    {
        // The direction changes only near the ends: below 100 it goes down the list, above 600,000
        // back up. In between, speed keeps its last value.
        if (view.content!.AnchoredPosition.Y is < 100 or > 600_000) speed = view.content.AnchoredPosition.Y < 100 ? 1 : -1;
        view.velocity = new(0, 2000 * speed);
        FrameLoop.Step(0.016f);
    }

    static SceneObject Add(SceneObject parent, Vector2 size)
    {
        var o = SceneObject.Create<RectTransform>("", parent.Transform);
        ((RectTransform)o.Transform).SizeDelta = size;
        return o;
    }

    sealed class Row : Script
    {
        protected override void OnCreate()
        {
            var text = Object.GetInChildren<Label>(true)!;
            Object.Get<UIScrollIndex>()!.onFocusOn = index => text.Text = texts[index];
        }
    }
}
