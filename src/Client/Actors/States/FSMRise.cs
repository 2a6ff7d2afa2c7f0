namespace BattleClientLib;

/// <summary>The player takes off for a flight.</summary>
public class FSMRise(Actor owner) : FsmBaseState(owner, FsmStateType.RISE)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
