using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;
using System.Text;
using System.Threading;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>Carries the window's input over; its own count of pixels starts at the top left.</summary>
sealed class InputReader : IDisposable
{
    /// <summary>Milliseconds for which keys wait for the next bit of their text.</summary>
    const int LongestWait = 60;

    readonly PressWatch? watch = PressWatch.Start();
    readonly Queue<Press> heard = new();
    readonly PressQueue presses = new();
    readonly Queue<Key> keys = new();
    readonly List<Key> repeated = [];
    readonly Queue<Rune> text = new();
    readonly SignChoice signs = new();
    readonly InputMethod method = new();
    Vector2 wheel;
    bool awaitsText, isLate, isClickTaken, wasClicked;

    /// <summary>
    /// Takes what has come since the last call. Under X11 an input method tells the text of a key a moment later, and hears of the next one
    /// only then: Enter, Tab and clicks would overtake it.
    /// </summary>
    public void Poll()
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            var before = text.Count;
            Ray.PollInputEvents();
            Hear();
            // Not in Read: after the pause between two slow pictures the focus may be in another program, which would get the Escape.
            if (signs.IsUnwanted) method.Cancel();
            // Another poll would forget that the window is to be closed.
            if (!awaitsText || !InputMethod.IsBetween || Ray.WindowShouldClose()) return;
            // While signs are open letters only go to them.
            if (text.Count >= InputFrame.CountWriting(keys, signs.IsOpen ? Key.Digit0 : Key.A)) return;
            if (text.Count > before) start = Stopwatch.GetTimestamp();
            if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > LongestWait) return;
            Thread.Sleep(1);
        }
    }

    public void Read(InputFrame input, float scale)
    {
        input.Begin();
        (input.Wheel, wheel) = (wheel, default);
        var mouse = Ray.GetMousePosition();
        ReadPresses();
        var press = presses.Next(input, Time.RealNow);
        if (press?.Place is { } place) mouse = place - Ray.GetWindowPosition();
        input.Mouse = new Vector2(mouse.X, Ray.GetScreenHeight() - mouse.Y) * scale;
        TakeClick(input);
        for (var i = 0; i < InputFrame.Buttons; i++)
            input.Set(i, press?.Button == i ? press.Value.IsDown : !presses.IsEmpty ? input.IsHeld(i) : Ray.IsMouseButtonDown((MouseButton)i));
        if (isClickTaken) input.Set(0, false);
        // Some have two places on the keyboard.
        foreach (var (ours, _) in KeyMap.All) input.Set(ours, false);
        foreach (var (ours, theirs) in KeyMap.All)
        {
            if (Ray.IsKeyDown(theirs)) input.Set(ours, true);
        }
        foreach (var key in repeated) input.Repeat(key);
        repeated.Clear();
        if (input.IsHeld(Key.Escape) && !method.HasEscape()) input.Set(Key.Escape, false);
        if ((input.IsHeld(Key.LeftAlt) || input.IsHeld(Key.RightAlt)) && !method.HasAlt())
        {
            input.Set(Key.LeftAlt, false);
            input.Set(Key.RightAlt, false);
        }
        var wasLate = isLate;
        isLate = input.Press(keys, text) || wasLate && keys.Count > 0;
        if (Ray.IsFileDropped())
            foreach (var file in Ray.GetDroppedFiles()) input.Drop(file);
        var isWriting = Ray.IsWindowFocused() && InterfaceEvents.Selected?.Get<InputField>() is { IsFocused: true, ReadOnly: false };
        signs.Hold(input, isWriting, wasLate);
        method.Set(isWriting);
        // A command brings no text: waiting for it would put the next letter into the same frame, as if Control were still held.
        awaitsText = isWriting && !input.HasCommand;
    }

    public void Dispose() => watch?.Dispose();

    void Hear()
    {
        wheel += Ray.GetMouseWheelMoveV();
        foreach (var (ours, theirs) in KeyMap.All)
        {
            if (Ray.IsKeyPressedRepeat(theirs)) repeated.Add(ours);
        }
        // A key that went down and up again between two frames stands only here.
        for (var key = Ray.GetKeyPressed(); key != 0; key = Ray.GetKeyPressed())
        {
            foreach (var (ours, theirs) in KeyMap.All)
            {
                if ((int)theirs == key && (ours != Key.Escape || method.HasEscape())) keys.Enqueue(ours);
            }
        }
        for (var point = Ray.GetCharPressed(); point != 0; point = Ray.GetCharPressed())
        {
            if (Rune.TryCreate(point, out var rune)) text.Enqueue(rune);
        }
    }

    // Whoever clicks while signs are open hasn't written yet what he means: the click only ends the choice.
    void TakeClick(InputFrame input)
    {
        var isDown = Ray.IsMouseButtonDown(MouseButton.Left);
        if (signs.IsOpen && (wasClicked || isDown && !input.IsHeld(0)) && method.Cancel())
        {
            isClickTaken = true;
            signs.Leave();
        }
        // The window hears of a press only with its next poll.
        isClickTaken &= isDown || wasClicked;
        wasClicked = false;
    }

    void ReadPresses()
    {
        watch?.Read(heard);
        while (heard.TryDequeue(out var press))
            if (!IsOurs(press)) continue;
            // The list of signs may lie above the window: only the window itself knows whether the pointer is on it.
            else if (signs.IsOpen) wasClicked |= press is { Button: 0, IsDown: true } && Ray.IsCursorOnScreen();
            else if (!isClickTaken) presses.Add(press, Time.RealNow);
    }

    static bool IsOurs(Press press)
    {
        if (!Ray.IsWindowFocused()) return false;
        if (press.Place is not { } place) return Ray.IsCursorOnScreen();
        place -= Ray.GetWindowPosition();
        return place is { X: >= 0, Y: >= 0 } && place.X < Ray.GetScreenWidth() && place.Y < Ray.GetScreenHeight();
    }
}
