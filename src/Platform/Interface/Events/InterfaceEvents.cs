/*
 * Steps the keys and pointers of the interface in the input phase of each frame while it is
 * enabled. Keys go first, then either the fingers or the mouse. HitTest finds the object below
 * each pointer, and its PointerDriver turns position, press and release into events. The keys and
 * the drivers change the shared selection through Select.
 */
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Platform.Core;
using Platform.Devices;
using Platform.Input;

namespace Platform.Interface;

/// <summary>Turns mouse, fingers and keys into the events of the interface, once a frame before all updates.</summary>
public static class InterfaceEvents
{
    static readonly List<PointerDriver> fingers = [];
    static PointerDriver[] mouse = NewMouse();

    static InterfaceEvents()
    {
        RuntimeHelpers.RunClassConstructor(typeof(Touches).TypeHandle);
        FrameLoop.Add(FramePhase.Input, Step);
        FrameLoop.Resetting += Reset;
    }

    /// <summary>Off: the interface is deaf.</summary>
    public static bool Enabled { get; set; } = true;
    /// <summary>What the keys go to.</summary>
    public static SceneObject? Selected { get => field.OrNull(); private set; }

    public static void Select(SceneObject? o)
    {
        var old = Selected;
        if (ReferenceEquals(old, o.OrNull())) return;
        // Set before anyone is told, so the deselect handler already finds the new object in
        // Selected.
        Selected = o;
        Dispatch.Send<IDeselectHandler>(old, InterfaceKeys.Event, static (h, e) => h.OnDeselect(e));
        Dispatch.Send<ISelectHandler>(o, InterfaceKeys.Event, static (h, e) => h.OnSelect(e));
    }

    /// <summary>Whether the pointer is above any part of the interface that takes hits, also an invisible one.</summary>
    public static bool IsPointerOver(int pointerId = 0) => Under(pointerId).Exists();

    /// <summary>That part.</summary>
    public static SceneObject? Under(int pointerId = 0)
    {
        // Fingers are asked first: one with the number 0 would otherwise be hidden by the left
        // button.
        foreach (var finger in fingers)
            if (finger.Event.PointerId == pointerId) return finger.Event.Hit.OrNull();
        foreach (var button in mouse)
            if (button.Event.PointerId == pointerId) return button.Event.Hit.OrNull();
        return null;
    }

    internal static void EnsureStarted() => RuntimeHelpers.RunClassConstructor(typeof(InterfaceEvents).TypeHandle);

    static void Step()
    {
        if (!Enabled) return;
        var input = Screen.Input;
        InterfaceKeys.Step(input);
        // Drivers left from the last touches keep the mouse out for one more frame, in which
        // StepFingers removes them.
        if (input.Touches.Count > 0 || fingers.Count > 0) StepFingers();
        else
        {
            var hit = HitTest.First(input.Mouse, out var camera);
            // The left button's driver alone hovers, so entering and leaving is not told three
            // times; on a mobile device it does so only while held.
            for (var i = 0; i < mouse.Length; i++)
                mouse[i].Step(input.Mouse, hit?.Object, camera, input.WentDown(i), input.WentUp(i), hovers: i == 0 && (!Device.IsMobile || input.IsHeld(0)));
            mouse[0].Scroll(input.Wheel);
        }
    }

    static void StepFingers()
    {
        // An ended finger stays until the next step, so Under can still answer for it. It goes
        // before the search below, so that a reused number gets a new driver.
        for (var i = fingers.Count - 1; i >= 0; i--)
            if (fingers[i].IsOver) fingers.RemoveAt(i);
        for (var i = 0; i < Touches.Count; i++)
        {
            var touch = Touches.All[i];
            PointerDriver? finger = null;
            foreach (var known in fingers)
                if (known.Event.PointerId == touch.Finger) finger = known;
            if (finger is null)
            {
                // A touch that ends without a driver, as after Reset, has no press to release.
                if (touch.Phase >= TouchPhase.Ended) continue;
                fingers.Add(finger = new PointerDriver(touch.Finger, PointerButton.Left));
            }
            var hit = HitTest.First(touch.Position, out var camera);
            var ends = touch.Phase >= TouchPhase.Ended;
            // When the touch ends it no longer hovers: Step then releases first and leaves the
            // object afterwards.
            finger.Step(touch.Position, hit?.Object, camera, touch.Phase == TouchPhase.Began, ends, hovers: !ends);
            finger.IsOver = ends;
        }
    }

    static void Reset()
    {
        InterfaceKeys.Reset();
        fingers.Clear();
        mouse = NewMouse();
        Selected = null;
        Enabled = true;
    }

    static PointerDriver[] NewMouse() => [new(0, PointerButton.Left), new(-1, PointerButton.Right), new(-2, PointerButton.Middle)];
}
