using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Tweens;

namespace Gallery.Look;

/// <summary>What someone does again and again: at such a second of each round, this.</summary>
public sealed class Cues : Script
{
    readonly List<(float At, Action Do)> all = [];
    int next;
    float began;

    public float Length = 3.2f;
    /// <summary>How high the object is lifted during a round.</summary>
    public Curve? Height;

    public Cues At(float seconds, Action act)
    {
        var place = all.Count;
        while (place > 0 && all[place - 1].At > seconds) place--;
        all.Insert(place, (seconds, act));
        return this;
    }

    /// <summary>A clip of its own, and of what it holds.</summary>
    public Cues Play(float seconds, string clip)
    {
        var moving = Object.AllInChildren<AnimController>(true);
        return At(seconds, () =>
        {
            foreach (var c in moving) c.CrossFade(clip, .1f);
        });
    }

    /// <summary>Shows the effect from its beginning; one object serves all rounds.</summary>
    public Cues Show(float seconds, SceneObject effect, float length)
    {
        effect.SetActive(false);
        return At(seconds, () =>
        {
            effect.SetActive(false);
            effect.SetActive(true);
        }).At(seconds + length, () => effect.SetActive(false));
    }

    /// <summary>Lets the effect fly, nose first.</summary>
    public Cues Send(float seconds, SceneObject effect, Vector3 from, Vector3 to, float length)
    {
        var moved = effect.Transform;
        moved.Position = from;
        moved.LookAt(to);
        var flight = TransformTweens.Number(effect, 0, 1, length, way => moved.Position = Vector3.Lerp(from, to, way)).Eased(Ease.Linear).Keep();
        return At(seconds, () => moved.Position = from).Show(seconds, effect, length).At(seconds, flight.Restart);
    }

    protected override void OnUpdate()
    {
        var now = Time.Now - began;
        while (next < all.Count && all[next].At <= now) all[next++].Do();
        if (Height is not null) Transform.Position = Transform.Position with { Y = Height.Evaluate(now) };
        if (now < Length) return;
        (began, next) = (began + Length, 0);
    }
}
