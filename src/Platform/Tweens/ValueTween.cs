using System;
using Platform.Core;

namespace Platform.Tweens;

/// <summary>Leads one value from where it stands when the tween begins to its end value.</summary>
public sealed class ValueTween<T> : Tween where T : struct
{
    readonly Func<T> get;
    readonly Action<T> set;
    readonly Func<T, T, float, T> mix;
    T from, to;
    bool hasFrom;

    /// <param name="mix">From, to and share; the share leaves 0 to 1 when the easing overshoots.</param>
    public ValueTween(EngineObject? target, Func<T> get, Action<T> set, T to, float length, Func<T, T, float, T> mix) : base(target, length) =>
        (this.get, this.set, this.to, this.mix) = (get, set, to, mix);

    /// <summary>Starts again, from the value of this moment. Costs no memory, so it may be called in every frame.</summary>
    public void ChangeEnd(T value)
    {
        (to, hasFrom) = (value, false);
        Restart();
    }

    private protected override void Begin()
    {
        if (hasFrom) return;
        (from, hasFrom) = (get(), true);
    }

    private protected override void Apply(float time) =>
        set(time >= Length ? to : mix(from, to, Length > 0 ? Eases.Apply(Curve, time / Length) : 1));
}
