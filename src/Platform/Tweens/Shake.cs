using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Tweens;

/// <summary>Throws a value to and fro around where it stood and brings it back there.</summary>
public sealed class Shake : Tween
{
    readonly Func<Vector3> get;
    readonly Action<Vector3> set;
    readonly Vector3[] throws;
    Vector3 rest;

    /// <param name="strength">Largest distance along each axis.</param>
    /// <param name="vibrations">Throws for each second.</param>
    /// <param name="randomness">How many degrees a throw may miss the direction opposite to the last one.</param>
    /// <param name="fades">Each throw is weaker than the last.</param>
    public Shake(EngineObject? target, Func<Vector3> get, Action<Vector3> set, float length, Vector3 strength, int vibrations, float randomness, bool fades)
        : base(target, length)
    {
        (this.get, this.set) = (get, set);
        // Begins and ends at rest.
        throws = new Vector3[Math.Max(2, (int)(vibrations * Length)) + 1];
        var angle = Chance.Between(0, 360);
        for (var i = 1; i < throws.Length - 1; i++)
        {
            angle += 180 + Chance.Between(-randomness, randomness);
            var share = fades ? 1 - (float)i / (throws.Length - 1) : 1;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            throws[i] = new Vector3(cos, sin, i % 2 == 0 ? cos : -cos) * strength * share;
        }
    }

    private protected override void Begin() => rest = get();

    private protected override void Apply(float time)
    {
        var at = Length > 0 ? time / Length * (throws.Length - 1) : throws.Length - 1;
        var i = Math.Min((int)at, throws.Length - 2);
        set(rest + Vector3.Lerp(throws[i], throws[i + 1], Eases.Apply(Curve, at - i)));
    }
}
