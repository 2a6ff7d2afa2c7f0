/*
 * Gives characters their model, animator and sounds, and queues what is to happen later in three
 * engines. The Init methods create the engines, and ProcessEngine has to be called with the
 * frame's time to move them on. Queuing an animation, effect or delayed action needs its engine to
 * exist already, whereas removing, stopping and stepping do nothing without one. Most virtual
 * methods give neutral answers here for subclasses to replace. PlayClip is the direct way to play,
 * past the animation engine.
 */
using Engine;

/// <summary>What every visible character has: a model with named points, engines for effects, animations and delayed actions, and sounds.</summary>
public abstract class BaseActor : Script
{
    /// <summary>Row of "Model".</summary>
    protected internal Data? modelData;
    /// <summary>
    /// Filled by GetBaseModelName when first needed and kept from then on: a later change of
    /// modelData has no effect on it unless it is emptied.
    /// </summary>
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
    /// <summary>
    /// True from StartDeadDissolution to OnDeadDissolutionEnd.
    /// </summary>
    protected internal bool deadDissolution;
    /// <summary>Named points of the model that were asked for.</summary>
    protected internal Dictionary<string, Transform>? mDummy;

    /// <summary>Made when first asked for: most actors never show a number.</summary>
    public DamageEffect DamageEffect
    {
        get
        {
            // Anyone who only wants to know whether there is one has to read the field, as
            // ProcessEngine does; reading the property adds the component.
            if (damageEffect == null) damageEffect = Object.GetOrAdd<DamageEffect>();
            return damageEffect;
        }
    }

    public virtual SceneObject? GetModelRoot() => mObject;
    public virtual SkinnedRenderer? GetBodyRenderer() => bodyRenderer;
    public virtual int GetId() => 0;
    /// <summary>
    /// Differs from the default id of 0, so a figure without a target doesn't seem to aim at one
    /// that has no id of its own.
    /// </summary>
    public virtual int GetTargetId() => -1;
    public virtual BaseActor? GetBaseTarget() => null;
    public virtual bool IsGodActor() => false;

    /// <summary>
    /// The cue's name is joined with an underscore: sound name "wolf" and animation "run" play
    /// "wolf_run".
    /// </summary>
    protected virtual void PlayActorCue(string animID) =>
        SoundManager.Inst.PlayActorCue($"{(soundModelName == "" ? GetBaseModelName() : soundModelName)}_{animID}", mAudio);

    protected virtual void StopActorCue()
    {
        if (mAudio != null) mAudio.Stop();
    }

    public virtual void RecycleDynamicHit(SceneObject? obj) { }
    public virtual Transform? GetNearestDummyHit(BaseActor? attacker) => null;

    /// <summary>The actor's own transform if the model has no such point.</summary>
    public virtual Transform GetDummyByName(string dummyName)
    {
        mDummy ??= [];
        // A remembered point that has become null, as after a change of model, is looked up again
        // and replaced.
        if (!mDummy.TryGetValue(dummyName, out var point) || point == null) mDummy[dummyName] = point = IMCUtil.GetChild(dummyName, Transform);
        return point;
    }

    /// <returns>Seconds that the clip takes.</returns>
    public virtual float PlayAnim(string animID, bool isForced, bool isFromEngine) => 0;
    public virtual void StopAnim() { }
    public virtual void SetActorObjectActive(bool active)
    {
        if (mObject != null && mObject.ActiveInHierarchy != active) mObject.SetActive(active);
    }

    /// <summary>For figures that play one clip at a time. Who plays it already goes on: a forced call only wants to know the length.</summary>
    /// <returns>Seconds; 0 if nobody sees it.</returns>
    protected float PlayClip(string animID, ref string current, bool isForced)
    {
        // Returns 0 for an unforced repeat, and also for any call, forced or not, while the
        // animator is missing or inactive.
        if (animID == current && !isForced || mAnimator == null || !mAnimator.Object.ActiveInHierarchy) return 0;
        // A clip that isn't found counts as 0 seconds, but the cross-fade below is still started.
        // The override controller has to be set by now.
        var length = mOverrideController![animID].OrNull()?.Length ?? 0;
        mAnimator.Enabled = true;
        // The animator is switched on before this, so a forced repeat also wakes a disabled one
        // without starting the clip over.
        if (animID == current) return length;
        mAnimator.CrossFade(animID, ActorClips.FadeShare);
        PlayActorCue(animID);
        // The caller owns this name. It changes only when a clip really begins, so a call made
        // while the figure was hidden doesn't block the same clip later.
        current = animID;
        return length;
    }

    /// <summary>
    /// An ID of 0 counts as not found: the error is logged, nothing is queued, and none of the
    /// callbacks will come.
    /// </summary>
    public virtual void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        var anim = new BaseAnim(this, GetBaseModelName(), name, true, delay);
        if (anim.Info is { ID: not 0 }) Queue(anim, start, done, breakDone);
        else EngineLog.Error($"创建动画失败! 模型名：{GetBaseModelName()}  动画：{name}");
    }

    /// <summary>
    /// The animation is returned even if its row is missing; then it was never queued, and its
    /// callbacks won't come either.
    /// </summary>
    public virtual BaseAnim PlayAnimDelay(int id, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        var anim = new BaseAnim(this, id, true, delay);
        // The table has told of a missing row already.
        if (anim.Info != null) Queue(anim, start, done, breakDone);
        return anim;
    }

    /// <summary>
    /// Gives an empty string as long as neither the name nor the model row is set.
    /// </summary>
    public string GetBaseModelName()
    {
        if (baseModelName == "" && modelData != null) baseModelName = modelData.GetString("base_model");
        return baseModelName;
    }

    protected void InitEffEngine()
    {
        mEffEngine = new();
        mEffEngine.SetCaster(this);
        mEffEngine.Init();
    }

    protected void InitAnimEngine()
    {
        mAnimEngine = new();
        mAnimEngine.Init();
        mAnimEngine.SetCaster(this);
    }

    protected void InitDelayActionEngine()
    {
        mDelayActionEngine = new();
        mDelayActionEngine.Init();
        mDelayActionEngine.SetCaster(this);
    }

    public void AddEffectDelay(string name, float delay, ParamData? param)
    {
        // The effect is dropped, not put off: nothing is queued, and the caller isn't told.
        if (SettingConfig.IsDarken && SettingConfig.DarkenEffectHiden) return;
        var effect = EffectFactory.GetEffect(name);
        effect.DynamicDelay = delay;
        effect.Init(name);
        effect.SetCaster(this);
        effect.Param = param;
        mEffEngine!.AddEff(effect);
    }

    /// <summary>
    /// The returned action is the very one that was queued, so the caller can keep hold of it.
    /// </summary>
    public BaseDelayAction AddDelayAction(float delayTime, BaseDelayAction.DelayActionCallback callback)
    {
        var action = new BaseDelayAction(callback, delayTime);
        mDelayActionEngine!.AddAction(action);
        return action;
    }

    public void RemoveEff(string name) => mEffEngine?.Remove(name);
    public void BreakEffect(BreakType type) => mEffEngine?.Stop(type);
    public void StopAllEngineAnim() => mAnimEngine?.StopAll();

    /// <summary>The frame's step of effects, animations, delayed actions and numbers, in this order.</summary>
    protected void ProcessEngine(float delta)
    {
        mEffEngine?.Process(delta);
        mAnimEngine?.Process(delta);
        mDelayActionEngine?.Process(delta);
        // Reads the field, since the property would create the component for every actor in its
        // first frame.
        if (damageEffect != null) damageEffect.Process(delta);
    }

    public void SetAnimatorDefaultCulling() => SetCulling(Culling.StateOnlyOffScreen);
    public void SetAnimatorNotCulling() => SetCulling(Culling.Always);

    /// <summary>
    /// What counts is that the column has a value, not which one.
    /// </summary>
    protected bool IsUseRimShader() => modelData?.Get("RimColor") != null;

    /// <summary>"r,g,b" or "r,g,b,a" from 0 to 1; anything else is opaque black.</summary>
    protected internal Color ParseColor(string? color)
    {
        var parts = string.IsNullOrEmpty(color) ? [] : color.Split(',');
        if (parts.Length is not (3 or 4)) return new(0, 0, 0);
        return new(IMCUtil.ToFloat(parts[0]), IMCUtil.ToFloat(parts[1]), IMCUtil.ToFloat(parts[2]), parts.Length == 4 ? IMCUtil.ToFloat(parts[3]) : 1);
    }

    /// <summary>
    /// Only DEAD is acted on, here and at the end; other types are ignored.
    /// </summary>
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
        // Goes through the virtual method, so a subclass with rules of its own for hiding applies
        // them here too.
        SetActorObjectActive(false);
    }

    public bool IsInDeadDissolution() => deadDissolution;

    /// <summary>
    /// The callbacks are attached before the engine gets the animation, so they are in place
    /// whenever it starts.
    /// </summary>
    void Queue(BaseAnim anim, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        (anim.OnAnimStart, anim.OnCasterAnimDone, anim.OnBreakDone) = (start, done, breakDone);
        mAnimEngine!.AddAnim(anim);
    }

    void SetCulling(Culling culling)
    {
        if (mAnimator != null) mAnimator.Culling = culling;
    }
}
