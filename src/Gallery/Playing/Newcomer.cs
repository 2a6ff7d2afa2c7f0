using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Playing;

/// <summary>Knows nothing of the game: it touches what a hand points at, else the one obvious deed of what lies uppermost.</summary>
public sealed class Newcomer(Func<Hand> hand, Func<float> now)
{
    /// <summary>Seconds for a look around, and until the same place is touched again.</summary>
    const float Pause = .3f, Patience = 3;

    float next, touchedAt;
    Vector2 touched;

    public Newcomer(OwnGame game) : this(() => game.Hand, () => game.Now) { }

    /// <summary>What lay uppermost at each click.</summary>
    public List<string> Clicks { get; } = [];

    /// <summary>Asked before each click; false puts it off.</summary>
    public Func<bool> MayTouch { get; set; } = static () => true;

    /// <summary>Plays on until something holds.</summary>
    public Wait Until(string what, Func<bool> holds, float seconds) => new(what, () =>
    {
        if (holds()) return true;
        Look();
        return false;
    }, seconds);

    /// <summary>Call it in each frame.</summary>
    public void Look()
    {
        if (hand().IsBusy || now() < next) return;
        next = now() + Pause;
        if (FindDeed() is not { } place || place == touched && now() < touchedAt + Patience || !MayTouch()) return;
        (touched, touchedAt) = (place, now());
        hand().Click(place);
        Clicks.Add(Sight.Top);
    }

    static Vector2? FindDeed()
    {
        if (VideoPlayerManager.Inst.OrNull() is { } films && films.passObj.OrNull() is { ActiveInHierarchy: true } pass) return Hand.CenterOf(pass.Transform);
        var panel = PanelKeys.Topmost();
        if (panel == null) return null;
        // The hand's finger rests on the middle of this one.
        if (panel.panelKey == "Panel_Guide" && panel.Transform.Find("Hand")!.Object.ActiveInHierarchy)
            return panel.Object.Get<CanvasGroup>()!.Alpha == 1 ? Hand.CenterOf(panel.Transform.Find("Key")!) : null;
        return Sight.Place(panel, "Confirm", "Next") ?? ChargedSkill(panel);
    }

    static Vector2? ChargedSkill(IPanel panel)
    {
        foreach (var part in panel.Object.AllInChildren<Graphic>())
            if (part.TakesHits && part.Name.StartsWith("Disc", StringComparison.Ordinal)) return Hand.CenterOf(part);
        return null;
    }
}
