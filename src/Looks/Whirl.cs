using System.Numerics;
using Platform.Core;

namespace Looks;

/// <summary>Turns its object about its own upright axis.</summary>
public sealed class Whirl : Script
{
    /// <summary>Degrees a second.</summary>
    public float Turn = 90;

    protected override void OnUpdate() =>
        Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Turn * Time.Delta * System.MathF.PI / 180);
}
