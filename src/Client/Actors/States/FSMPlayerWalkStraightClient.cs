namespace BattleClientLib;

/// <summary>Walks by an offset while the character fights by itself.</summary>
public class FSMPlayerWalkStraightClient(Actor owner) : FsmBaseState(owner, FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT)
{
    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
