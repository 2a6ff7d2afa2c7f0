namespace BattleClientLib;

/// <summary>Follows a path in battle.</summary>
public class FSMRunBattleClient(Actor owner) : FsmBaseState(owner, FsmStateType.RUN_IN_BATTLE)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
