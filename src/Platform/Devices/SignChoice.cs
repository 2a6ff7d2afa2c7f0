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

    /// <summary>Frames in which a letter's text may still come: the input method works beside the game.</summary>
    const int Patience = 6;

    // Held down since the input method took them.
    readonly bool[] taken = new bool[shared.Length];
    int letters;
    // Frames since a letter went down where nobody writes and no text has come. If the player stops writing while signs are open, they close at once.
    int silence;
    // There were letters when the keys went down: Enter may bring their signs within the same frame.
    bool wasOpen;

    /// <summary>The input method shows signs to choose from.</summary>
    public bool IsOpen => letters > 0;

    /// <summary>For one frame: it shows them where nobody writes.</summary>
    public bool IsUnwanted => silence == Patience;

    /// <summary>The player has left them.</summary>
    public void Leave() => (letters, wasOpen) = (0, false);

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
        letters = input.Typed.Count == 0 ? letters + more : HasChosen(input) ? 0 : Math.Max(0, more - input.Typed.Count);
        // A command ends the choice: one of them turns the input method off.
        var isCommand = input.HasCommand || input.IsHeld(Key.LeftAlt) || input.IsHeld(Key.RightAlt);
        if (isWriting || isCommand || input.Typed.Count > 0) silence = 0;
        else if (letters > 0) silence = letters > more ? Patience : 1;
        else if (silence is > 0 and <= Patience) silence++;
        if (!isWriting || isCommand) Leave();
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

    static bool HasChosen(InputFrame input)
    {
        for (var key = Key.Digit0; key <= Key.Digit9; key++)
            if (input.WentDown(key)) return true;
        return input.WentDown(Key.Space);
    }
}
