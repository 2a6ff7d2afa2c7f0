namespace BattleClientLib;

/// <summary>Gathers, until another state is asked for.</summary>
public class FSMCollectClient(Actor owner) : FsmBaseState(owner, FsmStateType.COLLECT)
{
    public override void Start(FsmStateType previous) => owner.PlayAnimDelay("collect", 0, null, null, null);
}
