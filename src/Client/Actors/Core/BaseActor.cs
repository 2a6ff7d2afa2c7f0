using Engine;

/// <summary>What every visible character has: a model with named points, engines for effects, animations and delayed actions, and sounds.</summary>
public abstract class BaseActor : Script
{
    /// <summary>Row of "Model".</summary>
    protected internal Data? modelData;
    protected internal string baseModelName = "";
    /// <summary>Begins the names of the sound cues; the model's own name if empty.</summary>
    protected internal string soundModelName = "";
    protected internal SceneObject? mObject;
    protected internal SkinnedRenderer? bodyRenderer;
    public AnimController? mAnimator;
    protected internal OverrideController? mOverrideController;
    public AnimClipPath? animClips;
    public TitleManager? mTitleManager;
    public AudioSource? mAudio;
    protected internal AnimEngine? mAnimEngine;
    protected internal EffectEngine? mEffEngine;
    protected internal DelayActionEngine? mDelayActionEngine;
    protected internal DamageEffect? damageEffect;
    protected internal bool deadDissolution;

    /// <summary>Made when first asked for: most actors never show a number.</summary>
    public DamageEffect DamageEffect
    {
        get
        {
            if (damageEffect == null) damageEffect = Object.GetOrAdd<DamageEffect>();
            return damageEffect;
        }
    }

    public virtual SceneObject? GetModelRoot() => mObject;
    public virtual SkinnedRenderer? GetBodyRenderer() => bodyRenderer;
    public virtual int GetId() => 0;
    public virtual int GetTargetId() => -1;
    public virtual BaseActor? GetBaseTarget() => null;
    public virtual bool IsGodActor() => false;

    [Unbuilt] protected virtual void PlayActorCue(string animID) { }

    protected virtual void StopActorCue()
    {
        if (mAudio != null) mAudio.Stop();
    }

    public virtual void RecycleDynamicHit(SceneObject? obj) { }
    public virtual Transform? GetNearestDummyHit(BaseActor? attacker) => null;

    /// <summary>The actor's own transform if the model has no such point.</summary>
    [Unbuilt] public virtual Transform GetDummyByName(string dummyName) => Transform;

    /// <returns>Seconds that the clip takes.</returns>
    public virtual float PlayAnim(string animID, bool isForced, bool isFromEngine) => 0;
    public virtual void StopAnim() { }
    [Unbuilt] public virtual void SetActorObjectActive(bool active) { }

    [Unbuilt] public virtual void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) { }
    [Unbuilt]
    public virtual BaseAnim PlayAnimDelay(int id, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        new(this, id, true, delay);

    [Unbuilt] public string GetBaseModelName() => baseModelName;

    [Unbuilt] protected void InitEffEngine() { }
    [Unbuilt] protected void InitAnimEngine() { }
    [Unbuilt] protected void InitDelayActionEngine() { }

    [Unbuilt] public void AddEffectDelay(string name, float delay, ParamData? param) { }
    [Unbuilt] public BaseDelayAction AddDelayAction(float delayTime, BaseDelayAction.DelayActionCallback callback) => new(callback, delayTime);

    public void RemoveEff(string name) => mEffEngine?.Remove(name);
    public void BreakEffect(BreakType type) => mEffEngine?.Stop(type);
    public void StopAllEngineAnim() => mAnimEngine?.StopAll();

    /// <summary>The frame's step of effects, animations, delayed actions and numbers, in this order.</summary>
    [Unbuilt] protected void ProcessEngine(float delta) { }

    [Unbuilt] public void SetAnimatorDefaultCulling() { }
    [Unbuilt] public void SetAnimatorNotCulling() { }

    [Unbuilt] protected bool IsUseRimShader() => false;
    /// <summary>"r,g,b" or "r,g,b,a" from 0 to 1; anything else is opaque black.</summary>
    [Unbuilt] protected internal Color ParseColor(string? color) => new(0, 0, 0);

    public void StartDissolution(DissolutionEffect.DissolutionType type)
    {
        if (type == DissolutionEffect.DissolutionType.DEAD) StartDeadDissolution();
    }

    public void OnEndDissolution(DissolutionEffect.DissolutionType type)
    {
        if (type == DissolutionEffect.DissolutionType.DEAD) OnDeadDissolutionEnd();
    }

    public void StartDeadDissolution() => deadDissolution = true;

    public void OnDeadDissolutionEnd()
    {
        deadDissolution = false;
        SetActorObjectActive(false);
    }

    public bool IsInDeadDissolution() => deadDissolution;
}
