/*
 * Repaints the whole card from its three values: each setter goes through Set, which calls Show
 * only for a changed value, and OnStart paints once for values that were never set.
 */
using System;
using Controls;
using Looks;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;

namespace Gallery.Skins;

/// <summary>A hero's portrait: life, energy, and whether the player steers him. With full energy it steps forward.</summary>
sealed class FighterCard : Script
{
    const float Step = 15;

    public float Life { get; set => Set(ref field, value); }
    public float Energy { get; set => Set(ref field, value); }
    public bool IsSteered { get; set => Set(ref field, value); }

    protected override void OnStart() => Show();

    void Set<T>(ref T field, T value)
    {
        if (Equals(field, value)) return;
        field = value;
        Show();
    }

    void Show()
    {
        // Energy may pass 1: 1.3 still counts as full, while the bar below is capped at 1.
        var full = Energy >= 1;
        Image energy = Object.Part<Image>("Energy/Fill"), name = Object.Part<Image>("Name");
        Object.Part<Image>("Life/Fill").FillAmount = Life;
        (energy.FillAmount, energy.Color) = (Math.Min(1, Energy), Color.Parse(full ? "E0A024" : "A98B4E"));
        foreach (var sign in (string[])["Full", "Soul"]) Transform.Find(sign)!.Object.SetActive(full);
        name.Sprite = Resources.Load<SpriteSheet>("UI/Skin")!.Find(IsSteered ? "NameSlipOn" : "NameSlip");
        Object.Part<Label>("Name/Text").Color = IsSteered ? Palette.Paper : Palette.Ink;
        var rect = (RectTransform)Transform;
        // X is kept, so the cards can be laid out side by side from outside; Y is overwritten at
        // each repaint.
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = full ? Step : 0 };
    }
}
