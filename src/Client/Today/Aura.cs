namespace Today;

/// <summary>What the shaders show of a fighter's state: the flash of a hit, the end; and the soul rings and the beast of a hero.</summary>
sealed class Aura : Script
{
    const float SoulTime = 3;

    static readonly PropertyBlock block = new();
    static readonly Color struck = Color.Parse("F2CC85");

    readonly List<Renderer> skins = [];
    float hitUntil = -1, endsAt = float.MaxValue, endLength;
    SceneObject? soul;
    float soulUntil;
    bool glows;

    /// <param name="rest">Seconds without another one: many hits would make it flicker.</param>
    public void Flash(float rest)
    {
        if (Time.Now > hitUntil + rest) hitUntil = Time.Now + 0.09f;
    }

    public void Dissolve(float after, float length) => (endsAt, endLength) = (Time.Now + after, length);

    /// <summary>One ring round the feet for each year, coloured by age.</summary>
    public void AddRings(IReadOnlyList<int> years)
    {
        for (var i = 0; i < years.Count; i++)
        {
            if (Resources.Load<SceneObject>($"Effect/Eff_Hero_SoulRing_Preview_{SoulRingTool.GetSoulRingColorByYear(years[i])}") is not { } template) return;
            var ring = Objects.Copy(template, Transform);
            block.Clear();
            block.Set("_Radius", 0.6f + i * 0.12f);
            block.Set("_Height", 0.03f + i * 0.004f);
            ring.GetInChildren<Renderer>(true)?.SetBlock(block);
        }
    }

    /// <summary>The beast rises behind him, seen from the front of the arena, and sinks again.</summary>
    public void ShowSoul(int heroId)
    {
        if (soul == null && Cast.Soul(heroId) is { } made)
        {
            soul = made;
            if (Shader.Find("CharacterShader_Rim_Alpha") is { } shader) made.GetInChildren<SkinnedRenderer>()!.SharedMaterials = [new Material(shader)];
            made.Transform.LocalScale = new(0.8f);
        }
        if (soul == null) return;
        (soul.Transform.Position, soul.Transform.Rotation) = (Transform.Position + new Vector3(1.1f, 0.2f, -2), Transform.Rotation);
        soul.SetActive(true);
        soul.Get<AnimController>()?.Play("soul_loop");
        soulUntil = Time.Now + SoulTime;
    }

    public void HideSoul()
    {
        soulUntil = 0;
        soul.OrNull()?.SetActive(false);
    }

    // Before the rings come.
    protected override void OnCreate() => Object.AllInChildren(skins, true);

    protected override void OnDestroy() => Objects.Destroy(soul);

    protected override void OnLateUpdate()
    {
        if (soulUntil > 0 && Time.Now > soulUntil) HideSoul();
        bool isHit = Time.Now < hitUntil, ends = Time.Now > endsAt;
        if (!isHit && !glows && !ends) return;
        glows = isHit;
        foreach (var r in skins)
        {
            if (!r.Exists()) continue;
            r.GetBlock(block);
            block.Set("_HitGlow", isHit ? 2.5f : 1);
            block.Set("_HitColor", struck);
            if (ends) block.Set("_DissolveThreshold", Math.Clamp((Time.Now - endsAt) / endLength, 0, 1));
            r.SetBlock(block);
        }
    }
}
