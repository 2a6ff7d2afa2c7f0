/*
 * Registers states in a state machine, sends it back to idle and logs unsupported states.
 */
using BattleClientLib;

/// <summary>What all kinds do with their states.</summary>
static class StateRests
{
    public static void Add(this FsmManager manager, params ReadOnlySpan<FsmStateType> states)
    {
        foreach (var state in states) manager.AddFsmState(state);
    }

    public static void RestAfter(this FsmManager manager, FsmBaseState state)
    {
        // A state that hasn't ended is left alone, so this can be called on each update.
        if (state.IsEnd) manager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    public static void Report(FsmBaseState state) => EngineLog.Error($"player fsm ai update failed: cur state {state.FsmStateType} not supported");
}
