namespace BattleClientLib;

/// <summary>The birth of a monster that isn't there to fight yet.</summary>
public class FSMNPCBornClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.NPC_MONSTER_BORN)
{
    float bornTime = bornTime;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
