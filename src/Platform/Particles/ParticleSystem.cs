using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Particles;

/// <summary>
/// Throws out small pictures. Begins anew whenever its object becomes active. Pairs of numbers are the least and the most
/// of a random choice; curves and the gradient run over the life of each particle, 0 to 1.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    Particle[] particles = [];
    float time, owed;
    int nextBurst;
    uint random;
    Bounds bounds;
    readonly ParticleMesh mesh = new();

    /// <summary>Seconds of one round of emission.</summary>
    public float Duration { get; set; } = 5;
    public bool Loop { get; set; } = true;
    public float Delay { get; set; }
    public bool UnscaledTime { get; set; }
    /// <summary>The particles stay behind when the object moves.</summary>
    public bool InWorld { get; set; }
    public int MaxParticles { get; set; } = 1000;

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; } = 10;
    public List<Burst> Bursts { get; set; } = [];
    public EmitterShape Shape { get; set; } = EmitterShape.Cone;
    /// <summary>Radius in x; a box uses all three.</summary>
    public Vector3 ShapeSize { get; set; } = new(.2f);
    /// <summary>Of a cone, in degrees from its middle.</summary>
    public float Angle { get; set; } = 20;

    public Vector2 Lifetime { get; set; } = new(1, 1);
    public Vector2 Speed { get; set; } = new(2, 2);
    public Vector2 Size { get; set; } = new(.2f, .2f);
    /// <summary>Degrees at the start.</summary>
    public Vector2 Turn { get; set; }
    /// <summary>Degrees a second.</summary>
    public Vector2 Spin { get; set; }
    public Color Color { get; set; } = Color.White;
    /// <summary>Pulls down, or up below 0; units a second, each second.</summary>
    public float Gravity { get; set; }
    /// <summary>Share of the speed lost in a second.</summary>
    public float Drag { get; set; }

    public Curve? SizeOverLife { get; set; }
    public Gradient? ColorOverLife { get; set; }

    public ParticleFacing Facing { get; set; }
    /// <summary>Seconds of flight that a particle is drawn out to.</summary>
    public float Stretch { get; set; } = .1f;
    /// <summary>Columns and rows of pictures in the texture, played through in one life.</summary>
    public Vector2 Sheet { get; set; } = Vector2.One;
    /// <summary>Draws a ribbon behind each particle.</summary>
    public Material? TrailMaterial { get; set; }
    /// <summary>Seconds of flight in the ribbon.</summary>
    public float TrailTime { get; set; } = .3f;

    /// <summary>Alive now.</summary>
    public int Count { get; private set; }
    public bool IsEmitting { get; private set; }
    public override Bounds Bounds => InWorld ? bounds : bounds.Transform(Transform.LocalToWorld);

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        Clear();
        time = -Delay;
        owed = 0;
        nextBurst = 0;
        IsEmitting = true;
    }

    /// <summary>No new ones; those in flight live on.</summary>
    public void Stop() => IsEmitting = false;

    public void Clear() => Count = 0;

    public void Emit(int count)
    {
        for (; count > 0 && Count < MaxParticles; count--)
        {
            if (Count == particles.Length) Array.Resize(ref particles, Math.Clamp(Count * 2, 16, Math.Max(16, MaxParticles)));
            particles[Count++] = New();
        }
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        // Looks may differ from copy to copy.
        random = (uint)Id * 2654435761 | 1;
        ParticleLoop.Add(this);
        Play();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        ParticleLoop.Remove(this);
        Clear();
    }

    protected internal override void OnDestroy()
    {
        base.OnDestroy();
        mesh.Dispose();
    }

    internal void Step()
    {
        var delta = UnscaledTime ? Time.UnscaledDelta : Time.Delta;
        if (delta <= 0) return;
        Move(delta);
        if (IsEmitting) Emit(delta);
        Measure();
    }

    void Emit(float delta)
    {
        time += delta;
        if (time < 0) return;
        while (nextBurst < Bursts.Count && Bursts[nextBurst].Time <= time) Emit(Bursts[nextBurst++].Count);
        owed += Rate * Math.Min(delta, time);
        var whole = (int)owed;
        owed -= whole;
        Emit(whole);
        if (time < Duration) return;
        if (!Loop) IsEmitting = false;
        time = Duration > 0 ? time % Duration : 0;
        nextBurst = 0;
    }

    void Move(float delta)
    {
        var keep = MathF.Max(0, 1 - Drag * delta);
        // Down is down in the world, also for particles that move with their object.
        Vector3 pull = new(0, -Gravity * delta, 0);
        if (!InWorld && Gravity != 0) pull = Vector3.Transform(pull, Quaternion.Conjugate(Transform.Rotation));
        for (var i = 0; i < Count; i++)
        {
            ref var p = ref particles[i];
            p.Age += delta;
            if (p.Age >= p.Life)
            {
                p = particles[--Count];
                i--;
                continue;
            }
            p.Velocity = p.Velocity * keep + pull;
            p.Position += p.Velocity * delta;
            p.Turn += p.Spin * delta;
        }
    }

    Particle New()
    {
        Vector3 way = Vector3.UnitZ, at = default;
        var round = Next() * MathF.Tau;
        switch (Shape)
        {
            case EmitterShape.Cone:
                var lean = MathF.Sqrt(Next()) * Angle * MathF.PI / 180;
                way = new(MathF.Sin(lean) * MathF.Cos(round), MathF.Sin(lean) * MathF.Sin(round), MathF.Cos(lean));
                at = new Vector3(MathF.Cos(round), MathF.Sin(round), 0) * ShapeSize.X * MathF.Sqrt(Next());
                break;
            case EmitterShape.Sphere:
                float z = Next() * 2 - 1, r = MathF.Sqrt(1 - z * z);
                way = new(r * MathF.Cos(round), r * MathF.Sin(round), z);
                at = way * ShapeSize.X * MathF.Cbrt(Next());
                break;
            case EmitterShape.Circle:
                way = new(MathF.Cos(round), 0, MathF.Sin(round));
                at = way * ShapeSize.X;
                break;
            case EmitterShape.Box:
                at = (new Vector3(Next(), Next(), Next()) - new Vector3(.5f)) * ShapeSize;
                break;
        }
        var p = new Particle
        {
            Position = at, Velocity = way * Between(Speed), Life = Between(Lifetime), Size = Between(Size),
            Turn = Between(Turn), Spin = Between(Spin), Color = Color,
        };
        if (!InWorld) return p;
        p.Position = Transform.ToWorld(at);
        p.Velocity = Vector3.TransformNormal(p.Velocity, Transform.LocalToWorld);
        p.Size *= Transform.WorldScale.X;
        return p;
    }

    void Measure()
    {
        if (Count == 0)
        {
            bounds = new(InWorld ? Transform.Position : default, default);
            return;
        }
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        float widest = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var p = ref particles[i];
            low = Vector3.Min(low, p.Position);
            high = Vector3.Max(high, p.Position);
            widest = Math.Max(widest, p.Size + p.Velocity.Length() * Math.Max(Facing == ParticleFacing.Flight ? Stretch : 0, TrailMaterial is null ? 0 : TrailTime));
        }
        bounds = Bounds.FromTo(low - new Vector3(widest), high + new Vector3(widest));
    }

    private protected override void Collect(Camera camera, DrawList list)
    {
        if (Count == 0 || !camera.Sees(Bounds, Object.Layer)) return;
        MarkSeen();
        mesh.Build(this, particles.AsSpan(0, Count), camera);
        var center = Bounds.Center;
        if (TrailMaterial.Exists()) list.Add(this, 1, TrailMaterial, SortingOrder, center);
        if (SharedMaterial is { IsDestroyed: false } m) list.Add(this, 0, m, SortingOrder, center);
    }

    private protected override void Draw(Painter painter, int part, Material material, ShaderPass pass) =>
        mesh.Draw(painter, part == 1, material, pass, Block);

    float Between(Vector2 range) => range.X + (range.Y - range.X) * Next();

    float Next()
    {
        random ^= random << 13;
        random ^= random >> 17;
        random ^= random << 5;
        return (random >> 8) / 16777216f;
    }
}
