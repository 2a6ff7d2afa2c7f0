/*
 * Runs a figure that belongs to the world. Process looks every fifth of a second whether it should
 * be seen, by distance to the player, by the scene's template or by the current tasks, and lets a
 * visible gate test whether the player stands in it. BuildActor adds the states for a scripted
 * birth or for following only where the tables ask for them. A follower is placed near its target
 * by SetFollowTarget and later asks GetFollowTarget, which passes on to the player's next figure
 * once the old one is gone.
 */
using CustomEventSystem;

/// <summary>A figure of the world without a player: it talks, guards a door to another zone, or follows the player.</summary>
public class NPCActor : Actor
{
    /// <summary>Squared distance within which the player stands in a door.</summary>
    public static float TRANSFERDOOR_TRIGGER_DIS_POWER = 6;

    // Squared distances up to which it shows, and within which a follower may stay where it is.
    const float SightPower = 35 * 35, NearPower = 100;
    // Seconds between two looks.
    const float mapTransformingTime = 0.2f;

    static NPCActor() => Statics.Reset(typeof(NPCActor));

    /// <summary>The title comes and goes with the figure.</summary>
    public bool IsShowNpcTitle = true;

    /// <summary>For figures that stand in a scene's template.</summary>
    public bool isEditorCreate, isEditorVisible = true;

    Actor? followTarget;
    /// <summary>
    /// Remembers that the target was the player's figure, which can no longer be told once that
    /// figure is gone.
    /// </summary>
    bool followsPlayer;
    float timer;

    public NPCInfo? mNPCInfo => (NPCInfo?)mInfo;

    /// <summary>
    /// Made at first use, so a figure that is no gate needs none.
    /// </summary>
    TransferDoor Door => field ??= new(mNPCInfo!);
    /// <summary>
    /// Asked anew at each read, because the current tasks change.
    /// </summary>
    bool IsTaskCurrent => mNPCInfo!.IsShowTaskNPC(CharacterManager.Inst.GetCurTaskIds());

    public void CheckVisible()
    {
        var player = PLAYER.CurrentActor;
        // Without a player the figure stays as visible as it was.
        if (player == null) return;
        var isTask = mNPCInfo!.isTaskNPC;
        // A figure of the template goes by its own switch and its task, whatever the distance. All
        // others go by distance first, and their task is tested further down.
        if (isEditorCreate ? !isEditorVisible || isTask && !IsTaskCurrent : !IsNear(player))
        {
            // The figure is sought by id and switched off only if still active, so repeated looks
            // do nothing more.
            if (CharacterManager.Inst.GetNPCActor(mInfo.id).OrNull() is { Object.ActiveInHierarchy: true } known) known.SetActorActive(false);
            return;
        }
        var isVisible = !isTask || IsTaskCurrent;
        // Must come before SetActorActive: the object is still active only when this look hides
        // it, so the map is told once per change.
        if (!isVisible && Object.ActiveInHierarchy) EventManager.Dispatch(EventConst.MINIMAP_SHOWHIDE_NPC, new MiniMapInfo { Id = mInfo.id });
        SetActorActive(isVisible);
    }

    public void TransferDoorDetection()
    {
        var player = PLAYER.CurrentActor;
        // During a change of map the player's place says nothing about this door.
        if (player != null && !PLAYER.mapTransforming) Door.Detect(player);
    }

    public void SetFollowTarget(Actor? target)
    {
        followTarget = target;
        followsPlayer = target == PLAYER.CurrentActor;
        if (target == null) return;
        mInfo.speed = target.Info.speed;
        // Squared, so a follower less than 10 away stays where it is and only takes over the
        // speed.
        if (Vec2.DisPower(target.Position, mInfo.cPos) < NearPower) return;
        // The target's own place is the fallback if none of the ten tries below finds walkable
        // ground.
        mInfo.cPos.CopyValue(target.Position);
        for (var i = 0; i < 10; i++)
        {
            // Two to four to either side: with the target at x 50, a draw of 3 and a lost coin
            // give 47. The distance keeps the follower from standing inside its target.
            var x = target.Position.x + Chance.Between(2, 4) * (Chance.Coin() ? 1 : -1);
            var y = target.Position.y + Chance.Between(2, 3) * (Chance.Coin() ? 1 : -1);
            // Only the test is rounded to a cell; the position itself keeps its fraction.
            if (!MapManager.Inst.IsWalkableAt((int)MathF.Round(x), (int)MathF.Round(y))) continue;
            mInfo.UpdateCPos(x, y);
            break;
        }
        BindPosition(true, false);
    }

    /// <summary>Whoever follows the player follows the next figure as well.</summary>
    public Actor? GetFollowTarget()
    {
        // Caught up on here, at the time of asking, so nobody has to tell the follower about a new
        // figure.
        if (followsPlayer && followTarget == null) SetFollowTarget(PLAYER.CurrentActor);
        return followTarget.OrNull();
    }

    public void SetNPCTitleActive(bool isShow)
    {
        if (mTitleManager != null) mTitleManager.SetNPCTitleVisible(isShow);
    }

    public void SetNpcTaskTip(int taskId, TaskTipState state)
    {
        mNPCInfo!.SetTaskTip(taskId, state);
        if (mTitleManager != null) mTitleManager.SetNPCTitleTaskTipsState();
    }

    protected override void InitModelData()
    {
        baseData = Rows.Need("NPC", mInfo.baseId);
        if (baseData != null) mInfo.modelId = baseData.GetInt("model");
        base.InitModelData();
    }

    protected override void InitFSM()
    {
        fsmManager = new(this);
        // BuildActor adds the states for birth and following later, and only for figures that need
        // them.
        fsmManager.Add(FsmStateType.IDLE);
        fsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    public override void FsmAIUpdate()
    {
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            case FsmStateType.BASE or FsmStateType.IDLE: break;
            case FsmStateType.NPC_FOLLOW_CLIENT: fsmManager.RestAfter(state); break;
            case FsmStateType.NPC_MONSTER_BORN:
                // The birth is left only when idling has been asked for as the next state.
                if (state.Next == FsmStateType.IDLE) fsmManager.RestAfter(state);
                break;
            default: StateRests.Report(state); break;
        }
    }

    public override void BuildActor()
    {
        base.BuildActor();
        CreateActorModel();
        InitMotion();
        BindWeapon();
        OnBuildActorFinish();
        if (mTitleManager != null)
        {
            mTitleManager.CreateTitle(TitleType.Title_NPC);
            mTitleManager.SetNPCTitleTaskTipsState();
        }
        // Looked up by the id of this one figure, while baseData holds what all figures of its
        // kind share.
        var place = Rows.Need("ZoneNPC", mInfo.id);
        var isBorn = baseData?.GetBoolean("Born") == true;
        if (isBorn || baseData?.GetBoolean("UseActorAudio") == true) InitAudio();
        // The kind must allow a birth, and the tasks must call for it here. The controller lifts
        // the figure out of sight until its event comes.
        if (isBorn && place != null && mNPCInfo!.IsNpcBorn(place.GetInt("NPCBornTask"), CharacterManager.Inst.GetCurTaskIds()))
        {
            Object.Add<NPCMonsterBornCtrl>().Init(this);
            fsmManager.Add(FsmStateType.NPC_MONSTER_BORN);
        }
        if (place?.GetBoolean("FollowNPC") == true)
        {
            // The state must be known to the manager before it is entered, and the target is set
            // first so that it has somebody to follow.
            fsmManager.Add(FsmStateType.NPC_FOLLOW_CLIENT);
            SetFollowTarget(PLAYER.CurrentActor);
            fsmManager.SetNextFsmStateType(FsmStateType.NPC_FOLLOW_CLIENT, false, null);
        }
        if (baseData?.GetBoolean("DisableShadow") == true && sm != null) sm.SetShadowActive(false);
        InitCheckNPCArea();
        PlayIdleAnim(true);
    }

    // Called several times a second.
    public override void SetActorActive(bool active)
    {
        if (Object.ActiveInHierarchy != active)
        {
            Object.SetActive(active);
            if (active)
            {
                // The current clip is reset before idling starts again on the object just switched
                // on.
                ResetCurAnim();
                PlayIdleAnim(true);
            }
            else StopActorCue();
        }
        if (IsShowNpcTitle) SetNPCTitleActive(active);
    }

    /// <summary>
    /// A monster's model prefers a peaceful clip of its own and otherwise stands as in battle.
    /// </summary>
    public override void PlayIdleAnim(bool isSyncSoul) =>
        PlayAnim(!IsMonsterModel() ? "std" : HasAnim("npc_std") ? "npc_std" : "astd", false, true);

    public override void PlayRunAnim() => PlayAnim(HasAnim("run") ? "run" : "arun", false, true);

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        timer += Time.Delta;
        if (timer <= mapTransformingTime) return;
        timer = 0;
        CheckVisible();
        // Comes after CheckVisible, so a gate that was just hidden lets nobody through.
        if (mNPCInfo!.IsGate() && Object.ActiveInHierarchy) TransferDoorDetection();
    }

    protected override void ProcessCustomComponent()
    {
        if (hubController is { enabled: true }) hubController.Process();
    }

    bool IsNear(PCActor player)
    {
        var place = player.Transform.Position;
        // World X and Z are the map's two axes; height doesn't count. The limit is 35 units,
        // inclusive.
        return GameUtil.DisPower(place.X, place.Z, Position) <= SightPower;
    }

    // The camera that looks at the figure's surroundings.
    void InitCheckNPCArea()
    {
        if (DataListManager.Inst.GetData("NPC_Text", mInfo.baseId)?.Get("NPC_Camera") is not { } camera) return;
        var area = OBJ.CreateObject("Camera/MapAreaCamera/" + camera, Transform, false);
        // Though it hangs on the figure, the camera area is put at the world's origin.
        if (area != null) area.Transform.Position = default;
        else EngineLog.Error($"NPC_Text {mInfo.baseId} names no camera: {camera}");
    }
}
