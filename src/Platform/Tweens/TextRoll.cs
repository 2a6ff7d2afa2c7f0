namespace Platform.Tweens;

using System;
using Platform.Interface;
using Platform.Core;

public sealed class TextRoll(TextGraphic label, string text, float length) : Tween(label, length)
{
    private protected override void Apply(float time) =>
        label.Text = time >= Length ? text : string.Create(text.Length, (text, Eases.Apply(Curve, time / Length)), Mix);

    static void Mix(Span<char> shown, (string Text, float Share) roll)
    {
        int final = (int)(roll.Share * roll.Text.Length);
        bool tag = false;
        for (int i = 0; i < shown.Length; i++)
        {
            char c = roll.Text[i];
            tag |= c == '<';
            shown[i] = i < final || tag || char.IsWhiteSpace(c) ? c : (char)('0' + Chance.Below(10));
            tag &= c != '>';
        }
    }
}
