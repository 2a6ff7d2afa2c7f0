namespace ZoneServerLib;

public class FsmWaitState(FieldObject owner) : FsmBaseState(owner, FsmStateType.WAIT)
{
    protected override void Start(FsmStateType prevState) => Log.Write("Start");

    protected override void End(FsmStateType nextState)
    {
        Log.Write("End");
        base.End(nextState);
    }
}
