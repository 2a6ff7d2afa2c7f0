namespace BattleClientLib;

/// <summary>Dies, and tells who must know that this was the last enemy.</summary>
public class FsmDeadClientState(Actor owner) : FsmBaseState(owner, FsmStateType.DEAD)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
