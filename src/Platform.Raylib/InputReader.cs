using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>Carries the window's input over; its own count of pixels starts at the top left.</summary>
sealed class InputReader : IDisposable
{
    readonly PressWatch? watch = PressWatch.Start();
    readonly Queue<Press> heard = new();
    readonly PressQueue presses = new();
    readonly Queue<Key> keys = new();
    readonly SignChoice signs = new();
    readonly InputMethod method = new();

    public void Read(InputFrame input, float scale)
    {
        input.Begin();
        input.Wheel = Ray.GetMouseWheelMoveV();
        var mouse = Ray.GetMousePosition();
        ReadPresses();
        var press = presses.Next(input, Time.RealNow);
        if (press?.Place is { } place) mouse = place - Ray.GetWindowPosition();
        input.Mouse = new Vector2(mouse.X, Ray.GetScreenHeight() - mouse.Y) * scale;
        for (var i = 0; i < InputFrame.Buttons; i++)
            input.Set(i, press?.Button == i ? press.Value.IsDown : !presses.IsEmpty ? input.IsHeld(i) : Ray.IsMouseButtonDown((MouseButton)i));
        // Some have two places on the keyboard.
        foreach (var (ours, _) in KeyMap.All) input.Set(ours, false);
        foreach (var (ours, theirs) in KeyMap.All)
        {
            if (Ray.IsKeyDown(theirs)) input.Set(ours, true);
            if (Ray.IsKeyPressedRepeat(theirs)) input.Repeat(ours);
        }
        var isLate = keys.Count > 0;
        // A key that went down and up again between two frames stands only here.
        for (var key = Ray.GetKeyPressed(); key != 0; key = Ray.GetKeyPressed())
        {
            foreach (var (ours, theirs) in KeyMap.All)
            {
                if ((int)theirs == key) keys.Enqueue(ours);
            }
        }
        input.Press(keys);
        if (Ray.IsFileDropped())
            foreach (var file in Ray.GetDroppedFiles()) input.Drop(file);
        Span<char> pair = stackalloc char[2];
        for (var point = Ray.GetCharPressed(); point != 0; point = Ray.GetCharPressed())
        {
            if (Rune.TryCreate(point, out var rune)) input.Type(pair[..rune.EncodeToUtf16(pair)]);
        }
        var isWriting = Ray.IsWindowFocused() && InterfaceEvents.Selected?.Get<InputField>() is { IsFocused: true };
        signs.Hold(input, isWriting, isLate);
        method.Set(isWriting);
    }

    public void Dispose() => watch?.Dispose();

    void ReadPresses()
    {
        watch?.Read(heard);
        while (heard.TryDequeue(out var press))
            // The list of signs lies above the window: while there is one, only the window itself knows what was clicked.
            if (!signs.IsOpen && IsOurs(press)) presses.Add(press, Time.RealNow);
    }

    static bool IsOurs(Press press)
    {
        if (!Ray.IsWindowFocused()) return false;
        if (press.Place is not { } place) return Ray.IsCursorOnScreen();
        place -= Ray.GetWindowPosition();
        return place is { X: >= 0, Y: >= 0 } && place.X < Ray.GetScreenWidth() && place.Y < Ray.GetScreenHeight();
    }
}
