/*
 * Turns a state type into a new state object, which AddFsmState keeps in stateList for all later
 * visits; a null leaves that list as it was.
 */
namespace ZoneServerLib;

public partial class FsmManager
{
    public FsmBaseState? FsmStateFactory(FsmStateType type)
    {
        // The hero and monster steps give null for an owner of another kind, so HERO_WALK asked
        // for a monster ends in the warning.
        var state = CreateCommonState(type) ?? CreateHeroState(type) ?? CreateMonsterState(type);
        if (state == null) Log.Warn("create fsm state failed: not support {0} yet", type);
        return state;
    }

    FsmBaseState? CreateCommonState(FsmStateType type) => type switch
    {
        FsmStateType.BASE => new FsmBaseState(owner),
        FsmStateType.IDLE => new FsmIdleState(owner),
        FsmStateType.RUN => new FsmRunState(owner),
        FsmStateType.SKILL => new FsmSkillState(owner),
        FsmStateType.CHASE => new FsmChaseState(owner),
        FsmStateType.DEAD => new FsmDeadState(owner),
        FsmStateType.WAIT => new FsmWaitState(owner),
        _ => null,
    };
}
