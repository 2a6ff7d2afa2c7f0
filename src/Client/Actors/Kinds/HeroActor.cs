/*
 * Runs a hero in two modes, told apart by mInfo.isBattleMode, which decides the states it may
 * enter, its idle clip and how BuildActor fits it out. In battle it gets souls, weapon and hit
 * points, and Dead and later OnDead end its effects. In peace OnBuildActorFinish ties it to its
 * owner, after which the two share their hiding by limit. The tie runs both ways and
 * OnDestroyActor undoes the owner's half of it.
 */
using BattleClientLib;
using CustomEventSystem;
using Engine;
using ServerModels;
using ServerShared;

/// <summary>A hero, which fights for a player and in peace may walk beside its owner.</summary>
public class HeroActor : Fighter
{
    PCActor? owner;

    public BattleClientLib.HeroInfo heroInfo => (BattleClientLib.HeroInfo)mInfo;

    /// <summary>None for a hero without owner, or while the owner isn't in sight.</summary>
    public PCActor? Owner
    {
        get
        {
            // Looked up on demand and tried again at each read until the owner turns up. An ownUid
            // of 0 or less means no owner, so nothing is searched.
            if (owner == null && heroInfo.ownUid > 0) owner = CharacterManager.Inst.GetActorByUid(heroInfo.ownUid) as PCActor;
            return owner;
        }
    }

    public HeroModel? HeroModel { get; private set; }

    public override float Radius => HeroModel?.Radius ?? base.Radius;

    public int GetOwnerUid() => heroInfo.ownUid;

    public bool IsMyHero() => heroInfo.ownUid == PLAYER.uid;

    public override bool IsAlly(Actor target) => !IsEnemy(target);

    /// <summary>
    /// The uid goes along because Owner is null while the owner is out of sight.
    /// </summary>
    public override bool IsEnemy(Actor target) => Relations.IsEnemy(Owner, GetOwnerUid(), target);

    protected override void InitModelData()
    {
        HeroModel = HeroLibrary.GetHeroModel(mInfo.baseId);
        Model.ReadHeroCard();
        base.InitModelData();
    }

    protected override void InitFSM()
    {
        fsmManager = new(this);
        fsmManager.Add(FsmStateType.IDLE);
        // The mode is read only here, so a hero that changes mode later keeps the states it was
        // given.
        if (!mInfo.isBattleMode) fsmManager.Add(FsmStateType.RUN);
        else fsmManager.Add(FsmStateType.CHASE, FsmStateType.DEAD, FsmStateType.SKILL, FsmStateType.REAL_BODY_RESET_CLIENT, FsmStateType.RUN_IN_BATTLE);
        fsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    public override void FsmAIUpdate()
    {
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            case FsmStateType.BASE or FsmStateType.IDLE or FsmStateType.DEAD: break;
            case FsmStateType.RUN or FsmStateType.CHASE or FsmStateType.REAL_BODY_RESET_CLIENT or FsmStateType.RUN_IN_BATTLE:
                fsmManager.RestAfter(state);
                break;
            case FsmStateType.SKILL:
                // A skill state that keeps its clip isn't sent to rest here.
                if (state is not FsmSkillClientState { IsKeepSkillAnim: true }) fsmManager.RestAfter(state);
                break;
            default: StateRests.Report(state); break;
        }
    }

    public override void BindSkills()
    {
        foreach (var skill in HeroLibrary.GetHeroModel(mInfo.baseId)?.Skills ?? []) skillManager!.Add(skill, 1);
    }

    public override void BuildActor()
    {
        base.BuildActor();
        CreateActorModel();
        InitMotion();
        InitAudio();
        if (mInfo.isBattleMode)
        {
            CreateSoulModel();
            BindWeapon();
            GetHpFromPool();
            InitDungeonForward();
        }
        OnBuildActorFinish();
    }

    protected override void OnBuildActorFinish()
    {
        base.OnBuildActorFinish();
        if (mInfo.isBattleMode)
        {
            // A hero that is built with no life left, for instance after GetHpFromPool, goes
            // straight into its death.
            if (mInfo.hp == 0) Dead();
            return;
        }
        if (Owner == null) return;
        Owner.SetOwnHero(this);
        // An owner already hidden by the limit hides a hero that arrives later.
        if (Owner.IsActorHideByLimit) SetActorActiveByLimit(false);
    }

    public override void SetActorActiveByLimit(bool active)
    {
        // While the owner is hidden, a wish to show the hero only leaves it marked as hidden.
        if (active && Owner.OrNull() is { IsActorHideByLimit: true }) IsActorHideByLimit = true;
        else base.SetActorActiveByLimit(active);
    }

    public override void PlayIdleAnim(bool isSyncSoul) => PlayAnim(mInfo.isBattleMode ? "astd" : "std", false, true);

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        if (mInfo.isBattleMode) CheckRealBody(deltaTime);
        HeadUp.UpdateLifeBar();
    }

    public override void Dead()
    {
        // The death would go unseen if the model root were still hidden.
        if (!IsModelRootVisible()) SetModelRootVisible(true);
        fsmManager.SetNextFsmStateType(FsmStateType.DEAD, false, null);
        mEffEngine!.End(BreakType.Dead);
        HideTargetImage();
    }

    public override void OnDead()
    {
        mEffEngine!.End(BreakType.Dead);
        if (Owner != null && Owner.Info.uid == PLAYER.uid && CameraController.Inst.BattleCamera.InFollowHeroActor(this))
            EventManager.Dispatch(EventConst.CHANGE_BATTLE_PLAYER_FOCUS);
    }

    public override void OnDestroyActor()
    {
        base.OnDestroyActor();
        // Reads the field, not the property, so that no owner is looked up during the teardown. An
        // owner who has meanwhile taken another hero keeps that one.
        if (owner != null && owner.OwnHeroActor == this) owner.SetOwnHero(null);
    }
}
