namespace BattleClientLib;

/// <summary>The birth of a monster.</summary>
public class FSMBornClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.MONSTER_BORN)
{
    float bornTime = bornTime;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
