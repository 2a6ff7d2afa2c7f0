using Engine;

/// <summary>Some rings on a common ground that moves them.</summary>
sealed class RingSet(SoulRingEffectController controller, Actor owner, string name, int count)
{
    // Seconds: the rings stand, then they fade.
    const float Stay = 0.73f, Fade = 0.2f;

    readonly BaseEffect ground = EffectFactory.GetEffect(name, owner);
    readonly BaseEffect?[] rings = new BaseEffect?[count];
    readonly string[] colors = new string[count];
    readonly EffectFade?[] fades = new EffectFade?[count];

    public int Count => count;

    public void SetRing(int i, string color)
    {
        if (ground.Prefab == null || colors[i] == color && rings[i]?.Prefab != null) return;
        rings[i]?.DestroyEffect();
        var ring = controller.AddSoulRingEffect(color, i < 9 ? "Eff_hunhuan_guadian2_0" + (i + 1) : "Eff_hunhuan_guadian2_10", ground.Prefab.Object);
        (rings[i], colors[i], fades[i]) = (ring, color, ring.Prefab.OrNull()?.Object.Get<EffectFade>());
    }

    /// <summary>Round the fighter, hidden until it is played.</summary>
    public void Attach(Vector3 scale)
    {
        ground.Start();
        if (ground.Prefab == null) return;
        ground.Prefab.Transform.SetParent(owner.Transform);
        ground.Prefab.Transform.LocalScale = scale;
        ground.Prefab.SetActive(false);
    }

    public void Show(bool isStart)
    {
        if (ground.Prefab == null) return;
        // What is shown already begins anew.
        if (isStart) ground.Prefab.SetActive(false);
        ground.Prefab.SetActive(isStart);
        if (!ground.Prefab.Object.ActiveInHierarchy) return;
        foreach (var fade in fades)
        {
            if (fade == null) continue;
            // None where a ground has no place for this ring: it lies in the scene then.
            var place = fade.Transform.Parent;
            if (place != null) place.LocalScale = default;
            fade.SetEffectOpacity(1);
            fade.FadeTo(Stay, Fade, 0);
        }
    }

    /// <summary>The rings first: they would go to the pool inside their ground.</summary>
    public void Destroy()
    {
        foreach (var ring in rings) ring?.DestroyEffect();
        ground.DestroyEffect();
    }
}
