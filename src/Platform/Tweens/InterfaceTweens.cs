using Platform.Interface;
using Platform.Maths;

namespace Platform.Tweens;

/// <summary>Lengths in seconds.</summary>
public static class InterfaceTweens
{
    public static ValueTween<float> FadeTo(this Graphic g, float alpha, float length) =>
        new(g, () => g.Color.A, v => g.Color = g.Color.WithAlpha(v), alpha, length, TransformTweens.MixNumber);
    public static ValueTween<float> FadeTo(this CanvasGroup g, float alpha, float length) => new(g, () => g.Alpha, v => g.Alpha = v, alpha, length, TransformTweens.MixNumber);
    public static ValueTween<Color> ColorTo(this Graphic g, Color color, float length) => new(g, () => g.Color, v => g.Color = v, color, length, Color.Lerp);
    public static ValueTween<float> ValueTo(this Slider s, float value, float length) => new(s, () => s.Value, v => s.Value = v, value, length, TransformTweens.MixNumber);

    /// <summary>Writes the text from its beginning; what is still to come shows as changing digits. Tags stand from the start.</summary>
    public static TextRoll RollTo(this TextGraphic label, string text, float length) => new(label, text, length);
}
