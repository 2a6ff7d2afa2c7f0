using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;

namespace Platform.Interface;

/// <summary>What keys do in the interface: Tab chooses a control, Enter clicks it, Escape takes back.</summary>
public static class InterfaceKeys
{
    internal static readonly PointerEvent Event = new() { PointerId = int.MinValue };

    static readonly List<Selectable> controls = [];
    // The last choice in each area, the uppermost one last: Tab begins there once whatever has covered it is closed.
    static readonly List<(SceneObject Area, SceneObject Control)> left = [];
    static bool isChosen, isLetGo, usedEnter, usedEscape;

    /// <summary>What Tab leads through, such as the topmost panel; without an answer the uppermost canvas that has controls.</summary>
    public static Func<SceneObject?>? Area { get; set; }

    /// <summary>Tab comes to controls with a higher number later, and passes over those without one; among equals the order of the hierarchy counts.</summary>
    public static Func<SceneObject, int?>? Rank { get; set; }

    /// <summary>What Tab has chosen. A press of the mouse or a finger ends the choice; while another area lies above, it doesn't count.</summary>
    public static SceneObject? Chosen => isChosen && InterfaceEvents.Selected is { } chosen && !IsCovered(chosen) ? chosen : null;

    /// <summary>What was chosen only said which one is meant: the next Enter goes on.</summary>
    public static bool GoesOn => isLetGo && !isChosen && InterfaceEvents.Selected is { } last && !IsCovered(last);

    /// <summary>Enter or Escape already did something in this frame: nobody else should act on it.</summary>
    public static bool IsUsed(Key key) => key == Key.Enter ? usedEnter : key == Key.Escape && usedEscape;

    /// <summary>One click on whatever a pointer in the middle of the rectangle would hit, so what lies above it stops keys, too.</summary>
    public static void Click(RectTransform target)
    {
        // Another key than Enter does what it says, and leads nowhere that Enter would click next.
        if (target.Object != InterfaceEvents.Selected) isChosen = false;
        var middle = target.ToWorld(new Vector3(target.Rect.Min + target.Size / 2, 0));
        if (Canvas.Above(target)?.EventCamera is { } eye) middle = eye.WorldToScreen(middle);
        Vector2 place = new(middle.X, middle.Y);
        PointerDriver pointer = new(Event.PointerId, PointerButton.Left);
        foreach (var isDown in (ReadOnlySpan<bool>)[true, false])
        {
            var hit = HitTest.First(place, out var camera);
            pointer.Step(place, hit.OrNull()?.Object, camera, isDown, !isDown, hovers: false);
        }
    }

    /// <summary>The next usable control, or the one before; round at the ends.</summary>
    public static void Choose(bool backwards = false)
    {
        Collect();
        if (controls.Count == 0) return;
        var at = controls.FindIndex(static c => c.Object == InterfaceEvents.Selected);
        if (at >= 0) at = (at + (backwards ? controls.Count - 1 : 1)) % controls.Count;
        else if ((at = FindLeft()) < 0) at = backwards ? controls.Count - 1 : 0;
        Choose(controls[at].Object);
    }

    /// <summary>As if Tab had led there.</summary>
    public static void Choose(SceneObject control)
    {
        InterfaceEvents.Select(control);
        (isChosen, isLetGo) = (true, false);
        if (Area?.Invoke().OrNull() is not { } area) return;
        var at = left.FindIndex(one => one.Area == area);
        if (at >= 0) left.RemoveRange(at, left.Count - at);
        left.Add((area, control));
    }

    /// <summary>For what only says which one is meant: the next Enter goes on, and Tab leads on from there.</summary>
    public static void LetGo() => (isChosen, isLetGo) = (false, isChosen || isLetGo);

    internal static void Step(InputFrame input)
    {
        usedEnter = usedEscape = false;
        if (input.WentDown(0) || input.Touches.Count > 0)
        {
            isChosen = isLetGo = false;
            left.Clear();
        }
        if (InterfaceEvents.Selected is { ActiveInHierarchy: false }) InterfaceEvents.Select(null);
        isLetGo &= InterfaceEvents.Selected != null;
        if (input.IsTyped(Key.Tab))
        {
            Choose(input.HasShift);
            return;
        }
        if ((isChosen ? Chosen : InterfaceEvents.Selected) is { } target) Tell(target, input);
        if (!usedEscape && input.WentDown(Key.Escape)) usedEscape = Dropdown.CloseOpen();
    }

    internal static void Reset()
    {
        (Area, Rank, isChosen, isLetGo, usedEnter, usedEscape) = (null, null, false, false, false, false);
        left.Clear();
    }

    static void Tell(SceneObject target, InputFrame input)
    {
        Event.IsUsed = false;
        Dispatch.Send<IUpdateSelectedHandler>(target, Event, static (h, e) => h.OnUpdateSelected(e));
        if (Event.IsUsed)
        {
            // A field of one line lets go of the keys: its Enter is still good for the panel.
            (usedEnter, usedEscape) = (input.Confirms && InterfaceEvents.Selected == target, input.WentDown(Key.Escape));
            return;
        }
        if (input.Confirms)
        {
            Dispatch.Send<ISubmitHandler>(target, Event, static (h, e) => h.OnSubmit(e));
            usedEnter = isChosen;
            // A slider would jump to where it is clicked.
            if (isChosen && target && target.Get<Slider>() == null && target.Transform is RectTransform rect) Click(rect);
            // Whatever stopped the click may soon be gone; the choice stays.
            if (isChosen && InterfaceEvents.Selected is null && target is { IsDestroyed: false, ActiveInHierarchy: true }) InterfaceEvents.Select(target);
        }
        if (input.WentDown(Key.Escape)) Dispatch.Send<ICancelHandler>(target, Event, static (h, e) => h.OnCancel(e));
        Event.Direction = input.IsTyped(Key.Right) ? Vector2.UnitX : input.IsTyped(Key.Left) ? -Vector2.UnitX
            : input.IsTyped(Key.Up) ? Vector2.UnitY : input.IsTyped(Key.Down) ? -Vector2.UnitY : default;
        if (Event.Direction != default) Dispatch.Send<IMoveHandler>(target, Event, static (h, e) => h.OnMove(e));
    }

    static bool IsCovered(SceneObject chosen) => Area?.Invoke().OrNull() is { } area && !chosen.Transform.IsUnder(area.Transform);

    static int FindLeft()
    {
        var area = Area?.Invoke().OrNull();
        var last = area == null ? null : left.Find(one => one.Area == area).Control;
        return last == null ? -1 : controls.FindIndex(c => c.Object == last);
    }

    static void Collect()
    {
        if (Area?.Invoke().OrNull() is { } area)
        {
            CollectIn(area);
            return;
        }
        var canvases = Canvases.Drawn;
        controls.Clear();
        for (var i = canvases.Count - 1; i >= 0 && controls.Count == 0; i--) CollectIn(canvases[i].Object);
    }

    static void CollectIn(SceneObject area)
    {
        controls.Clear();
        area.AllInChildren(controls, false);
        controls.RemoveAll(static c => c is Scrollbar || !c.IsUsable);
        if (Rank is not { } rank) return;
        var ranked = controls.Select(c => (Control: c, Rank: rank(c.Object))).Where(static one => one.Rank != null).OrderBy(static one => one.Rank).ToArray();
        controls.Clear();
        controls.AddRange(ranked.Select(static one => one.Control));
    }
}
