using System.Numerics;
using Platform.Core;

namespace Looks;

/// <summary>Turns its object about its own upright axis.</summary>
public sealed class Whirl : Script
{
    /// <summary>Degrees a second.</summary>
    public float Turn = 90;
    /// <summary>Goes on while the game stands still.</summary>
    public bool UnscaledTime;

    protected override void OnUpdate() =>
        Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Turn * (UnscaledTime ? Time.UnscaledDelta : Time.Delta) * System.MathF.PI / 180);
}
