using BattleClientLib;

/// <summary>How one character shows in the world. Scripts, handlers and states know this one class; the rules stand in the <see cref="ActorSide"/>s behind it.</summary>
public abstract partial class Actor : RecordActor
{
    protected internal FsmManager fsmManager = null!;

    ActorPresence Presence => field ??= new(this);
    internal ActorHeadUp HeadUp => field ??= new(this);

    /// <summary>Goods have none.</summary>
    public FsmManager FsmManager => fsmManager;
    /// <summary>One of too many characters: nothing but the limit itself shows it again.</summary>
    public bool IsActorHideByLimit { get; protected internal set; }
    /// <summary>The local player's own. Heroes never are: their owner stands in a field of their own.</summary>
    [Unbuilt] public bool IsMyActor => false;

    public bool CanMove() => true;
    public virtual bool IsAlive() => !MapManager.Inst.IsDungeonMap() || mInfo.hp > 0;
    public virtual bool IsAlly(Actor target) => true;
    public virtual bool IsEnemy(Actor target) => false;

    // A life, in this order: bound to its record, built, stepped every frame, destroyed.
    [Unbuilt] public virtual void SetActorInfo(ActorInfo info) => mInfo = info;
    protected virtual void InitFSM() { }
    [Unbuilt] public virtual void StartFighting() { }
    [Unbuilt] public virtual void BuildActor() { }
    [Unbuilt] protected virtual void OnBuildActorFinish() => isCreatedActor = true;
    [Unbuilt] public virtual void Process(float deltaTime) { }
    protected virtual void ProcessCustomComponent() { }
    [Unbuilt] public void FsmUpdate(float deltaTime) { }
    public virtual void FsmAIUpdate() { }
    public virtual void ActorBornStart() => Presence.ActorBornStart();
    public virtual void Dead() => Presence.Dead();
    public virtual void OnDead() => Presence.OnDead();
    [Unbuilt] public virtual void OnDestroyActor() { }

    public override void SetActorObjectActive(bool active) => Presence.SetActorObjectActive(active);
    public virtual void SetActorActive(bool active) => Presence.SetActorActive(active);
    public virtual void SetActorActiveByLimit(bool active) => Presence.SetActorActiveByLimit(active);
    public void SetModelRootVisible(bool visible) => Presence.SetModelRootVisible(visible);
    public bool IsModelRootVisible() => Presence.IsModelRootVisible();

    public virtual void UpdateTitlePosition() => HeadUp.UpdateTitlePosition();
    public virtual void HideActorTitle() => HeadUp.HideActorTitle();
    public void UpdatePCActorName(string name) => HeadUp.UpdatePCActorName(name);
    public void ShowWorldEmoji(int id, bool isVanish) => HeadUp.ShowWorldEmoji(id, isVanish);
    public void HideWorldEmoji() => HeadUp.HideWorldEmoji();
    public void ShowWorldTitle(int id, bool isVanish) => HeadUp.ShowWorldTitle();
}
