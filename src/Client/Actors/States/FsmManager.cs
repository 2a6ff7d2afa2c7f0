using Logger;

namespace BattleClientLib;

/// <summary>Decides what an actor does on the screen: requests come at any time, the switch once a frame.</summary>
public class FsmManager
{
    readonly Actor owner;
    readonly Dictionary<FsmStateType, FsmBaseState> stateList = [];
    object? nextStateParam;

    public FsmManager(Actor owner)
    {
        this.owner = owner;
        CurFsmState = FsmStateFactory(FsmStateType.BASE)!;
    }

    public FsmBaseState CurFsmState { get; private set; }

    /// <summary>BASE while nothing is asked for.</summary>
    public FsmStateType NextStateType { get; private set; }

    public void AddFsmState(FsmStateType type)
    {
        if (ClientFsmStateFactory(type) is { } state) stateList[type] = state;
    }

    /// <returns>Whether the state will be entered at the next update, as far as is known now.</returns>
    public bool SetNextFsmStateType(FsmStateType nextStateType, bool restartSameState, object? nextStateParam)
    {
        if (!restartSameState && nextStateType == CurFsmState.FsmStateType) return false;
        if (nextStateType == NextStateType) return true;
        if (!stateList.TryGetValue(nextStateType, out var state) || !state.CanStart(CurFsmState)) return false;
        if (!CurFsmState.GivesWay(nextStateType) || state.Compare(NextStateType) < 0) return false;
        (NextStateType, this.nextStateParam) = (nextStateType, nextStateParam);
        return true;
    }

    public void CheckNextState()
    {
        if (NextStateType == FsmStateType.BASE) return;
        var left = CurFsmState;
        // Both ends of a change may ask for the next one: who asks at the end is entered at once, who asks at the start at the next update.
        left.OnEnd(NextStateType);
        var param = nextStateParam;
        CurFsmState = stateList[NextStateType];
        (NextStateType, nextStateParam) = (FsmStateType.BASE, null);
        CurFsmState.OnStart(left.FsmStateType, param);
    }

    public void Update(float deltaTime)
    {
        CheckNextState();
        CurFsmState.OnUpdate(deltaTime);
    }

    public FsmBaseState? FsmStateFactory(FsmStateType type)
    {
        if (type is FsmStateType.BASE or FsmStateType.IDLE or FsmStateType.RUN or FsmStateType.MONSTER_BORN) return Make(type);
        PlatformLog.Error($"create fsm state failed: not support {type} yet");
        return null;
    }

    public FsmBaseState? ClientFsmStateFactory(FsmStateType type)
    {
        var state = Make(type);
        if (state == null) PlatformLog.Error($"create client fsm state failed: not support {type} yet");
        return state;
    }

    // Times in seconds, distances in map units.
    FsmBaseState? Make(FsmStateType type) => type switch
    {
        FsmStateType.BASE => new FsmBaseState(owner),
        FsmStateType.IDLE => new FsmIdleState(owner),
        FsmStateType.RUN => new FsmRunState(owner),
        FsmStateType.SKILL => new FsmSkillClientState(owner),
        FsmStateType.CHASE => new FsmChaseState(owner, 0.3f, 0.5f),
        FsmStateType.DEAD => new FsmDeadClientState(owner),
        FsmStateType.RISE => new FSMRise(owner),
        FsmStateType.FALL => new FSMFall(owner),
        FsmStateType.COLLECT => new FSMCollectClient(owner),
        FsmStateType.MONSTER_BORN => new FSMBornClient(owner, 0.1f),
        FsmStateType.PC_BORN => new FSMPCBornClient(owner, 0.1f),
        FsmStateType.PC_POSE => new FSMPCPoseClient(owner, 0.1f),
        FsmStateType.REAL_BODY_RESET_CLIENT => new FSMRealBodyResetClient(owner, 0),
        FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT => new FSMPlayerWalkStraightClient(owner),
        FsmStateType.PC_TRANFOR => new FSMTransfor(owner, 0.15f),
        FsmStateType.RUN_IN_BATTLE => new FSMRunBattleClient(owner),
        FsmStateType.NPC_MONSTER_BORN => new FSMNPCBornClient(owner, 0.1f),
        FsmStateType.NPC_FOLLOW_CLIENT => new FSMNPCFollowClient(owner, 4),
        _ => null,
    };
}
