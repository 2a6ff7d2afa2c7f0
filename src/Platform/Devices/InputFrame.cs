using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text;

namespace Platform.Devices;

/// <summary>Input of one frame. The window fills it; tests do through <see cref="NullWindow.Next"/>.</summary>
public sealed class InputFrame
{
    public const int Buttons = 3;

    /// <summary>So many keys with a frame of their own wait at most: whoever hammers on one has stopped long before the last.</summary>
    const int MostWaiting = 4;

    readonly BitArray keys = new(256), keysBefore = new(256), repeated = new(256);
    readonly bool[] held = new bool[Buttons], heldBefore = new bool[Buttons];
    readonly List<char> typed = [];
    readonly List<RawTouch> touches = [];
    readonly List<string> dropped = [];

    /// <summary>Pixels from the bottom left.</summary>
    public Vector2 Mouse { get; set; }
    /// <summary>Steps of the wheel; positive y is away from the hand.</summary>
    public Vector2 Wheel { get; set; }
    /// <summary>Seconds since a button did what it does in this frame: of several quick clicks the later ones wait.</summary>
    public float Delay { get; set; }
    /// <summary>UTF-16 as the system's input method delivers it.</summary>
    public IReadOnlyList<char> Typed => typed;
    public IReadOnlyList<RawTouch> Touches => touches;
    /// <summary>Files that the player dropped on the window.</summary>
    public IReadOnlyList<string> Dropped => dropped;

    /// <param name="button">0 left, 1 right, 2 middle.</param>
    public bool IsHeld(int button) => held[button];
    public bool WentDown(int button) => held[button] && !heldBefore[button];
    public bool WentUp(int button) => !held[button] && heldBefore[button];

    public bool IsHeld(Key key) => keys[(int)key];
    public bool WentDown(Key key) => keys[(int)key] && !keysBefore[(int)key];
    public bool WentUp(Key key) => !keys[(int)key] && keysBefore[(int)key];
    /// <summary>Went down, or the system repeats it because it is held.</summary>
    public bool IsTyped(Key key) => WentDown(key) || IsRepeated(key);
    public bool IsRepeated(Key key) => repeated[(int)key];

    /// <summary>Held with the keys that went down in this frame.</summary>
    public bool HasShift => WasHeld(Key.LeftShift) || WasHeld(Key.RightShift);
    /// <summary>Control, or what stands for it on a Mac.</summary>
    public bool HasCommand => WasHeld(Key.LeftControl) || WasHeld(Key.RightControl) || WasHeld(Key.LeftCommand) || WasHeld(Key.RightCommand);

    /// <summary>Enter went down. Together with Alt it is meant for the window.</summary>
    public bool Confirms => WentDown(Key.Enter) && !WasHeld(Key.LeftAlt) && !WasHeld(Key.RightAlt);

    /// <summary>Any key or button.</summary>
    public bool IsAnythingHeld => keys.HasAnySet() || held.AsSpan().Contains(true);

    /// <summary>What is held stays held; what happened is forgotten.</summary>
    public void Begin()
    {
        keysBefore.SetAll(false);
        keysBefore.Or(keys);
        Array.Copy(held, heldBefore, Buttons);
        repeated.SetAll(false);
        typed.Clear();
        touches.Clear();
        dropped.Clear();
        Wheel = default;
        Delay = 0;
    }

    public void Set(int button, bool down) => held[button] = down;
    public void Set(Key key, bool down) => keys[(int)key] = down;
    /// <summary>What went down since the last frame, in its order. Enter, Tab, arrows and Shift speak of the keys around them: they wait for a frame of their own.</summary>
    public void Press(Queue<Key> pressed)
    {
        foreach (var key in pressed) keys[(int)key] = false;
        // What a field is given comes before what Enter, Tab, Backspace and Delete do in the same frame.
        for (var before = Key.None;
            pressed.TryPeek(out var key) && (before == Key.None || before is not (Key.Enter or Key.Tab or Key.Backspace or Key.Delete) && !IsAlone(key)); before = key)
        {
            // It may have been held in the last frame, too, and let go since.
            (keys[(int)key], keysBefore[(int)key]) = (true, false);
            pressed.Dequeue();
        }
        if (pressed.Count > MostWaiting && pressed.Count(IsAlone) > MostWaiting) pressed.Clear();
    }

    /// <summary>The text waits with its keys where each of them has brought one sign; else nobody can tell whose it is.</summary>
    /// <returns>Some keys wait, but not their text.</returns>
    public bool Press(Queue<Key> pressed, Queue<Rune> text)
    {
        var isPaired = text.Count == 0 || text.Count == CountWriting(pressed);
        Press(pressed);
        Span<char> pair = stackalloc char[2];
        for (var rest = isPaired ? CountWriting(pressed) : 0; text.Count > rest;) Type(pair[..text.Dequeue().EncodeToUtf16(pair)]);
        return pressed.Count > 0 && !isPaired;
    }

    public void Repeat(Key key) => repeated[(int)key] = true;
    /// <summary>As if the key had not been touched.</summary>
    public void Withdraw(Key key) => keys[(int)key] = keysBefore[(int)key] = repeated[(int)key] = false;
    public void Type(ReadOnlySpan<char> text)
    {
        foreach (var c in text) typed.Add(c);
    }
    public void Drop(string file) => dropped.Add(file);
    public void Touch(int finger, Vector2 position) => touches.Add(new(finger, position));

    /// <summary>Keys that write a sign each, if no input method keeps it.</summary>
    /// <param name="first">The letters, or only what comes behind them.</param>
    public static int CountWriting(Queue<Key> pressed, Key first = Key.A)
    {
        var count = 0;
        foreach (var key in pressed) count += key >= first && key <= Key.Digit9 || key is Key.Space or >= Key.Minus ? 1 : 0;
        return count;
    }

    static bool IsAlone(Key key) => key is Key.Enter or Key.Tab or (>= Key.Left and <= Key.RightCommand);

    // Whoever presses Shift and a digit may have let go of both before the frame begins.
    bool WasHeld(Key key) => keys[(int)key] || keysBefore[(int)key];
}
