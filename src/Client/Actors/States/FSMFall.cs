namespace BattleClientLib;

/// <summary>The player lands after a flight.</summary>
public class FSMFall(Actor owner) : FsmBaseState(owner, FsmStateType.FALL)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
