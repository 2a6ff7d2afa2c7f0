using System;
using Controls;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Lists;

/// <summary>Fills a row or a cell with the number of its entry.</summary>
public sealed class EntryText : Script
{
    public string Part = "";
    public string Format = "{0}";

    protected override void OnCreate()
    {
        var text = Object.Part<Label>(Part);
        void Fill(int index) => text.Text = string.Format(Format, index + 1);
        if (Object.Get<UIScrollIndex>() is { IsDestroyed: false } row) row.onFocusOn = Fill;
        if (Object.Get<UIMultiScrollIndex>() is { IsDestroyed: false } cell) cell.onFocusOn = Fill;
    }
}
