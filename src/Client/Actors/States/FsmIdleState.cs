namespace BattleClientLib;

/// <summary>Stands, for the seconds that the start parameter names or for good.</summary>
public class FsmIdleState(Actor owner) : FsmBaseState(owner, FsmStateType.IDLE)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
