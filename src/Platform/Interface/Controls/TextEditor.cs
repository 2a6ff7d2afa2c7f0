/*
 * Keeps the text with two UTF-16 indexes, Caret and Anchor; the selection is what lies between
 * them, in either order. The input field passes typed characters to Insert, then calls TakeKeys
 * for movement, deletion and the clipboard. Edits go through Replace, which leaves both indexes
 * behind the new text. Nothing is drawn or reported here: the field compares text and indexes
 * before and after.
 */
using System;
using Platform.Devices;

namespace Platform.Interface;

/// <summary>Text, caret and selection of an input field. Never stops between the two halves of a rare character.</summary>
sealed class TextEditor(InputField owner)
{
    public string Text
    {
        get;
        set
        {
            field = value;
            Caret = Math.Min(Caret, value.Length);
            Anchor = Math.Min(Anchor, value.Length);
        }
    } = "";

    public int Caret { get; private set; }
    public int Anchor { get; private set; }

    int Start => Math.Min(Caret, Anchor);
    int End => Math.Max(Caret, Anchor);

    public void MoveTo(int index, bool selects)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        // In a text of a, a surrogate pair and b, index 2 falls inside the pair and becomes 1.
        if (Caret > 0 && Caret < Text.Length && char.IsLowSurrogate(Text[Caret])) Caret--;
        if (!selects) Anchor = Caret;
    }

    public void Insert(char c)
    {
        if (c is '\r') c = '\n';
        if (c == '\n' && !owner.MultiLine || char.IsControl(c) && c != '\n') return;
        // The selection goes before the limit is checked, so a full field still accepts a
        // character typed over it, and the validator sees the text without it.
        Replace("");
        if (owner.CharacterLimit > 0 && Text.Length >= owner.CharacterLimit) return;
        if (owner.OnValidateInput is { } validate) c = validate(Text, Caret, c);
        if (c != '\0') Replace(c.ToString());
    }

    public void TakeKeys(InputFrame input)
    {
        var shift = input.HasShift;
        if (input.IsTyped(Key.Left)) MoveTo(Caret != Anchor && !shift ? Start : Before(Caret), shift);
        if (input.IsTyped(Key.Right)) MoveTo(Caret != Anchor && !shift ? End : After(Caret), shift);
        // In "ab\ncd" with the caret at 4 the break is found at 2, which gives 3; with no break,
        // -1 + 1 gives the start.
        if (input.IsTyped(Key.Home)) MoveTo(Text.LastIndexOf('\n', Math.Max(0, Caret - 1)) + 1, shift);
        if (input.IsTyped(Key.End)) MoveTo(Text.IndexOf('\n', Caret) is >= 0 and var end ? end : Text.Length, shift);
        if (input.IsTyped(Key.Up)) MoveLine(-1, shift);
        if (input.IsTyped(Key.Down)) MoveLine(1, shift);
        if (input.HasCommand) TakeCommand(input);
        // Read-only text can still be walked through, selected and copied.
        if (owner.ReadOnly) return;
        if (input.IsTyped(Key.Backspace)) Delete(Before(Caret));
        if (input.IsTyped(Key.Delete)) Delete(After(Caret));
        if (input.IsTyped(Key.Enter) && owner.MultiLine) Insert('\n');
    }

    void TakeCommand(InputFrame input)
    {
        if (input.WentDown(Key.A)) (Anchor, Caret) = (0, Text.Length);
        var cuts = input.WentDown(Key.X) && !owner.ReadOnly;
        if ((cuts || input.WentDown(Key.C)) && Start < End && !owner.IsPassword) Screen.Window.Clipboard = Text[Start..End];
        if (cuts && !owner.IsPassword) Replace("");
        // Pasting runs through Insert, so the limit and the validator apply to each unit.
        if (input.IsTyped(Key.V) && !owner.ReadOnly)
            foreach (var c in Screen.Window.Clipboard.ReplaceLineEndings("\n")) Insert(c);
    }

    void MoveLine(int by, bool selects)
    {
        if (!owner.MultiLine || owner.TextComponent is not { } text) return;
        var at = text.Lines.CaretAt(Caret);
        MoveTo(text.Lines.IndexAt(at - new System.Numerics.Vector2(0, text.Lines.LineHeight * (by + 0.5f))), selects);
    }

    void Delete(int to)
    {
        // Without a selection, the character to delete becomes one.
        if (Caret == Anchor) Anchor = to;
        Replace("");
    }

    void Replace(string with)
    {
        if (Start == End && with.Length == 0) return;
        // Worked out before Text is set, because that setter may pull Caret and Anchor in and so
        // change Start. Replacing 1 to 4 of "hello" by "X" gives "hXo" with the caret at 2.
        var at = Start + with.Length;
        var text = string.Concat(Text.AsSpan(0, Start), with, Text.AsSpan(End));
        Text = text;
        Caret = Anchor = at;
    }

    int Before(int index) => index > 1 && char.IsLowSurrogate(Text[index - 1]) ? index - 2 : Math.Max(0, index - 1);
    int After(int index) => index < Text.Length - 1 && char.IsHighSurrogate(Text[index]) ? index + 2 : Math.Min(Text.Length, index + 1);
}
