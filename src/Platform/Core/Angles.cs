using System;
using System.Numerics;

namespace Platform.Core;

/// <summary>Rotations in the engine's left-handed space; degrees.</summary>
public static class Angles
{
    const float ToRadians = MathF.PI / 180, ToDegrees = 180 / MathF.PI;

    public static Quaternion FromEuler(Vector3 degrees)
    {
        var r = degrees * ToRadians;
        return Quaternion.CreateFromYawPitchRoll(r.Y, r.X, r.Z);
    }

    public static Vector3 ToEuler(Quaternion q)
    {
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, q), right = Vector3.Transform(Vector3.UnitX, q);
        var pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        // Straight up or down yaw and roll are one turn; yaw takes it all.
        if (Math.Abs(forward.Y) > 0.999999f) return Wrap(new Vector3(pitch, MathF.Atan2(-right.Z, right.X), 0));
        var up = Vector3.Transform(Vector3.UnitY, q);
        return Wrap(new Vector3(pitch, MathF.Atan2(forward.X, forward.Z), MathF.Atan2(right.Y, up.Y)));
    }

    public static Quaternion About(Vector3 axis, float degrees)
    {
        var unit = Normalize(axis);
        return unit == Vector3.Zero ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(unit, degrees * ToRadians);
    }

    /// <summary>Forward along the direction. A direction of no length gives no turn.</summary>
    public static Quaternion LookRotation(Vector3 direction, Vector3 up)
    {
        var z = Normalize(direction);
        if (z == Vector3.Zero) return Quaternion.Identity;
        var x = Normalize(Vector3.Cross(up, z));
        if (x == Vector3.Zero) x = Normalize(Vector3.Cross(Math.Abs(z.Y) > 0.9f ? -MathF.Sign(z.Y) * Vector3.UnitZ : Vector3.UnitY, z));
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }

    /// <summary>0 to 180; 0 when one of them has no length.</summary>
    public static float Between(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * ToDegrees;
    }

    /// <summary>By the shorter way; the share is held within 0 and 1.</summary>
    public static float Lerp(float from, float to, float share)
    {
        var way = (to - from) % 360;
        if (way > 180) way -= 360;
        else if (way < -180) way += 360;
        return from + way * Math.Clamp(share, 0, 1);
    }

    /// <summary>The share is held within 0 and 1; that of Vector3 runs past both ends.</summary>
    public static Vector3 Mix(Vector3 from, Vector3 to, float share) => Vector3.Lerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>Zero for a vector of nearly no length.</summary>
    public static Vector3 Normalize(Vector3 v)
    {
        var length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    internal static Vector3 DivideOrZero(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);

    static Vector3 Wrap(Vector3 radians) => new(Wrap(radians.X), Wrap(radians.Y), Wrap(radians.Z));

    static float Wrap(float radians)
    {
        var degrees = radians * ToDegrees;
        // A hair below zero would read as 360.
        return degrees < -1e-4f ? degrees + 360 : Math.Max(0, degrees);
    }
}
