/*
 * Leads a character from its record to its end: SetActorInfo ties it to an ActorInfo and starts
 * its parts, BuildActor and OnBuildActorFinish bring up the title and body, Process runs a frame,
 * and OnDestroyActor takes it all down. The record in mInfo is shared by nearly everything here,
 * so nothing else may run before it is set. Derived kinds override the virtual steps, while most
 * of the work is passed to helper objects.
 */
using BattleClientLib;

/// <summary>How one character shows in the world. Scripts, handlers and states know this one class; the rules stand in the <see cref="ActorSide"/>s behind it.</summary>
public abstract partial class Actor : MovingActor
{
    /// <summary>What the body does while its place moves.</summary>
    public enum RunType { Normal, RunStop }

    ActorPresence Presence => field ??= new(this);
    internal ActorHeadUp HeadUp => field ??= new(this);

    /// <summary>One of too many characters: nothing but the limit itself shows it again.</summary>
    public bool IsActorHideByLimit { get; protected internal set; }

    public bool CanMove() => true;
    /// <summary>
    /// Outside dungeon maps hit points don't count: an actor with 0 is alive there and dead in a
    /// dungeon.
    /// </summary>
    public virtual bool IsAlive() => !MapManager.Inst.IsDungeonMap() || mInfo.hp > 0;
    /// <summary>
    /// By default all are allies and none is an enemy; kinds that fight must override both.
    /// </summary>
    public virtual bool IsAlly(Actor target) => true;
    public virtual bool IsEnemy(Actor target) => false;

    // A life, in this order: bound to its record, built, stepped every frame, destroyed.
    public virtual void SetActorInfo(ActorInfo info)
    {
        // Comes first, as the steps below read the record.
        mInfo = info;
        isCreatedActor = false;
        BindPosition(true, false);
        Model.InitHeroClientData();
        InitModelData();
        InitFSM();
        InitAnimEngine();
        InitEffEngine();
        InitDelayActionEngine();
        StartFighting();
        Facing.SetForwardImmediate(mInfo.lookAngle);
    }
    protected virtual void InitFSM() { }
    public virtual void StartFighting() => Targets.ReadAttackRange();

    public virtual void BuildActor()
    {
        HeadUp.CreateTitleManager();
        SetActorActive(mInfo.isVisable);
    }

    protected virtual void OnBuildActorFinish()
    {
        // Set before the rest, so that whatever asks during these steps finds the actor built.
        isCreatedActor = true;
        Clips.PlaySaved();
        UpdateTitlePosition();
        // Must come before InitSoulRingEffect, which is there to set up what is found here.
        soulRingEffCtrl = Object.Get<SoulRingEffectController>();
        InitSoulRingEffect();
    }

    public virtual void Process(float deltaTime)
    {
        // The position is taken over before states and engines run, so they work with this frame's
        // place.
        BindPosition(false, false);
        FsmUpdate(deltaTime);
        Clips.CheckShown();
        Facing.ProcessForward();
        ProcessEngine(deltaTime);
        Pick.UpdateColliderForward();
        ProcessCustomComponent();
        // Targets matter in battle alone; what must run at other times belongs above this line.
        if (!mInfo.isBattleMode) return;
        if (needAutoSearchTarget) CheckTargetDistance(deltaTime);
        // Stands after the search, so a dead target is dropped in the same frame. It relies on
        // IsAlive, which by default holds outside dungeon maps.
        if (curTarget != null && !curTarget.IsAlive()) curTarget = null;
    }

    /// <summary>
    /// Runs each frame, in battle or not; kinds put their own steps here.
    /// </summary>
    protected virtual void ProcessCustomComponent() { }

    public void FsmUpdate(float deltaTime)
    {
        // InitFSM is empty by default, so an actor may have no state machine.
        if (fsmManager == null) return;
        // The actor's own decisions are asked for just while BASE is the next state, and before
        // Update, which can then act on them in the same frame.
        if (fsmManager.NextStateType == FsmStateType.BASE) FsmAIUpdate();
        fsmManager.Update(deltaTime);
    }

    public virtual void FsmAIUpdate() { }
    public virtual void ActorBornStart() => Presence.ActorBornStart();
    public virtual void Dead() => Presence.Dead();
    public virtual void OnDead() => Presence.OnDead();
    public virtual void OnDestroyActor()
    {
        StopActorCue();
        // The panel is switched off just when it shows this actor; otherwise it is left alone.
        if (targetHudVisible) hubController?.SetDisable();
        HeadUp.Destroy();
        Presence.EndEffects();
        // Last, so that title and effects are taken down while the object still exists.
        Objects.Destroy(Object);
    }

    protected override void OnDisable() => Clips.OnHidden();

    public override void SetActorObjectActive(bool active) => Presence.SetActorObjectActive(active);
    public virtual void SetActorActive(bool active) => Presence.SetActorActive(active);
    public virtual void SetActorActiveByLimit(bool active) => Presence.SetActorActiveByLimit(active);
    public void SetModelRootVisible(bool visible) => Presence.SetModelRootVisible(visible);
    public bool IsModelRootVisible() => Presence.IsModelRootVisible();

    public override void UpdateTitlePosition() => HeadUp.UpdateTitlePosition();
    public virtual void HideActorTitle() => HeadUp.HideActorTitle();
    public void UpdatePCActorName(string name) => HeadUp.UpdatePCActorName(name);
    public void ShowWorldEmoji(int id, bool isVanish) => HeadUp.ShowWorldEmoji(id, isVanish);
    /// <summary>As the others see it who stand there. The own figure is led through the state for it.</summary>
    public void Bow()
    {
        // Asked twice: before the bow, and again when the clip ends. The figure may have begun to
        // walk meanwhile, and the idle clip would then replace its walk.
        bool IsStanding() => FsmManager.CurFsmState.FsmStateType == BattleClientLib.FsmStateType.IDLE;
        if (IsMyActor || !IsStanding()) return;
        // Nothing is given for a bow that is broken off, so the clip that broke it plays on.
        PlayAnimDelay("collect", 0, null, () => { if (IsStanding()) PlayIdleAnim(true); }, null);
    }
    public void HideWorldEmoji() => HeadUp.HideWorldEmoji();
    public void ShowWorldTitle(int id, bool isVanish) => HeadUp.ShowWorldTitle();
}
