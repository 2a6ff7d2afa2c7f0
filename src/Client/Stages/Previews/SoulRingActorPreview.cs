using CustomEventSystem;
using Engine;

/// <summary>Shows soul rings around the previewed hero, and a new one being absorbed.</summary>
/// <remarks>It asks the panel for the rings by event, and is answered by event.</remarks>
public class SoulRingActorPreview : Script
{
    const string RingName = "Eff_Hero_SoulRing_Preview_", MountName = RingName + "GD_";

    protected int mHeroId;
    protected bool isPlay, isSoulRingTab, isAbsSoulRing;
    protected BaseActor? mBaseActor;
    /// <summary>Carries the rings and moves them.</summary>
    protected BaseEffect? mountPoint;

    readonly List<BaseEffect> effList = [];

    /// <summary>Seconds in which an absorbed ring grows and rises.</summary>
    public float startTime = 0.5f;
    public float startScale = 0.9f;
    public float startPosY = 1.3f;
    /// <summary>Degrees.</summary>
    public Vector3 startRot = new(13, 3, 5);

    public bool IsSoulRingTab { set => isSoulRingTab = value; }
    /// <summary>The rings are shown after an absorption, whose end is told by event.</summary>
    public bool IsAbsSoulRing { set => isAbsSoulRing = value; }

    /// <param name="isPlay">Ask for the rings now, else once the soul is out.</param>
    public void InitSoulRing(int heroId, BaseActor? baseActor, bool isPlay)
    {
        ClearData();
        (mHeroId, mBaseActor, this.isPlay) = (heroId, baseActor, isPlay);
        EventManager.AddListener(EventConst.UI_PREVIEW_RELEASE_END_OPEN_BATTLESOULE_TITLE, OnPlayAnim);
        EventManager.AddListener(EventConst.UI_PREVIEW_SHOW_HERO_SOULRING, OnShowSoulRing);
        EventManager.AddListener(EventConst.UI_PREVIEW_SOULRING_CLEAR_EVENT, ClearEvent);
        if (isPlay) EventManager.Dispatch(EventConst.UI_PREVIEW_GET_HERO_SOULRING, heroId);
    }

    /// <param name="soulRingData">Slot and colour of each ring: "1,3|2,4|".</param>
    public void InitLookIntoSoulRing(int heroId, BaseActor? baseActor, string soulRingData)
    {
        if (heroId == mHeroId) return;
        ClearData();
        (mHeroId, mBaseActor) = (heroId, baseActor);
        OnShowSoulRing(soulRingData);
    }

    /// <param name="soulRingData">Its second part, after "|", is the ring's colour.</param>
    public void InitAbsorbSoulRing(int heroId, BaseActor? baseActor, string soulRingData)
    {
        if (heroId == mHeroId) return;
        EventManager.Dispatch(EventConst.UI_PREVIEW_SOULRING_CLEAR_EVENT);
        ClearData();
        mBaseActor = baseActor;
        if (soulRingData.Split('|') is not [_, var text, ..] || !Parse.TryInt(text, out var color))
        {
            EngineLog.Error($"A ring to absorb has no colour: {soulRingData}");
            return;
        }
        var ring = MakeRing(color);
        ring.Start();
        if (ring.Prefab == null) return;
        var shown = ring.Prefab.Transform;
        shown.ScaleTo(startScale, startTime);
        shown.MoveYTo(startPosY, startTime);
        shown.Rotate(startRot);
    }

    public void ClearData()
    {
        (mHeroId, mBaseActor) = (0, null);
        ClearEffects();
        EventManager.RemoveListener(EventConst.UI_PREVIEW_RELEASE_END_OPEN_BATTLESOULE_TITLE, OnPlayAnim);
        EventManager.RemoveListener(EventConst.UI_PREVIEW_SHOW_HERO_SOULRING, OnShowSoulRing);
        EventManager.RemoveListener(EventConst.UI_PREVIEW_SOULRING_CLEAR_EVENT, ClearEvent);
    }

    /// <summary>Shrinks the first active node of that name to nothing.</summary>
    public void SetEffectNodeScale(SceneObject? obj, string effName)
    {
        var node = GetNode(obj, effName);
        if (node != null) node.LocalScale = default;
    }

    /// <summary>The first active node of that name; the object itself may still rest.</summary>
    public Transform? GetNode(SceneObject? obj, string effName)
    {
        if (obj == null) return null;
        if (obj.Name == effName) return obj.Transform;
        foreach (var child in obj.Transform)
            if (child.Object.ActiveSelf && GetNode(child.Object, effName) is { } found) return found;
        return null;
    }

    protected override void OnDisable() => ClearData();

    // The soul is out: now the rings may come.
    void OnPlayAnim(object? evt)
    {
        if (isSoulRingTab) InitSoulRing(mHeroId, mBaseActor, true);
    }

    void ClearEvent(object? evt) => ClearData();

    void ClearEffects()
    {
        foreach (var ring in effList)
        {
            // Whoever gets the object next would go on growing.
            if (ring.Prefab != null) Tween.KillAll(ring.Prefab.Transform);
            ring.DestroyEffect();
        }
        effList.Clear();
        mountPoint?.DestroyEffect();
        mountPoint = null;
    }

    void OnShowSoulRing(object? evt)
    {
        if (!isPlay || evt is not string { Length: > 0 } text) return;
        ShowRings(text.Split('|'));
        // Who waits for it must not wait for ever, whatever was wrong with the rings.
        if (isAbsSoulRing) EventManager.Dispatch(EventConst.UI_PREVIEW_SOULRING_ANIM_COMPLETE);
    }

    void ShowRings(string[] entries)
    {
        var count = Math.Max(1, entries.Length - 1);
        if (mBaseActor == null) return;
        // Rings that are shown again take the place of the old ones.
        ClearEffects();
        mountPoint = EffectFactory.GetEffect(MountName + count, mBaseActor);
        if (mountPoint.Prefab == null) return;
        foreach (var entry in entries)
        {
            if (entry == "") continue;
            if (entry.Split(',') is not [var slot, var color, ..] || !Parse.TryInt(slot, out var place) || !Parse.TryInt(color, out var number))
            {
                EngineLog.Error($"Hero {mHeroId} has a broken soul ring: {entry}");
                return;
            }
            AddSoulRingEffEct(place, number);
        }
        mountPoint.Start();
        SoundManager.Inst.PlayCue($"UI_HH_{count}th");
    }

    void AddSoulRingEffEct(int slot, int soulRingColor)
    {
        var name = slot == 10 ? "hunhuan_guadian_10" : "hunhuan_guadian_0" + slot;
        var node = GetNode(mountPoint!.Prefab!.Object, name);
        if (node == null)
        {
            EngineLog.Error($"Hero {mHeroId} has a soul ring without a place: {slot}");
            return;
        }
        var ring = MakeRing(soulRingColor);
        if (ring.Prefab == null) return;
        ring.Prefab.Object.Get<EffectFade>().OrNull()?.FadeTo(0, 1);
        node.LocalScale = default;
        ring.Start();
        if (ring.Prefab == null) return;
        ring.Prefab.Transform.SetParent(node);
        ring.Prefab.Transform.ResetLocal();
    }

    BaseEffect MakeRing(int color)
    {
        var ring = EffectFactory.GetEffect(RingName + SoulRingEffectController.NameOf(color), mBaseActor!);
        effList.Add(ring);
        return ring;
    }
}
