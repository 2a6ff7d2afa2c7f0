using System.Numerics;

namespace Platform.Core;

/// <summary>
/// Placement in a left-handed space: x right, y up, z forward; yaw 0 looks along +z and grows toward +x.
/// Euler angles are degrees, applied z, then x, then y, and read back in 0 to 360.
/// </summary>
public partial class Transform : Component
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity, rotation;
    Matrix4x4 toWorld;
    bool stale = true;

    /// <summary>Grows whenever the world placement may have changed since it was last read.</summary>
    public uint Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            PlaceLocal(value);
            OnLocalPositionSet();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            MarkStale();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkStale();
        }
    }

    [NotStored] public Vector3 LocalEulerAngles { get => Angles.ToEuler(localRotation); set => LocalRotation = Angles.FromEuler(value); }
    [NotStored] public Vector3 EulerAngles { get => Angles.ToEuler(Rotation); set => Rotation = Angles.FromEuler(value); }

    [NotStored]
    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    [NotStored]
    public Quaternion Rotation
    {
        get
        {
            Update();
            return rotation;
        }
        set => LocalRotation = Quaternion.Normalize(Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>The product of all scales up to the root; exact where nothing between is turned and unevenly scaled.</summary>
    public Vector3 WorldScale => Parent is null ? localScale : localScale * Parent.WorldScale;

    [NotStored]
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Angles.LookRotation(value, Vector3.UnitY);
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>For row vectors, as System.Numerics has them.</summary>
    public Matrix4x4 LocalToWorld
    {
        get
        {
            Update();
            return toWorld;
        }
    }

    public Matrix4x4 WorldToLocal => Matrix4x4.Invert(LocalToWorld, out var inverse) ? inverse : Matrix4x4.Identity;

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    /// <summary>Along an axis that is scaled to nothing the result is 0.</summary>
    public Vector3 ToLocal(Vector3 world)
    {
        if (Matrix4x4.Invert(LocalToWorld, out var inverse)) return Vector3.Transform(world, inverse);
        var turned = Vector3.Transform(world - Position, Quaternion.Inverse(Rotation));
        return Angles.DivideOrZero(turned, WorldScale);
    }

    public void LookAt(Vector3 point) => LookAt(point, Vector3.UnitY);
    public void LookAt(Vector3 point, Vector3 up) => Rotation = Angles.LookRotation(point - Position, up);

    /// <summary>About its own axes.</summary>
    public void Rotate(Vector3 localEuler) => LocalRotation = Quaternion.Normalize(localRotation * Angles.FromEuler(localEuler));

    /// <summary>About an axis through its position, in degrees.</summary>
    public void Rotate(Vector3 axis, float degrees, bool worldAxis = false)
    {
        var turn = Angles.About(axis, degrees);
        if (worldAxis) Rotation = turn * Rotation;
        else LocalRotation = Quaternion.Normalize(localRotation * turn);
    }

    public void ResetLocal()
    {
        LocalPosition = Vector3.Zero;
        LocalRotation = Quaternion.Identity;
        LocalScale = Vector3.One;
    }

    /// <summary>Someone set the local position; kinds that derive it from other values adjust those.</summary>
    protected virtual void OnLocalPositionSet() { }

    /// <summary>Sets the local position without asking back.</summary>
    protected void PlaceLocal(Vector3 value)
    {
        if (localPosition == value) return;
        localPosition = value;
        MarkStale();
    }

    // Whoever is stale has only stale children, so a second change costs nothing.
    void MarkStale()
    {
        if (stale) return;
        stale = true;
        Version++;
        for (var i = 0; i < Children.Count; i++) Children[i].MarkStale();
    }

    void Update()
    {
        if (!stale) return;
        toWorld = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        toWorld.Translation = localPosition;
        rotation = localRotation;
        if (Parent is not null)
        {
            toWorld *= Parent.LocalToWorld;
            rotation = Quaternion.Normalize(Parent.rotation * localRotation);
        }
        stale = false;
    }
}
