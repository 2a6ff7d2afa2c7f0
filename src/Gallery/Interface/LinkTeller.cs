namespace Gallery.Interface;

using System;
using Platform.Interface;
using Platform.Core;

/// <summary>Calls back with the id of the clicked link.</summary>
sealed class LinkTeller : Component, IPointerClickHandler
{
    public Action<string>? Tell { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        RichLabel text = Object.Get<RichLabel>()!;
        if (text.FindLink(e.Position, e.PressCamera) is >= 0 and var link) Tell?.Invoke(text.LinkId(link));
    }
}
