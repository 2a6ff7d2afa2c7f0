using Engine;

/// <summary>The coloured rings around a fighter: shown by skills in battle, and on request in the world.</summary>
public class SoulRingEffectController : Script
{
    const string RingName = "Eff_Hero_SoulRing_Preview_";

    /// <summary>Effect names for 1 to 10 rings.</summary>
    public string[] soulRingEffArr = NoNames();

    /// <summary>Sound cues for 1 to 10 rings.</summary>
    public string[] soulRingEffSoundArr = NoNames();

    Actor? owner;
    RingSet? skill1Effect, skillBodyEffect, worldEffect;

    public void InitSoulRingEffect(Actor actor, int[]? colors)
    {
        owner = actor;
        if (colors is not { Length: > 0 }) return;
        Build(ref skill1Effect, colors.AsSpan(0, 1), Vector3.One);
        Build(ref skillBodyEffect, colors, Vector3.One);
    }

    public void PlayEffectSkill1(bool isStart) => Play(skill1Effect, isStart, true);

    public void PlayEffectSoulActor(bool isStart) => Play(skillBodyEffect, isStart, true);

    public void InitWorldSoulRingEffect(Actor actor, int[]? colors)
    {
        owner = actor;
        if (colors is { Length: > 0 }) Build(ref worldEffect, colors, new(0.5f, 0.85f, 0.5f));
    }

    /// <summary>Others' rings are silent.</summary>
    public void PlayWorldEffectSoulActor(bool isStart) => Play(worldEffect, isStart, isStart && owner != null && owner.IsMyActor);

    public Transform? GetNode(SceneObject obj, string effName)
    {
        foreach (var node in obj.AllInChildren<Transform>(true))
            if (node.Name == effName) return node;
        return null;
    }

    /// <param name="soulRingColor">The number of the colour, perhaps with the mark of a channel behind it.</param>
    public BaseEffect AddSoulRingEffect(string soulRingColor, string nodeName, SceneObject baseEffectObj)
    {
        var ring = EffectFactory.GetEffect(RingName + soulRingColor, owner!);
        ring.Start();
        if (ring.Prefab == null) return ring;
        ring.Prefab.Transform.SetParent(GetNode(baseEffectObj, nodeName));
        ring.Prefab.Transform.ResetLocal();
        return ring;
    }

    void Build(ref RingSet? set, ReadOnlySpan<int> colors, Vector3 scale)
    {
        if (colors.Length > soulRingEffArr.Length) colors = colors[..soulRingEffArr.Length];
        if (set != null && set.Count != colors.Length)
        {
            set.Destroy();
            set = null;
        }
        set ??= new(this, owner!, soulRingEffArr[colors.Length - 1], colors.Length);
        for (var i = 0; i < colors.Length; i++) set.SetRing(i, NameOf(colors[i]));
        set.Attach(scale);
    }

    /// <summary>The colour as effects are named after it on this channel.</summary>
    internal static string NameOf(int color) => SDKUtil.Inst.OrNull()?.IsChannel((int)SDKChannelEnum.HW) == true ? color + "_HW" : color.ToString();

    static string[] NoNames() => ["", "", "", "", "", "", "", "", "", ""];

    void Play(RingSet? set, bool isStart, bool isHeard)
    {
        if (set == null) return;
        set.Show(isStart);
        if (isHeard && owner != null) SoundManager.Inst.PlayActorCue(soulRingEffSoundArr[set.Count - 1], owner.mAudio);
    }
}
