using System;

namespace Platform.Devices;

/// <summary>
/// Keeps keys from the game that the player's input method takes for itself. Nobody tells when it is at work, but letters
/// that go down without a text are on their way to signs.
/// </summary>
public sealed class SignChoice
{
    static readonly Key[] shared =
        [Key.Backspace, Key.Enter, Key.Escape, Key.Delete, Key.Tab, Key.Left, Key.Right, Key.Up, Key.Down, Key.Home, Key.End, Key.PageUp, Key.PageDown];

    // Held down since the input method took them.
    readonly bool[] taken = new bool[shared.Length];
    int letters;
    // There were letters when the keys went down: Enter may bring their signs within the same frame.
    bool wasOpen;

    /// <summary>The input method shows signs to choose from.</summary>
    public bool IsOpen => letters > 0;

    /// <summary>Once a frame, when all of its input is there.</summary>
    /// <param name="isWriting">The player writes in a field: anywhere else the game needs its keys.</param>
    /// <param name="isLate">Its keys waited for this frame. Their text didn't.</param>
    public void Hold(InputFrame input, bool isWriting, bool isLate = false)
    {
        var more = 0;
        if (!isLate)
        {
            wasOpen = letters > 0;
            for (var key = Key.A; key <= Key.Z; key++) more += input.IsTyped(key) ? 1 : 0;
        }
        // Chosen signs come all at once, however many letters they took.
        letters = input.Typed.Count > 0 ? Math.Max(0, more - input.Typed.Count) : letters + more;
        // A command ends the choice: one of them turns the input method off.
        if (!isWriting || input.HasCommand || input.IsHeld(Key.LeftAlt) || input.IsHeld(Key.RightAlt)) (letters, wasOpen) = (0, false);
        for (var i = 0; i < shared.Length; i++)
        {
            if (!input.IsHeld(shared[i])) taken[i] = false;
            else if (taken[i] ? input.IsRepeated(shared[i]) : input.IsTyped(shared[i]))
            {
                taken[i] = wasOpen || letters > 0;
                letters = shared[i] switch { Key.Backspace => Math.Max(0, letters - 1), Key.Enter or Key.Escape => 0, _ => letters };
                wasOpen &= letters > 0;
            }
            if (taken[i]) input.Withdraw(shared[i]);
        }
    }
}
