using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>The player at this machine: who is logged in, and the character in the current map.</summary>
public static class PLAYER
{
    public static string accountName = "";
    public static int channelId;
    public static int loginToken;
    public static int offlineToken;
    /// <summary>-1 after a return to the login.</summary>
    public static int uid;
    /// <summary>When the character was made, in seconds since 1970; 0 where nobody says so. Each server counts its players from 1, and may begin anew.</summary>
    internal static int created;
    public static int mainTaskId;
    /// <summary>A change of map is under way; nothing tells the server of movements meanwhile.</summary>
    public static bool mapTransforming;
    public static int ChatServerID = 101;
    /// <summary>Where to look when the next map is there, in degrees; 0 for no matter.</summary>
    public static float tempLookAngle;
    public static bool IsShovelFly;
    public static bool IsShovelRun;
    public static bool IsHighShovel;
    public static bool IsShoveling;
    public static string? OldBlowFish;
    /// <summary>The key of this session, in hexadecimal digits.</summary>
    public static string? BlowFish;
    public static int inTriangleIndex = -1;
    public static bool isFindPathInClient;
    public static bool isFindPathInServer;
    public static Actor? inputTargetActor;
    /// <summary>The last touched actor that isn't the player's own.</summary>
    public static Actor? hudTargetActor;
    public static Vector3 InputPoint;
    /// <summary>A touch waits to be handled.</summary>
    public static bool IsPlayerInput;
    public static bool InputIsUp;
    public static SceneObject? pathFinding;
    public static bool IsTheSameMap;
    public static bool IsTaskFlying;
    /// <summary>The player has taken off, for whatever flight, and not landed yet.</summary>
    internal static bool isAloft;
    public static bool IsMainCity;
    public static string IDFA = "";
    public static readonly string?[] WorldWildCard = new string?[1];

    static PCActor? currentActor;
    static DataList? mGameConfig;
    static Joystick? mJoystickScript;

    static PLAYER() => Statics.Reset(typeof(PLAYER));

    /// <summary>None until the character stands in the map.</summary>
    public static PCActor? CurrentActor
    {
        get
        {
            if (currentActor == null && CurrentActorInfo != null) currentActor = CharacterManager.Inst.GetActorById(CurrentActorInfo.id) as PCActor;
            return currentActor;
        }
    }

    /// <summary>None before the world is entered.</summary>
    public static ActorInfo CurrentActorInfo { get; set; } = null!;

    public static DataList? GameConfig => mGameConfig ??= DataListManager.Inst.GetDataList("GameConfig");

    /// <summary>Hidden until <see cref="SetJoyStickEnable"/> shows it.</summary>
    public static Joystick PlayersJoystick
    {
        get
        {
            if (mJoystickScript != null) return mJoystickScript;
            mJoystickScript = Objects.Find("UI Root/Joystick").OrNull()?.Get<Joystick>();
            if (mJoystickScript != null) mJoystickScript.Object.SetActive(false);
            return mJoystickScript!;
        }
    }

    public static bool IsUsingJoystick => mJoystickScript != null && mJoystickScript.IsUsingJoystick();

    public static void InitPlayer(ActorInfo info) => (uid, CurrentActorInfo) = (info.uid, new PlayerInfo(info));
    public static void InitPlayer(MSG_GC_CHARACTER_INFO info) => (uid, created, CurrentActorInfo) = (info.Uid, info.TimeCreated, new PlayerInfo(info));

    /// <summary>Builds the character anew as another hero or with another soul.</summary>
    public static void UpdatePlayer(int heroId, int godId)
    {
        var info = CurrentActorInfo;
        if (info.baseId == heroId && info.godId == godId) return;
        (info.baseId, info.godId) = (heroId, godId);
        CharacterManager.Inst.RemoveActorById(info.id);
        CharacterManager.Inst.BindPlayer(info);
        EventManager.Dispatch(EventConst.ON_CHANGE_FACEICON);
    }

    public static void ClearCurActor()
    {
        currentActor.OrNull()?.SkillManager?.ResetEnergy();
        currentActor = null;
    }

    public static void Clear() => uid = -1;

    /// <summary>Nothing of a flight, a way or a touch goes on after a return to the login.</summary>
    public static void ClearTravel()
    {
        IsTaskFlying = isAloft = IsMainCity = IsTheSameMap = IsShovelFly = IsShovelRun = false;
        isFindPathInClient = isFindPathInServer = IsPlayerInput = InputIsUp = mapTransforming = false;
        inputTargetActor = hudTargetActor = null;
        tempLookAngle = 0;
        HideAutoFindingEff();
    }

    public static void DisableJoystick()
    {
        PlayersJoystick.OrNull()?.Reset();
        NET.GAME_REQ.StopSendMoveMsg();
    }

    public static void PauseJoystick(bool isPause)
    {
        PlayersJoystick.OrNull()?.PauseJoyStick(isPause);
        NET.GAME_REQ.StopSendMoveMsg();
    }

    /// <summary>Shows or hides it; it stays hidden in dungeons and while the character can't move.</summary>
    public static void SetJoyStickEnable(bool enable)
    {
        if (enable && (MapManager.Inst.IsDungeonMap() || currentActor != null && !currentActor.CanMoveByBuff())) return;
        PlayersJoystick.OrNull()?.SetJoyStickActive(enable);
    }

    public static void SetInput(Actor? target, Vector3 point, bool isUp)
    {
        inputTargetActor = target;
        if (target != null && target != CurrentActor) hudTargetActor = target;
        (InputPoint, IsPlayerInput, InputIsUp) = (point, true, isUp);
    }

    public static void SetCollectState(bool isTaskCollect) => Ask(isTaskCollect ? FsmStateType.COLLECT : FsmStateType.IDLE);

    /// <summary>Starts or ends the flight to the place of a task.</summary>
    public static void SetTaskFlying(bool isTaskFlying, bool isMainCity)
    {
        (IsTaskFlying, IsMainCity) = (isTaskFlying, isMainCity);
        UGUIRoot.Inst.SetUIRootMask(isTaskFlying);
        if (isMainCity) EventManager.Dispatch(EventConst.TASK_CLEAR_FINDING_DATA);
        // The state that lets the character land shows it again.
        if (!isTaskFlying && CurrentActor != null) CurrentActor.Object.SetActive(false);
        Fly(isTaskFlying);
        EventManager.Dispatch(EventConst.UI_HIDE_HERONAME, !isTaskFlying);
        EventManager.Dispatch(EventConst.UI_HIDE_NICKNAME, !isTaskFlying);
    }

    /// <summary>Starts or ends the flight to the team.</summary>
    /// <returns>How long the animation takes, in seconds.</returns>
    public static float SetTeamFlying(bool isTeamFlying)
    {
        UGUIRoot.Inst.SetUIRootMask(isTeamFlying);
        Fly(isTeamFlying);
        return CurrentActor.OrNull()?.GetAnimLen(isTeamFlying ? "trans" : "fall") ?? 0;
    }

    public static void Move(ref Vector3 hitPoint, ref Vector3 mLastMovePoint)
    {
        var actor = CurrentActor;
        if (actor == null) return;
        var isLed = PlayersJoystick != null && PlayersJoystick.Enabled;
        if (isLed && (!actor.IsAlive() || actor.FsmManager.CurFsmState.FsmStateType == FsmStateType.SKILL || !MapManager.Inst.IsWalkable(hitPoint))) return;
        (mLastMovePoint.X, mLastMovePoint.Z) = (hitPoint.X, hitPoint.Z);
        actor.SetupMovementClient(hitPoint.X, hitPoint.Z);
    }

    public static void StopMove() => NET.GAME_REQ.ReqStopMove();

    /// <summary>Does nothing for others' actors.</summary>
    public static void AutoFindingEnd(Actor actor)
    {
        if (!actor.IsMyActor || !isFindPathInClient && !isFindPathInServer) return;
        isFindPathInClient = isFindPathInServer = false;
        HideAutoFindingEff();
    }

    /// <summary>Only on the way to a treasure.</summary>
    public static void ShowAutoFindingEff()
    {
        if (IsShovelRun)
        {
            if (pathFinding == null) pathFinding = UI.AddEffect(UGUIRoot.Inst.RootContainer, "Eff_UI_xunluzhong");
            else pathFinding.SetActive(true);
        }
        IsShovelRun = false;
    }

    public static void HideAutoFindingEff()
    {
        if (pathFinding != null) pathFinding.SetActive(false);
    }

    public static uint GetChatID(int uid)
    {
        WorldWildCard[0] = "0x" + ChatServerID;
        return (uint)(uid + (ChatServerID << 20));
    }

    static void Fly(bool rises)
    {
        var actor = CurrentActor;
        if (actor == null) return;
        isAloft = rises;
        if (rises) actor.SetAnimatorDefaultCulling();
        Ask(rises ? FsmStateType.RISE : FsmStateType.FALL);
        if (!rises) actor.SetAnimatorNotCulling();
    }

    static void Ask(FsmStateType state) => CurrentActor.OrNull()?.FsmManager.SetNextFsmStateType(state, false, null);
}
