/*
 * Tests how SignChoice keeps keys from the game while someone picks signs of an input method. Each
 * frame runs Begin, then Set and Type, then Hold, which may take keys out of the InputFrame; what
 * WentDown tells afterwards is what the game would see. Most tests go through Press, which reports
 * a key as "seen" or "taken". The state of the choice lives in signs and carries over from one
 * Press to the next.
 */
using System;
using System.Collections.Generic;
using System.Text;
using Platform.Devices;

namespace Platform.Tests.Core;

public sealed class SignChoiceTests
{
    readonly InputFrame input = new();
    readonly SignChoice signs = new();

    // One frame, in which the key goes down; the next one lets go.
    string Press(Key key, string text = "", bool isLate = false)
    {
        input.Begin();
        input.Set(key, true);
        input.Type(text);
        signs.Hold(input, true, isLate);
        // Has to be read after Hold, which may take the key, and before the next Begin, which
        // starts a new frame.
        var seen = input.WentDown(key) ? "seen" : "taken";
        input.Begin();
        input.Set(key, false);
        signs.Hold(input, true);
        return seen;
    }

    [Fact]
    public void Letters_that_waited_behind_a_Backspace_open_signs_like_others()
    {
        Queue<Key> pressed = new([Key.W, Key.Backspace, Key.N]);
        for (var isLate = false; pressed.Count > 0;)
        {
            input.Begin();
            // Hold needs to know whether this frame's keys had waited, which the frame before
            // decided. So the old value is kept before Press gives the new one.
            var wasLate = isLate;
            // Lateness lasts as long as keys are left in the queue, even if Press itself returns
            // false.
            isLate = input.Press(pressed, new Queue<Rune>()) || wasLate && pressed.Count > 0;
            signs.Hold(input, true, wasLate);
        }
        Assert.True(signs.IsOpen);
    }

    [Fact]
    public void While_signs_are_chosen_their_keys_stay_away_from_the_game()
    {
        List<string> seen = [];
        // Notes the fate of a key, for the presses that the assertions are about. The others just
        // set the scene.
        void Then(Key key, string text = "") => seen.Add(Press(key, text));

        // Plain letters, one of them with its text a frame late.
        Press(Key.N, "n");
        // The letter comes without text and its text follows in a frame without a key. Together
        // they count as a plain letter, so no choice stays open and the Backspace is seen.
        Press(Key.I);
        Press(Key.None, "i");
        Then(Key.Backspace);
        Assert.Equal(["seen"], seen);

        // "ni" and one Backspace leave "n"; the second one takes that, the third one deletes in the game.
        seen.Clear();
        Press(Key.N);
        Press(Key.I);
        for (var i = 0; i < 3; i++) Then(Key.Backspace);
        Assert.Equal(["taken", "taken", "seen"], seen);

        // Escape and Enter end a choice, and so does a sign.
        seen.Clear();
        foreach (var end in new[] { Key.Escape, Key.Enter })
        {
            Press(Key.N);
            // The first press ends the choice and is taken, the second reaches the game. Two ends
            // give four entries; the fifth is the Enter after the sign.
            Then(end);
            Then(end);
        }
        Press(Key.N);
        Press(Key.I);
        Press(Key.Space, "你");
        Then(Key.Enter);
        Assert.Equal(["taken", "seen", "taken", "seen", "seen"], seen);
    }

    [Theory]
    [InlineData(Key.Right)]
    [InlineData(Key.Down)]
    [InlineData(Key.Tab)]
    [InlineData(Key.Home)]
    public void Whoever_looks_for_a_sign_may_go_through_the_list_and_click(Key way)
    {
        Press(Key.M);
        Press(Key.O);
        Assert.Equal("taken", Press(way));
        Assert.Equal("taken", Press(way));
        // A click in the middle of a choice doesn't end it: the Enter that follows is still taken.
        // Only the arriving sign gives the keys back.
        input.Begin();
        input.Set(0, true);
        signs.Hold(input, true);
        Assert.Equal("taken", Press(Key.Enter));
        Press(Key.None, "墨");
        Assert.Equal("seen", Press(way));
    }

    [Fact]
    public void A_key_that_was_taken_stays_away_until_it_goes_up()
    {
        Press(Key.N);
        input.Begin();
        input.Set(Key.Enter, true);
        signs.Hold(input, true);
        // Enter stays down over this second frame. Though it may have ended the choice in the
        // first one, the game must not see it as held or as newly pressed.
        input.Begin();
        input.Set(Key.Enter, true);
        signs.Hold(input, true);
        Assert.False(input.IsHeld(Key.Enter) || input.WentDown(Key.Enter));
    }

    [Fact]
    public void A_choice_that_was_left_takes_nothing()
    {
        Press(Key.N);
        input.Begin();
        signs.Hold(input, false);
        Assert.Equal("seen", Press(Key.Enter));
    }

    [Fact]
    public void Enter_chooses_though_its_signs_come_within_the_same_frame()
    {
        Press(Key.M);
        Press(Key.O);
        // The text "mo" comes in the frame of the Enter that chose it. That Enter is taken all the
        // same, and the next one is seen.
        Assert.Equal(["taken", "seen"], [Press(Key.Enter, "mo"), Press(Key.Enter)]);

        // It had to wait for the last letter, but the signs didn't.
        Press(Key.M);
        input.Begin();
        input.Set(Key.O, true);
        input.Type("mo");
        signs.Hold(input, true);
        // Here the text came with the letter O, one frame before the Enter. Since the Enter is
        // marked as late, it still belongs to the choice.
        Assert.Equal(["taken", "seen"], [Press(Key.Enter, isLate: true), Press(Key.Enter)]);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Digit3)]
    public void A_choice_within_one_frame_leaves_nothing_open(Key choice)
    {
        input.Begin();
        foreach (var key in new[] { Key.N, Key.I, choice }) input.Set(key, true);
        input.Type("你");
        signs.Hold(input, true);
        Assert.False(signs.IsOpen);
    }

    [Fact]
    public void A_letter_that_waited_for_Shift_is_on_its_way_to_no_sign()
    {
        // The text of both letters comes with A, so B arrives late and without text of its own. It
        // mustn't be taken for a letter that opens a choice.
        Press(Key.A, "aB");
        Press(Key.B, isLate: true);
        Assert.Equal("seen", Press(Key.Enter));
    }

    [Fact]
    public void A_command_starts_no_choice()
    {
        // C brings no text, just like a letter that opens signs, but with Control held it's a
        // command. So the Enter afterwards is seen.
        input.Begin();
        input.Set(Key.LeftControl, true);
        input.Set(Key.C, true);
        signs.Hold(input, true);
        input.Begin();
        input.Set(Key.LeftControl, false);
        input.Set(Key.C, false);
        signs.Hold(input, true);
        Assert.Equal("seen", Press(Key.Enter));
    }

    [Theory]
    [InlineData(1, "", 0)]
    // An input method lets it through, but takes its time.
    [InlineData(0, "e", 4)]
    [InlineData(0, "e", 0)]
    public void Signs_are_unwanted_where_nobody_writes(int expected, string text, int later)
    {
        // Counts the frames in which signs are unwanted while E is held for the first ten of a
        // hundred. Without text that is exactly one frame; text in frame 0 or 4 shows that the
        // letter went through, and there is none.
        var count = 0;
        for (var frame = 0; frame < 100; frame++)
        {
            input.Begin();
            input.Set(Key.E, frame < 10);
            if (frame == later) input.Type(text);
            signs.Hold(input, false);
            count += signs.IsUnwanted ? 1 : 0;
        }
        Assert.Equal(expected, count);
    }

    [Fact]
    public void Whoever_stops_writing_wants_no_more_signs()
    {
        Press(Key.N);
        input.Begin();
        signs.Hold(input, false);
        // Both hold in the very frame in which Hold is first told that nobody writes.
        Assert.True(signs.IsUnwanted && !signs.IsOpen);
    }
}
