namespace BattleClientLib;

/// <summary>Follows a path outside battles.</summary>
public class FsmRunState(Actor owner) : FsmBaseState(owner, FsmStateType.RUN)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
