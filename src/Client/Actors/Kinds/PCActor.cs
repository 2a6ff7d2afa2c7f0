/*
 * Runs a player's character in three settings: battle, the open world and the barrack, where it
 * waits hidden for its birth state. InitFSM and BuildActor read the setting from the info and give
 * it the states, souls, titles or light that go with it. Much applies only to the local player's
 * own character, such as camera, light and step sounds. SetupMovement also ignores orders for it
 * that would disturb its steering or repeat steps kept in syncedPath. Outside battles a hero may
 * be tied to it, which is hidden and shown along with it.
 */
using System.Collections;
using Battle;
using BattleClientLib;
using CustomEventSystem;
using ServerModels;
using ServerShared;

/// <summary>A player's character: the local player's own or somebody else's.</summary>
public class PCActor : Fighter
{
    /// <summary>For scripts only.</summary>
    public bool isDownButtonSkill;

    readonly SyncedPath syncedPath = new();
    /// <summary>
    /// One wait of two seconds, used again for each showing of the rings.
    /// </summary>
    readonly Seconds ringsTime = new(2);
    /// <summary>
    /// Filled anew for each event, so a listener that wants to keep the values must copy them.
    /// </summary>
    List<int>? eventTempList;
    /// <summary>
    /// Only the local player's own character outside battle and barrack gets one; elsewhere it is
    /// null and the light methods do nothing.
    /// </summary>
    RoleLight? roleLight;
    /// <summary>
    /// True from the showing of the rings until HideRings, whichever of its two callers comes
    /// first.
    /// </summary>
    bool showsRings;

    public PlayerInfo playerInfo => (PlayerInfo)mInfo;

    public HeroModel? HeroModel { get; private set; }

    /// <summary>The hero that walks beside the character outside battles.</summary>
    public HeroActor? OwnHeroActor { get; private set; }

    public override float Radius => HeroModel?.Radius ?? base.Radius;

    public void SetOwnHero(HeroActor? actor) => OwnHeroActor = actor;

    public void InitSelfPlayerCamera()
    {
        // Only the character of the local player may take the camera, and not in the barrack.
        if (PLAYER.CurrentActorInfo?.uid == mInfo.uid && !playerInfo.isBarrackMode) InitM3Camera();
    }

    protected void InitM3Camera()
    {
        var camera = CameraController.Inst.OrNull()?.CurCamera;
        if (camera != null) camera.Init(Transform);
    }

    /// <summary>Lights the character as the scene wants it.</summary>
    public void SetRoleLightCfg()
    {
        // Each return from here on leaves the light as it was: no light, no scene, no row, no
        // colour, or a colour with fewer than three parts.
        if (roleLight == null || MapManager.Inst.GetCurSceneName() is not { } scene) return;
        if (DataListManager.Inst.GetData("SceneConfig", scene) is not { } row || row.Get("RoleLight_Color") is not { } color) return;
        if (color.Split(',') is not [var r, var g, var b, ..]) return;
        roleLight.InitLight(row.GetFloat("RoleLight_Y"), row.GetFloat("RoleLight_Intensity"), row.GetFloat("RoleLight_Range"),
            new(IMCUtil.ToFloat(r), IMCUtil.ToFloat(g), IMCUtil.ToFloat(b)));
    }

    public void SetTaskRoleLight()
    {
        if (roleLight != null) roleLight.ChangeLight(4, 7);
    }

    public void SetNormalRoleLight()
    {
        if (roleLight != null) roleLight.ChangeToNormal();
    }

    public void PlayPoseAnim()
    {
        if (!mInfo.IsAdultSoul) return;
        if (soulActor1 != null) soulActor1.PlayPoseAnim();
        if (soulActor2 != null) soulActor2.PlayPoseAnim();
    }

    /// <summary>Remembers a position that went to the server, so that its echo moves nobody.</summary>
    public void SaveSyncPath(float x, float y) => syncedPath.Save(x, y);

    public void ClearSyncPath() => syncedPath.Clear();

    /// <summary>Tells the interface that a skill of the player's side starts or ends.</summary>
    public void SetUISkillMask(bool isShow, int baseId, bool isHero)
    {
        eventTempList ??= [];
        eventTempList.Clear();
        // Of the characters only the player's own base id is reported, while heroes pass without
        // this test.
        if (!isHero && baseId != PLAYER.CurrentActorInfo?.baseId) return;
        eventTempList.Add(baseId);
        // The second number tells the kind: hero 12 sends 12 and 0, character 12 sends 12 and 1.
        eventTempList.Add(isHero ? 0 : 1);
        EventManager.Dispatch(isShow ? EventConst.UI_HERO_START_SKILL : EventConst.UI_HERO_END_SKILL, eventTempList);
    }

    /// <param name="colors">One for each ring.</param>
    public void ShowSoulRingEffect(int[]? colors)
    {
        // On an inactive object the routine that hides the rings wouldn't run.
        if (soulRingEffCtrl == null || !Object.ActiveInHierarchy) return;
        soulRingEffCtrl.InitWorldSoulRingEffect(this, colors);
        soulRingEffCtrl.PlayWorldEffectSoulActor(true);
        showsRings = true;
        // The running wait is stopped first, so that a second call after 1.5 seconds hides the
        // rings at 3.5 and not at 2.
        Stop(nameof(DelayHideSoulRingEffect));
        Run(nameof(DelayHideSoulRingEffect));
    }

    public void SetPlayerWalkStraight(int genId, float x, float y)
    {
        // Without full auto attack the order is dropped. The state gets the goal and genId
        // together as one value.
        if (PlayerAutoAttack.Inst.IsUseAutoAllSkill())
            fsmManager.SetNextFsmStateType(FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT, true, CShapeCustomExtend.Tuple.Create(new Vec2(x, y), genId));
    }

    public override bool IsAlly(Actor target) => !IsEnemy(target);

    public override bool IsEnemy(Actor target) => Relations.IsEnemy(this, mInfo.uid, target);

    public override void SetActorInfo(ActorInfo info)
    {
        base.SetActorInfo(info);
        // Follows the base call, because it compares the uid of the info just set.
        InitSelfPlayerCamera();
    }

    protected override void InitModelData()
    {
        // Does its own loading in place of the base method, which isn't called.
        HeroModel = HeroLibrary.GetHeroModel(mInfo.baseId);
        var looks = Model.ReadHeroCard();
        modelData = Rows.Need("Model", mInfo.modelId);
        // The sounds come from the base model unless a god is worn whose card has GodSound. With
        // godId 0 they always do; with godId 3 and GodSound true the name stays untouched.
        if (modelData != null && (mInfo.godId < 1 || looks?.GetBoolean("GodSound") != true)) soundModelName = modelData.GetString("base_model");
        InitModelType();
    }

    protected override void InitFSM()
    {
        fsmManager = new(this);
        fsmManager.Add(FsmStateType.IDLE, FsmStateType.RUN);
        // Rising, falling, collecting and transforming exist only outside battle, chasing, skills
        // and death only within it.
        if (mInfo.isBattleMode) fsmManager.Add(FsmStateType.CHASE, FsmStateType.SKILL, FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT, FsmStateType.DEAD);
        else fsmManager.Add(FsmStateType.RISE, FsmStateType.FALL, FsmStateType.COLLECT, FsmStateType.PC_TRANFOR);
        if (playerInfo.isBarrackMode) fsmManager.Add(FsmStateType.PC_BORN, FsmStateType.PC_POSE);
        fsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    public override void FsmAIUpdate()
    {
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            case FsmStateType.BASE or FsmStateType.IDLE or FsmStateType.DEAD or FsmStateType.RISE or FsmStateType.FALL or FsmStateType.COLLECT: break;
            case FsmStateType.RUN or FsmStateType.SKILL or FsmStateType.CHASE or FsmStateType.PC_BORN or FsmStateType.PC_POSE:
            case FsmStateType.REAL_BODY_RESET_CLIENT or FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT or FsmStateType.PC_TRANFOR:
                fsmManager.RestAfter(state);
                break;
            default: StateRests.Report(state); break;
        }
    }

    public override void BindSkills()
    {
        // The skills take the character's own level, where a hero's are bound at level 1.
        foreach (var skill in HeroModel?.Skills ?? []) skillManager!.Add(skill, mInfo.level);
    }

    public override void BuildActor()
    {
        base.BuildActor();
        CreateActorModel();
        InitAudio();
        InitMotion();
        if (mInfo.isBattleMode)
        {
            CreateSoulModel();
            BindWeapon();
            InitDungeonForward();
        }
        OnBuildActorFinish();
        // Decided by the map and not by the battle mode: in a dungeon the hit points come from the
        // pool, elsewhere the character wears its titles.
        if (MapManager.Inst.IsDungeonMap()) GetHpFromPool();
        else if (mTitleManager != null)
        {
            mTitleManager.CreateTitle(TitleType.Title_PC);
            mTitleManager.CreateTitle(TitleType.Title_PCTitle);
        }
    }

    protected override void InitDungeonForward()
    {
        base.InitDungeonForward();
        Targets.FaceDungeon();
    }

    protected override void OnBuildActorFinish()
    {
        base.OnBuildActorFinish();
        if (playerInfo.isBarrackMode)
        {
            // Hidden and lifted 1000 up, so that nothing shows before the birth state takes over.
            SetActorObjectActive(false);
            UpdatePositionY(1000);
            fsmManager.SetNextFsmStateType(FsmStateType.PC_BORN, true, null);
        }
        else if (IsMyActor && !mInfo.isBattleMode)
        {
            // If the prefab can't be made the field stays null, and SetRoleLightCfg returns at
            // once.
            roleLight = OBJ.CreateObject("Character/BasePrefab/RoleLight", Transform, true).OrNull()?.Get<RoleLight>();
            SetRoleLightCfg();
        }
        if (IsMyActor) BindAnimationEvent();
    }

    public override void SetActorActiveByLimit(bool active)
    {
        // Comes first, because the hero reads its owner's IsActorHideByLimit before it agrees to
        // be shown.
        base.SetActorActiveByLimit(active);
        // Hiding always takes the hero along; showing does so only if the hero itself is wanted.
        if (OwnHeroActor != null && (!active || !ShownPlayers.IsUnwanted(OwnHeroActor.Info))) OwnHeroActor.SetActorActiveByLimit(active);
    }

    /// <summary>The player's own character doesn't listen while it is steered here, nor to the echo of its own steps.</summary>
    public override void SetupMovement(float posX, float posY, float destX, float destY)
    {
        // Any one reason is enough: the joystick, a path found by the client, or a goal that this
        // client has sent itself.
        if (IsMyActor && (PLAYER.IsUsingJoystick || PLAYER.isFindPathInClient || syncedPath.Contains(destX, destY))) return;
        base.SetupMovement(posX, posY, destX, destY);
    }

    protected override void ForwardToTarget()
    {
        base.ForwardToTarget();
        // The view turns with the character only when the local player's own one faces a target.
        if (IsMyActor && curTarget != null) CameraController.Inst.BattleCamera.SetCameraForward(curTarget.ViewPos);
    }

    // Its own steps come from the clips.
    protected override void PlayActorCue(string animID)
    {
        // Run clips of the player's own character are left out, as BindAnimationEvent puts the
        // steps into the clips and both would sound together.
        if (animID is not ("run" or "arun") || !IsMyActor) base.PlayActorCue(animID);
    }

    public override void PlayIdleAnim(bool isSyncSoul) => PlayAnim(mInfo.isBattleMode ? "astd" : "std", false, isSyncSoul);

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        HeadUp.UpdateLifeBar();
    }

    protected override void ProcessCustomComponent()
    {
        if (hubController is { enabled: true }) hubController.Process();
    }

    // A dead character stays in sight.
    public override void OnDead() { }

    public override void OnDestroyActor()
    {
        // Read before the base call, since the teardown may change the answer.
        var isMine = IsMyActor;
        base.OnDestroyActor();
        if (isMine) QualityManager.SwitchToDefaultFps();
    }

    // The routine that hides the rings ends with the object's activity.
    protected override void OnDisable()
    {
        base.OnDisable();
        HideRings();
    }

    IEnumerator DelayHideSoulRingEffect()
    {
        yield return ringsTime;
        HideRings();
    }

    void HideRings()
    {
        if (!showsRings) return;
        // Cleared at once, so that the routine and OnDisable can both call without hiding twice.
        showsRings = false;
        if (soulRingEffCtrl != null) soulRingEffCtrl.PlayWorldEffectSoulActor(false);
    }

    // All figures of a model share its clips.
    void BindAnimationEvent()
    {
        // The component receives the step events and passes them to this character. Models with
        // WalkMute go without it.
        if (mObject != null && baseClientData?.GetBoolean("WalkMute") != true) mObject.GetOrAdd<ActorAnimationEvent>().actor = this;
        if (animClips == null) return;
        // The event calls its method by name, so nameof keeps the two together when the method is
        // renamed.
        const string step = nameof(ActorAnimationEvent.OnRunAnimStart);
        // Because the clips are shared, an event added for an earlier figure is still there.
        // Without the search each new figure would add another, and one step would sound several
        // times.
        foreach (var clip in animClips.anims)
            if (clip != null && clip.Name is "run" or "arun" && !clip.Events.Exists(static e => e.Time == 0 && e.Function == step))
                clip.Events.Add(new(0, step, clip.Name));
    }
}
