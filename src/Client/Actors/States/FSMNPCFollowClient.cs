namespace BattleClientLib;

/// <summary>Follows the player.</summary>
public class FSMNPCFollowClient(Actor owner, float followDis) : FsmBaseState(owner, FsmStateType.NPC_FOLLOW_CLIENT)
{
    readonly float followDis = followDis;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
