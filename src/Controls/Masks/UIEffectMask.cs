/// <summary>Cuts the effects below it to its rectangle, which it writes into their renderers.</summary>
public class UIEffectMask : Script
{
    /// <summary>Write it into the shared materials of particles and trails, too.</summary>
    public bool ClipParticleTrailMat;

    // In the world.
    public float MinX { get; private set; }
    public float MinY { get; private set; }
    public float MaxX { get; private set; }
    public float MaxY { get; private set; }

    /// <summary>After the rectangle moved or changed its size.</summary>
    [Unbuilt] public void UpdateSize() { }
    /// <summary>After something came or went below it.</summary>
    [Unbuilt] public void UpdateChildren() { }
    /// <summary>For one effect that came later.</summary>
    [Unbuilt] public void UpdateEffectObject(SceneObject obj) { }
}
