using System.Threading;

namespace Platform.Core;

/// <summary>
/// Everything the engine creates and destroys. From its destruction on it equals null and converts to false;
/// <c>is null</c> and <c>?.</c> see only the reference, so ask with ==, bool or <see cref="EngineObjectExtensions.Exists"/>.
/// </summary>
public abstract class EngineObject
{
    static int lastId;

    public int Id { get; } = Interlocked.Increment(ref lastId);
    [NotStored] public virtual string Name { get; set; } = "";
    public bool IsDestroyed { get; private set; }

    /// <summary>Assets free what they hold here; scene objects run their hooks.</summary>
    protected internal virtual void Release() { }

    internal void MarkDestroyed() => IsDestroyed = true;

    public static implicit operator bool(EngineObject? o) => o is { IsDestroyed: false };
    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);
    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (a is null || a.IsDestroyed) && (b is null || b.IsDestroyed);

    public sealed override bool Equals(object? other) => other is null ? IsDestroyed : ReferenceEquals(this, other);
    public sealed override int GetHashCode() => Id;
    public override string ToString() => $"{Name} ({GetType().Name})";
}
