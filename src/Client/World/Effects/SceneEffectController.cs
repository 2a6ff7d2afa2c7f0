/// <summary>Lets a group of decorative effects run only while the player is near.</summary>
public class SceneEffectController : Script
{
    const float Farthest = 10000;

    public bool isParticle;
    /// <summary>Added to the radius of the group.</summary>
    public int offset = 20;
    public bool isAni;
    public int aniOffSet = 20;
    /// <summary>Frames from one look to the next, at least 1.</summary>
    public int updateRate = 5;

    readonly List<ParticleSystem> particles = [];
    readonly List<ClipPlayer> anis = [];
    Vec2 centerPos = new(0, 0);
    /// <summary>0: nothing to switch.</summary>
    float r;

    /// <summary>Measures the group anew.</summary>
    public void OnEnterZone()
    {
        foreach (var player in Object.AllInChildren<ClipPlayer>())
            if (!anis.Contains(player)) anis.Add(player);
        var renderers = Object.AllInChildren<Renderer>();
        if (renderers.Count == 0) return;
        Vector3 min = new(Farthest), max = new(-Farthest);
        foreach (var renderer in renderers)
        {
            var bounds = renderer.Bounds;
            if (renderer.Object.Get<ParticleSystem>() is { } particle)
            {
                // What is off just now was found before.
                if (!particles.Contains(particle)) particles.Add(particle);
                bounds = new(renderer.Transform.Position, default);
            }
            (min, max) = (Vector3.Min(min, bounds.Min), Vector3.Max(max, bounds.Max));
        }
        r = new Vector2(max.X - min.X, max.Z - min.Z).Length() / 2;
        centerPos = new((min.X + max.X) / 2, (min.Z + max.Z) / 2);
    }

    protected override void OnStart() => OnEnterZone();

    protected override void OnUpdate()
    {
        if (Time.FrameCount % Math.Max(1, updateRate) != 0 || r == 0) return;
        var player = PLAYER.CurrentActor;
        if (player == null) return;
        var distance = Vec2.GetDistance(player.Position, centerPos);
        if (isParticle) SwitchParticles(distance <= r + offset);
        if (isAni) SwitchAnimations(distance <= r + aniOffSet);
    }

    // The first one speaks for all.
    void SwitchParticles(bool on)
    {
        if (particles.Count == 0 || particles[0].Object.ActiveSelf == on) return;
        foreach (var particle in particles) particle.Object.SetActive(on);
    }

    void SwitchAnimations(bool on)
    {
        if (anis.Count == 0 || anis[0].Animator.Enabled == on) return;
        foreach (var player in anis)
        {
            if (!on) player.Animator.Enabled = false;
            player.Enabled = on;
        }
    }
}
