namespace BattleClientLib;

/// <summary>The pose of a character that can be chosen.</summary>
public class FSMPCPoseClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.PC_POSE)
{
    float bornTime = bornTime;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
