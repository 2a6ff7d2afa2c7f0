using System;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Interface;

/// <summary>Calls back with the id of the clicked link.</summary>
sealed class LinkTeller : Component, IPointerClickHandler
{
    public Action<string>? Tell { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        var text = Object.Get<RichLabel>()!;
        if (text.FindLink(e.Position, e.PressCamera) is >= 0 and var link) Tell?.Invoke(text.LinkId(link));
    }
}
