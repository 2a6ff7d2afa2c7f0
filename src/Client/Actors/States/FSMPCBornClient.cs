namespace BattleClientLib;

/// <summary>The entry of a character that can be chosen.</summary>
public class FSMPCBornClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.PC_BORN)
{
    float bornTime = bornTime;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
