/*
 * Keeps the state of one pointer between frames in a single PointerEvent and sends it to the
 * handlers. Each Step stores position and hit, then enters, presses, drags and releases in this
 * order. Press chooses who gets the press and who gets a drag; Drag and Release work with that
 * choice, wherever the pointer has moved since.
 */
using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Follows one finger or mouse button and tells the objects below it.</summary>
sealed class PointerDriver(int id, PointerButton button)
{
    // Pixels that a finger may tremble before it drags.
    const float DragThreshold = 10;

    /// <summary>
    /// The object last told of entering, kept so that the next Step can tell what was left.
    /// </summary>
    SceneObject? entered;

    public PointerEvent Event { get; } = new() { PointerId = id, Button = button };
    public bool IsOver { get; set; }

    public void Step(Vector2 position, SceneObject? hit, Camera? camera, bool down, bool up, bool hovers)
    {
        var e = Event;
        e.Delta = down && !hovers ? default : position - e.Position;
        e.Position = position;
        e.Hit = hit;
        e.HitCamera = camera;
        if (hovers) Enter(hit);
        if (down) Press();
        // Press clears the movement, so no drag begins in the frame of the press; one in the frame
        // of the release still counts.
        if (e.Delta != default) Drag();
        if (up) Release();
        // Only after the release, so that leaving is told after the click.
        if (!hovers) Enter(null);
    }

    public void Scroll(Vector2 wheel)
    {
        if (wheel == default) return;
        Event.ScrollDelta = wheel;
        Dispatch.Bubble<IScrollHandler>(Event.Hit, Event, static (h, e) => h.OnScroll(e));
        Event.ScrollDelta = default;
    }

    void Press()
    {
        var e = Event;
        (e.MayClick, e.IsDragging, e.UsesDragThreshold) = (true, false, true);
        (e.PressPosition, e.PressCamera, e.Delta) = (e.Position, e.HitCamera, default);
        // A press elsewhere ends the selection. Selecting the new object is left to its own
        // handlers.
        if (Dispatch.HandlerOf<ISelectHandler>(e.Hit) != InterfaceEvents.Selected) InterfaceEvents.Select(null);
        // Without a handler for the press, the nearest one for clicks takes it, so that Release
        // can still click it.
        e.Pressed = Dispatch.Bubble<IPointerDownHandler>(e.Hit, e, static (h, e) => h.OnPointerDown(e)) ?? Dispatch.HandlerOf<IPointerClickHandler>(e.Hit);
        e.Dragged = Dispatch.HandlerOf<IDragHandler>(e.Hit);
        Dispatch.Send<IInitializePotentialDragHandler>(e.Dragged, e, static (h, e) => h.OnInitializePotentialDrag(e));
    }

    void Drag()
    {
        var e = Event;
        if (!e.Dragged.Exists()) return;
        if (!e.IsDragging)
        {
            if (e.UsesDragThreshold && Vector2.Distance(e.Position, e.PressPosition) < DragThreshold) return;
            e.IsDragging = true;
            // It began at the threshold, however far the hand has come since the last frame.
            var now = e.Position;
            // Pressed at (100, 100) and now at (130, 140), the distance is 50 and the direction
            // (0.6, 0.8): the drag begins at (106, 108). OnDrag then gets the real position again.
            if (e.UsesDragThreshold) e.Position = e.PressPosition + Vector2.Normalize(now - e.PressPosition) * DragThreshold;
            Dispatch.Send<IBeginDragHandler>(e.Dragged, e, static (h, e) => h.OnBeginDrag(e));
            e.Position = now;
        }
        // A scrolling list dragged by a button inside it takes the press away: the button hears of
        // the release now and gets no click later.
        if (e.Pressed != e.Dragged)
        {
            Dispatch.Send<IPointerUpHandler>(e.Pressed, e, static (h, e) => h.OnPointerUp(e));
            (e.MayClick, e.Pressed) = (false, null);
        }
        Dispatch.Send<IDragHandler>(e.Dragged, e, static (h, e) => h.OnDrag(e));
    }

    void Release()
    {
        var e = Event;
        Dispatch.Send<IPointerUpHandler>(e.Pressed, e, static (h, e) => h.OnPointerUp(e));
        // The click needs the pointer to be back over the object that was pressed. A drag that
        // ends in such a click drops nothing.
        if (e.MayClick && e.Pressed.Exists() && Dispatch.HandlerOf<IPointerClickHandler>(e.Hit) == e.Pressed)
        {
            // Asked once per click, as Lets remembers its time. An echo is still sent, only
            // marked.
            e.IsEcho = !DoubleClick.Lets(e.Pressed, e.Position);
            Dispatch.Send<IPointerClickHandler>(e.Pressed, e, static (h, e) => h.OnPointerClick(e));
        }
        else if (e.IsDragging) Dispatch.Bubble<IDropHandler>(e.Hit, e, static (h, e) => h.OnDrop(e));
        (e.MayClick, e.Pressed) = (false, null);
        // Cleared before the end is told: OnDrop still finds Dragged, OnEndDrag no longer does.
        var dragged = e.Dragged;
        var wasDragging = e.IsDragging;
        (e.IsDragging, e.Dragged) = (false, null);
        if (wasDragging) Dispatch.Send<IEndDragHandler>(dragged, e, static (h, e) => h.OnEndDrag(e));
    }

    // From the old object up to the first that holds both, then down to the new one.
    void Enter(SceneObject? next)
    {
        var old = entered.OrNull();
        if (ReferenceEquals(old, next)) return;
        entered = next;
        for (var t = old?.Transform; t is not null && (next is null || !next.Transform.IsUnder(t)); t = t.Parent)
            Dispatch.Send<IPointerExitHandler>(t.Object, Event, static (h, e) => h.OnPointerExit(e));
        // Entering is also told upwards, the new object before its parents. From one child to its
        // sibling, their common parent hears nothing.
        for (var t = next?.Transform; t is not null && (old is null || !old.Transform.IsUnder(t)); t = t.Parent)
            Dispatch.Send<IPointerEnterHandler>(t.Object, Event, static (h, e) => h.OnPointerEnter(e));
    }
}
