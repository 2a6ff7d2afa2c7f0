/*
 * A state that starts without doing anything, leaving the rest to FsmBaseState.
 */
namespace ZoneServerLib;

public class FsmWaitState(FieldObject owner) : FsmBaseState(owner, FsmStateType.WAIT)
{
    protected override void Start(FsmStateType prevState) { }
}
