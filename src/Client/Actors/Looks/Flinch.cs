/// <summary>Whoever is struck gives way for a moment: his chest bends from the blow and swings back.</summary>
public class Flinch : Script
{
    // Of the spring; after about a third of a second the body stands again.
    const float Stiffness = 260, Damping = 17;
    /// <summary>Degrees a second for a blow of full force, and the most that a body bends.</summary>
    const float Push = 420, Farthest = 24;
    const float Still = .05f;

    Transform? chest;
    // Around axes of the world, in degrees.
    Vector3 lean, speed;
    Quaternion led, shown;

    /// <summary>From whom the last blow came, along the ground.</summary>
    public Vector3 Way { get; private set; }

    /// <param name="way">Where the blow drives him; of length 1.</param>
    /// <param name="force">Up to 1.</param>
    public void Take(Transform chest, Vector3 way, float force)
    {
        (this.chest, Way) = (chest, way);
        speed += Vector3.Cross(Vector3.UnitY, way) * force * Push;
        Enabled = true;
    }

    protected override void OnLateUpdate()
    {
        if (chest == null) return;
        speed += (-lean * Stiffness - speed * Damping) * Time.Delta;
        lean += speed * Time.Delta;
        if (lean.Length() is > Farthest and var length) lean *= Farthest / length;
        // Where no clip has moved it since, the last bend is still in it.
        if (chest.LocalRotation != shown) led = chest.LocalRotation;
        chest.LocalRotation = led;
        var angle = lean.Length();
        if (angle < Still && speed.Length() < 1) Enabled = false;
        else chest.Rotation = Quaternion.CreateFromAxisAngle(lean / Math.Max(angle, 1e-4f), angle * MathF.PI / 180) * chest.Rotation;
        shown = chest.LocalRotation;
    }
}
