/*
 * Runs a countdown in Left, which Begin fills and OnUpdate lowers by each frame's time, while Show
 * redraws the children Grey, Sector, Seconds and Sign.
 */
namespace Gallery.Skin;

using System;
using Platform.Interface;
using Platform.Objects;

/// <summary>On a skill's disc: a click uses the skill, and the disc counts down until it is ready again.</summary>
sealed class Cooling : Script
{
    float whole;

    public float Seconds { get; set; } = 5;
    public float Left { get; private set; }

    public void Begin(float seconds)
    {
        if (Left > 0) return;
        Left = whole = seconds;
        Show();
    }

    protected override void OnStart() => Object.Get<Button>()?.OnClick.Add(() => Begin(Seconds));

    protected override void OnUpdate()
    {
        if (Left <= 0) return;
        Left -= Time.Delta;
        Show();
    }

    void Show()
    {
        bool cools = Left > 0;
        Transform.Find("Grey")!.Object.SetActive(cools);
        // With 2 of 8 seconds left, a quarter is filled. The last frame can take Left below zero,
        // which then fills nothing.
        Transform.Find("Sector")!.Object.Get<Image>()!.FillAmount = cools ? Left / whole : 0;
        Transform.Find("Seconds")!.Object.Get<Label>()!.Text = cools && whole > 1 ? $"{MathF.Ceiling(Left):0}" : "";
        Label sign = Transform.Find("Sign")!.Object.Get<Label>()!;
        sign.Color = sign.Color.WithAlpha(cools ? 0.35f : 1);
    }
}
