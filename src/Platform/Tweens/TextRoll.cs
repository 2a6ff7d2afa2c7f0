/*
 * Rewrites the label at each step of the tween, with Mix choosing for each character between the
 * real one and a random digit.
 */
using System;
using Platform.Core;
using Platform.Interface;

namespace Platform.Tweens;

public sealed class TextRoll(TextGraphic label, string text, float length) : Tween(label, length)
{
    /// <summary>
    /// The end sets the text itself, which also avoids dividing by a zero length.
    /// </summary>
    private protected override void Apply(float time) =>
        label.Text = time >= Length ? text : string.Create(text.Length, (text, Eases.Apply(Curve, time / Length)), Mix);

    static void Mix(Span<char> shown, (string Text, float Share) roll)
    {
        // Half of 8 characters leaves the first 4 final.
        var final = (int)(roll.Share * roll.Text.Length);
        var tag = false;
        for (var i = 0; i < shown.Length; i++)
        {
            var c = roll.Text[i];
            // Set before the character is written and cleared after it, so both brackets stay.
            tag |= c == '<';
            shown[i] = i < final || tag || char.IsWhiteSpace(c) ? c : (char)('0' + Chance.Below(10));
            tag &= c != '>';
        }
    }
}
