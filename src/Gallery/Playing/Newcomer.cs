using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Playing;

/// <summary>Knows nothing of the game: it touches what a hand points at, else the one obvious deed of what lies uppermost.</summary>
public sealed class Newcomer(Hand hand)
{
    /// <summary>Seconds for a look around, and until the same place is touched again.</summary>
    const float Pause = .3f, Patience = 3;

    float next, touchedAt;
    Vector2 touched;

    /// <summary>What lay uppermost at each click.</summary>
    public List<string> Clicks { get; } = [];

    /// <summary>Plays on until something holds.</summary>
    public Wait Until(string what, Func<bool> holds, float seconds) => new(what, () =>
    {
        if (holds()) return true;
        Look();
        return false;
    }, seconds);

    void Look()
    {
        if (hand.IsBusy || Time.RealNow < next) return;
        next = Time.RealNow + Pause;
        if (FindDeed() is not { } place || place == touched && Time.RealNow < touchedAt + Patience) return;
        (touched, touchedAt) = (place, Time.RealNow);
        hand.Click(place);
        Clicks.Add(PanelKeys.Topmost()?.panelKey ?? "");
    }

    static Vector2? FindDeed()
    {
        if (VideoPlayerManager.Inst is { } films && films.passObj is { ActiveInHierarchy: true } pass) return Hand.CenterOf(pass.Transform);
        var panel = PanelKeys.Topmost();
        if (panel == null) return null;
        // The hand's finger rests on the middle of this one.
        if (panel.panelKey == "Panel_Guide" && panel.Transform.Find("Hand")!.Object.ActiveInHierarchy)
            return panel.Object.Get<CanvasGroup>()!.Alpha == 1 ? Hand.CenterOf(panel.Transform.Find("Key")!) : null;
        return Part(panel, "Confirm", "Next") ?? Disc(panel);
    }

    /// <summary>Where to touch the element with one of these keys, if it can be seen and nothing lies over it.</summary>
    public static Vector2? Part(IPanel panel, params string[] keys)
    {
        foreach (var part in panel.Object.AllInChildren<Graphic>())
            if (part.TakesHits && part.Name.Split('_') is [_, var key, ..] && keys.Contains(key) && Hand.CenterOf(part) is var place &&
                HitTest.First(place, out _) is { } hit && (hit == part || hit.Transform.IsUnder(part.Transform))) return place;
        return null;
    }

    /// <summary>In battle: a skill that is charged.</summary>
    static Vector2? Disc(IPanel panel)
    {
        foreach (var part in panel.Object.AllInChildren<Graphic>())
            if (part.TakesHits && part.Name.StartsWith("Disc", StringComparison.Ordinal)) return Hand.CenterOf(part);
        return null;
    }
}
