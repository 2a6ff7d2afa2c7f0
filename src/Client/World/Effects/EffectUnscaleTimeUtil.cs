/// <summary>Lets an effect play on while the game rests.</summary>
public class EffectUnscaleTimeUtil : Script
{
    readonly List<ParticleSystem> allParticles = [];
    readonly List<AnimController> allAnimator = [];
    readonly List<ScrollUV> allScrollUV = [];

    /// <summary>
    /// Collecting first lets a caller use this before OnCreate has run. Parts destroyed since they
    /// were gathered are skipped.
    /// </summary>
    public void SetUnscaleTime(bool useUnscaledTime)
    {
        Collect();
        foreach (var particle in allParticles)
            if (particle != null) particle.UnscaledTime = useUnscaledTime;
        foreach (var animator in allAnimator)
            if (animator != null) animator.UnscaledTime = useUnscaledTime;
        foreach (var scroll in allScrollUV)
            if (scroll != null) scroll.useUnscaleTime = useUnscaledTime;
    }

    protected override void OnCreate() => Collect();
    /// <summary>
    /// Every deactivation returns the parts to game time, so unscaled time must be asked for again
    /// at the next use.
    /// </summary>
    protected override void OnDisable() => SetUnscaleTime(false);

    void Collect()
    {
        // One entry in any of the lists counts as gathered, so parts added to the effect later
        // aren't reached.
        if (allParticles.Count + allAnimator.Count + allScrollUV.Count > 0) return;
        Object.AllInChildren(allParticles, true);
        Object.AllInChildren(allAnimator, true);
        Object.AllInChildren(allScrollUV, true);
    }
}
