using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Interface;

[Flags]
public enum DrivenValues { None = 0, AnchoredPosition = 1, Anchors = 2, SizeDelta = 4, Pivot = 8, All = 15 }

/// <summary>Which rectangles a component sets itself, so that a tool can show them as locked.</summary>
public sealed class DrivenRects
{
    public List<(RectTransform Rect, DrivenValues Values)> Entries { get; } = [];

    public void Clear() => Entries.Clear();
    public void Add(Component driver, RectTransform rect, DrivenValues values) => Entries.Add((rect, values));
}
