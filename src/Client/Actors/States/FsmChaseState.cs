namespace BattleClientLib;

/// <summary>The player runs until a target is in reach of the skill that waits for it.</summary>
public class FsmChaseState(Actor owner, float checkDestTime, float errorRange) : FsmBaseState(owner, FsmStateType.CHASE)
{
    readonly float checkDestTime = checkDestTime;
    readonly float errorRange = errorRange;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
