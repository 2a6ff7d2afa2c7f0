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
    public static bool IsMainCity;
    public static string IDFA = "";
    public static readonly string?[] WorldWildCard = new string?[1];

    static PCActor? currentActor;
    static DataList? mGameConfig;
    static Joystick? mJoystickScript;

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
    public static void InitPlayer(MSG_GC_CHARACTER_INFO info) => (uid, CurrentActorInfo) = (info.Uid, new PlayerInfo(info));

    /// <summary>Builds the character anew as another hero or with another soul.</summary>
    [Unbuilt] public static void UpdatePlayer(int heroId, int godId) { }

    [Unbuilt] public static void ClearCurActor() => currentActor = null;

    public static void Clear() => uid = -1;

    public static void DisableJoystick()
    {
        PlayersJoystick.Reset();
        NET.GAME_REQ.StopSendMoveMsg();
    }

    public static void PauseJoystick(bool isPause)
    {
        PlayersJoystick.PauseJoyStick(isPause);
        NET.GAME_REQ.StopSendMoveMsg();
    }

    /// <summary>Shows or hides it; it stays hidden in dungeons and while the character can't move.</summary>
    [Unbuilt] public static void SetJoyStickEnable(bool enable) { }

    public static void SetInput(Actor? target, Vector3 point, bool isUp)
    {
        inputTargetActor = target;
        if (target != null && target != CurrentActor) hudTargetActor = target;
        (InputPoint, IsPlayerInput, InputIsUp) = (point, true, isUp);
    }

    [Unbuilt] public static void SetCollectState(bool isTaskCollect) { }

    /// <summary>Starts or ends the flight to the place of a task.</summary>
    [Unbuilt] public static void SetTaskFlying(bool isTaskFlying, bool isMainCity) => (IsTaskFlying, IsMainCity) = (isTaskFlying, isMainCity);

    /// <summary>Starts or ends the flight to the team.</summary>
    /// <returns>How long the animation takes, in seconds.</returns>
    [Unbuilt] public static float SetTeamFlying(bool isTeamFlying) => 0;

    [Unbuilt] public static void Move(ref Vector3 hitPoint, ref Vector3 mLastMovePoint) { }

    public static void StopMove() => NET.GAME_REQ.ReqStopMove();

    /// <summary>Does nothing for others' actors.</summary>
    [Unbuilt] public static void AutoFindingEnd(Actor actor) { }

    [Unbuilt] public static void ShowAutoFindingEff() { }

    public static void HideAutoFindingEff()
    {
        if (pathFinding != null) pathFinding.SetActive(false);
    }

    public static uint GetChatID(int uid)
    {
        WorldWildCard[0] = "0x" + ChatServerID;
        return (uint)(uid + (ChatServerID << 20));
    }
}
