/*
 * Holds the player's state machine and its step along a path. InitFSM registers the states and
 * requests IDLE; until it has run, FsmAIUpdate returns at once. The update leads back to IDLE and
 * nowhere else, so SKILL, for instance, has to be entered from outside, as CastSkill does.
 */
namespace ZoneServerLib;

// The player never acts by itself: requests drive it.
public partial class PlayerChar
{
    public override void InitFSM()
    {
        fsmManager = new(this);
        fsmManager.AddFsmState(FsmStateType.IDLE);
        fsmManager.AddFsmState(FsmStateType.RUN);
        fsmManager.AddFsmState(FsmStateType.CHASE);
        fsmManager.AddFsmState(FsmStateType.DEAD);
        fsmManager.AddFsmState(FsmStateType.SKILL);
        fsmManager.SetNextFsmStateType(FsmStateType.IDLE);
    }

    public void InitFSMAfterHero() => InitFSM();

    public override void FsmAIUpdate(float dt)
    {
        if (fsmManager == null) return;
        switch (CurFsmStateType)
        {
            case FsmStateType.BASE or FsmStateType.IDLE or FsmStateType.DEAD:
                break;
            case FsmStateType.RUN or FsmStateType.SKILL or FsmStateType.CHASE:
                // IDLE and DEAD have no such exit: they last until something else requests another
                // state.
                if (fsmManager.CurFsmState.IsEnd) fsmManager.SetNextFsmStateType(FsmStateType.IDLE);
                break;
            default:
                Log.Warn("player fsm ai update failed: cur state {0} not supported", CurFsmStateType);
                break;
        }
    }

    /// <returns>Whether the way ends here: at its end, or because the player cannot move.</returns>
    public override bool OnMove(float dt)
    {
        if (!CanMove()) return true;
        Move(dt);
        // Checked after the step, so the step that reaches the end also reports it.
        return CheckPathEnd();
    }
}
