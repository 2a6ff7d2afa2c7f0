namespace ZoneServerLib;

/// <summary>A fighter's state machine. A requested state starts at the next update and is advanced in the same one.</summary>
public partial class FsmManager
{
    readonly FieldObject owner;
    readonly Dictionary<FsmStateType, FsmBaseState> stateList = [];
    object? nextStateParam;

    public FsmBaseState CurFsmState { get; private set; }

    /// <summary>BASE when nothing is pending.</summary>
    public FsmStateType NextStateType { get; private set; }

    public FsmManager(FieldObject owner)
    {
        this.owner = owner;
        CurFsmState = new(owner);
    }

    public void AddFsmState(FsmStateType type)
    {
        if (FsmStateFactory(type) is { } state) stateList[type] = state;
    }

    /// <returns>Whether the state is pending now. A state that was pending before keeps its first parameter.</returns>
    public bool SetNextFsmStateType(
        FsmStateType next_state_type, bool restart_same_state = false, object? next_state_param = null)
    {
        if (!restart_same_state && next_state_type == CurFsmState.FsmStateType) return false;
        if (next_state_type == NextStateType) return true;
        if (!stateList.TryGetValue(next_state_type, out var state)
            || !state.CanStart(CurFsmState) || state.Compare(NextStateType) < 0)
            return false;
        NextStateType = next_state_type;
        nextStateParam = next_state_param;
        return true;
    }

    public void CheckNextState()
    {
        if (NextStateType == FsmStateType.BASE) return;
        var last = CurFsmState.FsmStateType;
        CurFsmState.OnEnd(NextStateType);
        CurFsmState = stateList[NextStateType];
        var param = nextStateParam;
        // Before the start: what that asks for, such as a death, waits for the next update.
        NextStateType = FsmStateType.BASE;
        nextStateParam = null;
        CurFsmState.OnStart(last, param);
    }

    public void Update(float dt)
    {
        CheckNextState();
        CurFsmState.OnUpdate(dt);
    }
}
