using BattleClientLib;
using FsmStateType = BattleClientLib.FsmStateType;

/// <summary>What the kinds do about a state that has ended.</summary>
static class StateRests
{
    public static void RestAfter(this FsmManager manager, FsmBaseState state)
    {
        if (state.IsEnd) manager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    public static void Report(FsmBaseState state) => EngineLog.Error($"player fsm ai update failed: cur state {state.FsmStateType} not supported");
}
