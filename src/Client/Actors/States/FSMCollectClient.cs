namespace BattleClientLib;

/// <summary>Gathers, until another state is asked for.</summary>
public class FSMCollectClient(Actor owner) : FsmBaseState(owner, FsmStateType.COLLECT)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }
}
