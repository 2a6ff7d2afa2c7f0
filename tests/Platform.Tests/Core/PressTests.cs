/*
 * Tests how InputFrame and PressQueue deal with several presses that came between two frames. The
 * key tests fill the shared queue pressed, run frames through Next and compare what went down in
 * each of them. The click tests fill presses through Click and empty it through Take, one event to
 * a frame. A frame starts with Begin, then gets its state, and has to be read before the next
 * Begin.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Platform.Devices;

namespace Platform.Tests.Core;

/// <summary>On a slow machine much happens between two frames.</summary>
public sealed class PressTests
{
    readonly InputFrame input = new();
    readonly Queue<Key> pressed = new();
    readonly PressQueue presses = new();

    // What goes down in a frame; a plus tells that it is meant with Shift.
    string Next(Key[] held, params Key[] news)
    {
        // What Press leaves in the queue waits there for a later call, so a call without news
        // still shows older keys.
        input.Begin();
        foreach (var key in Enum.GetValues<Key>()) input.Set(key, held.Contains(key));
        foreach (var key in news) pressed.Enqueue(key);
        input.Press(pressed);
        // Keys are listed in the order of the enum, not of the presses: Left and then Digit1
        // within one frame give "Digit1 Left".
        var seen = Enum.GetValues<Key>().Where(key => key != Key.LeftShift && input.WentDown(key));
        return string.Join(' ', seen.Select(key => (input.HasShift ? "+" : "") + key));
    }

    [Theory]
    [InlineData("Right|Enter", Key.Right, Key.Enter)]
    [InlineData("Tab|Tab|Enter", Key.Tab, Key.Tab, Key.Enter)]
    [InlineData("A B Space Backspace|Left|Digit1 Left", Key.A, Key.B, Key.Space, Key.Backspace, Key.Left, Key.Left, Key.Digit1)]
    [InlineData("A Backspace|Backspace|B", Key.A, Key.Backspace, Key.Backspace, Key.B)]
    [InlineData("+Digit3", Key.LeftShift, Key.Digit3)]
    [InlineData("Digit3|+Digit4", Key.Digit3, Key.LeftShift, Key.Digit4)]
    [InlineData("+Digit1|+Digit2|+Digit3|+Digit4", Key.LeftShift, Key.Digit1, Key.LeftShift, Key.Digit2, Key.LeftShift, Key.Digit3, Key.LeftShift, Key.Digit4)]
    public void No_key_overtakes_another(string seen, params Key[] keys)
    {
        List<string> frames = [Next([], keys)];
        while (pressed.Count > 0) frames.Add(Next([]));
        Assert.Equal((seen, ""), (string.Join('|', frames), Next([])));
    }

    [Theory]
    [InlineData("01||05||17", "010517")]
    // An input method has kept a sign, or made more of them: nobody can tell whose they are.
    [InlineData("0105||||", "0105")]
    [InlineData("一月五日十七日||||", "一月五日十七日")]
    public void Text_waits_with_its_keys(string seen, string text)
    {
        foreach (var key in new[] { Key.Digit0, Key.Digit1, Key.Tab, Key.Digit0, Key.Digit5, Key.Tab, Key.Digit1, Key.Digit7 }) pressed.Enqueue(key);
        // Among the eight keys are six digits, and each Tab takes a frame of its own, which makes
        // five frames. Six signs can be dealt out to the digits; four or seven can't, so they come
        // together in the first frame.
        Queue<Rune> waiting = new(text.EnumerateRunes());
        List<string> frames = [];
        while (pressed.Count > 0)
        {
            input.Begin();
            input.Press(pressed, waiting);
            frames.Add(string.Concat(input.Typed));
        }
        Assert.Equal(seen, string.Join('|', frames));
    }

    [Fact]
    public void A_key_that_is_tapped_again_by_the_next_frame_goes_down_again()
    {
        Assert.Equal("P", Next([Key.P], Key.P));
        // P has been held since the frame before, so it's the queued press alone that makes it go
        // down again.
        Assert.Equal("P", Next([Key.P], Key.P));
        Assert.Equal("P", Next([], Key.P));
        Assert.Equal("", Next([]));
    }

    [Fact]
    public void Shift_counts_for_what_was_pressed_with_it_and_no_longer()
    {
        Next([Key.LeftShift], Key.LeftShift);
        // Shift is no longer held here, yet it was queued before Digit1 and still counts for it.
        Assert.Equal("+Digit1", Next([], Key.Digit1));
        Assert.Equal("Digit2", Next([], Key.Digit2));
    }

    [Fact]
    public void Whoever_hammers_on_a_key_or_a_button_is_soon_done()
    {
        Next([], [.. Enumerable.Repeat(Key.Enter, 20)]);
        // Twenty presses may fill five frames at most, the one above included, so a long queue
        // doesn't keep the game busy.
        var more = 0;
        while (Next([]) != "") more++;
        Assert.InRange(more, 0, 4);

        for (var i = 0; i < 10; i++) Click();
        Assert.InRange(CountClicks(), 1, 2);
    }

    [Fact]
    public void Two_clicks_between_two_frames_are_two_and_so_is_one_during_another()
    {
        Click();
        Click();
        Assert.Equal(2, CountClicks());
        presses.Add(new(0, true), 0);
        Take();
        presses.Add(new(0, false), 0);
        Click();
        // The first press was already taken in a frame of its own. Its release and one whole click
        // are left, which count as one.
        Assert.Equal(1, CountClicks());
        Assert.False(input.IsHeld(0));
    }

    void Click()
    {
        presses.Add(new(0, true), 0);
        presses.Add(new(0, false), 0);
    }

    bool Take()
    {
        input.Begin();
        if (presses.Next(input, 0) is not { } press) return false;
        input.Set(press.Button, press.IsDown);
        return true;
    }

    int CountClicks()
    {
        var count = 0;
        while (Take()) count += input.WentDown(0) ? 1 : 0;
        return count;
    }
}
