/*
 * Cools from a click or a call of Begin until OnUpdate has used up the time, redrawing the disc
 * after each change.
 */
using System;
using Controls;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Skins;

/// <summary>On a skill's disc: a click uses the skill, and the disc counts down until it is ready again.</summary>
sealed class Cooling : Script
{
    float whole;

    public float Seconds { get; set; } = 5;
    public float Left { get; private set; }

    public void Begin(float seconds)
    {
        // While it cools, another click neither restarts nor lengthens the time.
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
        var cools = Left > 0;
        Transform.Find("Grey")!.Object.SetActive(cools);
        Object.Part<Image>("Sector").FillAmount = cools ? Left / whole : 0;
        // Rounded up, so 0.3 seconds left of 8 still read 1; a whole of 0.6 shows no number.
        Object.Part<Label>("Seconds").Text = cools && whole > 1 ? $"{MathF.Ceiling(Left):0}" : "";
        var sign = Object.Part<Label>("Sign");
        sign.Color = sign.Color.WithAlpha(cools ? 0.35f : 1);
    }
}
