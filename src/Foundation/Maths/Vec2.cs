using System;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace CommonUtility;

/// <summary>The vector of maps and battles: x to the right, y upward. Distances, tests and angles stand in the other files.</summary>
/// <remarks>
/// A shared, mutable object: clone it before you keep or change it, and never use it as a key.
/// Whether a step is taken in float or double decides battles; do not simplify it.
/// </remarks>
public sealed partial class Vec2
{
    // Shared by everyone: read only.
    public static readonly Vec2 zero = new();
    public static readonly Vec2 up = new(0, 1);
    public static readonly Vec2 right = new(1, 0);
    public static readonly Vec2 one = new(1, 1);
    public static readonly Vec2 tmpVec = new();

    public float x;
    public float y;

    public float X { get => x; set => x = value; }
    public float Y { get => y; set => y = value; }

    public Vec2() { }

    public Vec2(int px, int py) : this((float)px, py) { }

    public Vec2(float px, float py) => (x, y) = (px, py);

    public Vec2(Vec2? src) => CopyValue(src);

    /// <summary>"3.5:2" or "3.5;2"; any other text gives (0, 0).</summary>
    public Vec2(string? info)
    {
        if (string.IsNullOrEmpty(info)) return;
        var parts = info.Split(':');
        if (parts.Length != 2) parts = info.Split(';');
        if (parts.Length == 2) (x, y) = (Parse.ToFloat(parts[0]), Parse.ToFloat(parts[1]));
    }

    public void Init(Vec2 from) => (x, y) = (from.x, from.y);

    public void CopyValue(Vec2? target)
    {
        if (target is not null) Init(target);
    }

    public Vec2 Clone() => new(x, y);

    public static Vec2 operator +(Vec2 a, Vec2 b) => new(a.x + b.x, a.y + b.y);

    public static Vec2 operator -(Vec2 a, Vec2 b) => new(a.x - b.x, a.y - b.y);

    public static Vec2 operator *(Vec2 a, float k) => new(a.x * k, a.y * k);

    public static Vec2 operator /(Vec2 a, float k) => k == 0 ? a.Clone() : new(a.x / k, a.y / k);

    // The same without a new object; nothing is written when an input is missing.
    public static void OperatorAdd(Vec2? target, Vec2? source, [AllowNull] ref Vec2 result)
    {
        if (target is not null && source is not null) Write(ref result, target.x + source.x, target.y + source.y);
    }

    public static void OperatorMinus(Vec2? target, Vec2? source, [AllowNull] ref Vec2 result)
    {
        if (target is not null && source is not null) Write(ref result, target.x - source.x, target.y - source.y);
    }

    public static void OperatorMultiply(Vec2? target, float source, [AllowNull] ref Vec2 result)
    {
        if (target is not null) Write(ref result, target.x * source, target.y * source);
    }

    static void Write([AllowNull] ref Vec2 result, float x, float y)
    {
        result ??= new Vec2();
        (result.x, result.y) = (x, y);
    }

    public Vec2 Change(double i) => new((float)(x * i), (float)(y * i));

    public Vec2 GetReverseVec2() => new(-x, -y);

    public Vec2 GetClockwiseOrthogonalVec2s() => new(y, -x);

    public Vec2 GetCounterclockwiseOrthogonalVec2s() => new(-y, x);

    /// <summary>Moves <paramref name="cur"/> itself.</summary>
    public static void Lerp(Vec2 cur, Vec2 target, float amount)
    {
        cur.x = (1 - amount) * cur.x + target.x * amount;
        cur.y = (1 - amount) * cur.y + target.y * amount;
    }

    public static Vec2 UpdateClampFactor(Vec2 from, Vec2 to, float clampFactor) =>
        new((1 - clampFactor) * from.x + to.x * clampFactor, (1 - clampFactor) * from.y + to.y * clampFactor);

    public static Vec2 Project(Vec2 vector, Vec2 onNormal)
    {
        var power = Dot(onNormal, onNormal);
        return power < 1e-15 ? zero : onNormal * (Dot(vector, onNormal) / power);
    }

    public void Normalize()
    {
        var length = magnitude;
        if (length != 0) (x, y) = (x / length, y / length);
    }

    public static bool operator ==(Vec2? a, Vec2? b) =>
        a is null || b is null ? a is null && b is null : a.x == b.x && a.y == b.y;

    public static bool operator !=(Vec2? a, Vec2? b) => !(a == b);

    public override bool Equals(object? obj) => obj is Vec2 other && this == other;

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"X:{x}--Y:{y};");
}
