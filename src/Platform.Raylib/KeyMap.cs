/*
 * Pairs the platform's keys with the window library's in one flat array. Build yields the letters,
 * digits and function keys by counting up from the first of each run, and the other keys singly.
 * All holds the result, so readers walk an array and the iterator runs only once. Digits and Enter
 * stand in two pairs each, so a dictionary keyed by Ours would reject the table, while no key of
 * theirs comes twice.
 */
using System.Collections.Generic;
using Platform.Devices;
using Raylib_cs;

namespace Platform.Raylib;

static class KeyMap
{
    /// <summary>
    /// Filled while the type is initialised. Only the reference is readonly: the elements could
    /// still be overwritten, so treat them as fixed.
    /// </summary>
    public static readonly (Key Ours, KeyboardKey Theirs)[] All = [.. Build()];

    static IEnumerable<(Key, KeyboardKey)> Build()
    {
        // Works only while both enums number their letters without a gap: i = 25 has to land on Z
        // in each. C# adds to an enum only its underlying type, hence the cast for Key.
        for (var i = 0; i < 26; i++) yield return (Key.A + (byte)i, KeyboardKey.A + i);
        for (var i = 0; i < 10; i++) yield return (Key.Digit0 + (byte)i, KeyboardKey.Zero + i);
        // The keypad gives the same ten keys of ours as the row above it: Digit5 is paired with
        // Five and again with Kp5.
        for (var i = 0; i < 10; i++) yield return (Key.Digit0 + (byte)i, KeyboardKey.Kp0 + i);
        for (var i = 0; i < 12; i++) yield return (Key.F1 + (byte)i, KeyboardKey.F1 + i);
        yield return (Key.Escape, KeyboardKey.Escape);
        yield return (Key.Enter, KeyboardKey.Enter);
        yield return (Key.Enter, KeyboardKey.KpEnter);
        yield return (Key.Tab, KeyboardKey.Tab);
        yield return (Key.Space, KeyboardKey.Space);
        yield return (Key.Backspace, KeyboardKey.Backspace);
        yield return (Key.Delete, KeyboardKey.Delete);
        yield return (Key.Insert, KeyboardKey.Insert);
        yield return (Key.Home, KeyboardKey.Home);
        yield return (Key.End, KeyboardKey.End);
        yield return (Key.PageUp, KeyboardKey.PageUp);
        yield return (Key.PageDown, KeyboardKey.PageDown);
        yield return (Key.Left, KeyboardKey.Left);
        yield return (Key.Right, KeyboardKey.Right);
        yield return (Key.Up, KeyboardKey.Up);
        yield return (Key.Down, KeyboardKey.Down);
        yield return (Key.LeftShift, KeyboardKey.LeftShift);
        yield return (Key.RightShift, KeyboardKey.RightShift);
        yield return (Key.LeftControl, KeyboardKey.LeftControl);
        yield return (Key.RightControl, KeyboardKey.RightControl);
        yield return (Key.LeftAlt, KeyboardKey.LeftAlt);
        yield return (Key.RightAlt, KeyboardKey.RightAlt);
        yield return (Key.LeftCommand, KeyboardKey.LeftSuper);
        yield return (Key.RightCommand, KeyboardKey.RightSuper);
        yield return (Key.Minus, KeyboardKey.Minus);
        yield return (Key.Equal, KeyboardKey.Equal);
        yield return (Key.Comma, KeyboardKey.Comma);
        yield return (Key.Period, KeyboardKey.Period);
        yield return (Key.Slash, KeyboardKey.Slash);
        yield return (Key.Backslash, KeyboardKey.Backslash);
        yield return (Key.Semicolon, KeyboardKey.Semicolon);
        yield return (Key.Apostrophe, KeyboardKey.Apostrophe);
        yield return (Key.Grave, KeyboardKey.Grave);
        yield return (Key.LeftBracket, KeyboardKey.LeftBracket);
        yield return (Key.RightBracket, KeyboardKey.RightBracket);
    }
}
