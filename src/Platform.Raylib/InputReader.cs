using System;
using System.Numerics;
using System.Text;
using Platform.Devices;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>Carries the window's input over; its own count of pixels starts at the top left.</summary>
sealed class InputReader : IDisposable
{
    readonly PressWatch? presses = PressWatch.Start();
    readonly SignChoice signs = new();

    public void Read(InputFrame input, float scale)
    {
        input.Begin();
        var mouse = Ray.GetMousePosition();
        input.Mouse = new Vector2(mouse.X, Ray.GetScreenHeight() - mouse.Y) * scale;
        input.Wheel = Ray.GetMouseWheelMoveV();
        Span<bool> pressed = stackalloc bool[InputFrame.Buttons];
        pressed.Clear();
        presses?.Read(pressed);
        if (!Ray.IsWindowFocused() || !Ray.IsCursorOnScreen()) pressed.Clear();
        for (var i = 0; i < pressed.Length; i++) input.Set(i, pressed[i] || Ray.IsMouseButtonDown((MouseButton)i));
        // Some have two places on the keyboard.
        foreach (var (ours, _) in KeyMap.All) input.Set(ours, false);
        foreach (var (ours, theirs) in KeyMap.All)
        {
            if (Ray.IsKeyDown(theirs)) input.Set(ours, true);
            if (Ray.IsKeyPressedRepeat(theirs)) input.Repeat(ours);
        }
        // A key that went down and up again between two frames stands only in the queue.
        for (var key = Ray.GetKeyPressed(); key != 0; key = Ray.GetKeyPressed())
        {
            foreach (var (ours, theirs) in KeyMap.All)
            {
                if ((int)theirs == key) input.Set(ours, true);
            }
        }
        if (Ray.IsFileDropped())
            foreach (var file in Ray.GetDroppedFiles()) input.Drop(file);
        Span<char> pair = stackalloc char[2];
        for (var point = Ray.GetCharPressed(); point != 0; point = Ray.GetCharPressed())
        {
            if (Rune.TryCreate(point, out var rune)) input.Type(pair[..rune.EncodeToUtf16(pair)]);
        }
        signs.Hold(input, Ray.IsWindowFocused());
    }

    public void Dispose() => presses?.Dispose();
}
