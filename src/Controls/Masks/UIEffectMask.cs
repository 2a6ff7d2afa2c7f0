/// <summary>Cuts the effects below it to its rectangle, which it writes into their renderers.</summary>
public class UIEffectMask : Script
{
    /// <summary>Write it into the shared materials of particles and trails, too: all that draw with them are cut to it.</summary>
    public bool ClipParticleTrailMat;

    readonly PropertyBlock materialBlock = new();
    List<Renderer>? renderers;

    // In the world.
    public float MinX { get; private set; }
    public float MinY { get; private set; }
    public float MaxX { get; private set; }
    public float MaxY { get; private set; }

    /// <summary>After it moved or changed its size.</summary>
    public void UpdateSize()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((RectTransform)Transform).GetWorldCorners(corners);
        (MinX, MinY, MaxX, MaxY) = (corners[0].X, corners[0].Y, corners[2].X, corners[2].Y);
        Write(renderers ??= Object.AllInChildren<Renderer>(true));
    }

    /// <summary>After something came or went below it.</summary>
    public void UpdateChildren() => Write(renderers = Object.AllInChildren<Renderer>(true));

    /// <summary>For one effect that came later.</summary>
    public void UpdateEffectObject(SceneObject obj) => Write(obj.AllInChildren<Renderer>(true));

    /// <summary>For materials that are to be cut as well.</summary>
    public void Write(PropertyBlock values)
    {
        values.Set(ShaderPropertyID._MinX, MinX);
        values.Set(ShaderPropertyID._MinY, MinY);
        values.Set(ShaderPropertyID._MaxX, MaxX);
        values.Set(ShaderPropertyID._MaxY, MaxY);
    }

    protected override void OnEnable() => Measure();
    protected override void OnStart() => Measure();

    void Measure()
    {
        renderers = null;
        UpdateSize();
    }

    void Write(List<Renderer> targets)
    {
        foreach (var target in targets)
        {
            if (target == null) continue;
            target.GetBlock(materialBlock);
            Write(materialBlock);
            target.SetBlock(materialBlock);
        }
        if (!ClipParticleTrailMat) return;
        foreach (var particles in Object.AllInChildren<ParticleSystem>(true))
        {
            if (particles.SharedMaterial is { IsDestroyed: false } own) Write(own.Values);
            if (particles.TrailMaterial is { IsDestroyed: false } trail) Write(trail.Values);
        }
    }
}
