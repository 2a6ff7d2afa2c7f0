namespace BattleClientLib;

/// <summary>Waits for the seconds of the start parameter while the real body fades.</summary>
public class FSMRealBodyResetClient(Actor owner, float idleTime) : FsmBaseState(owner, FsmStateType.REAL_BODY_RESET_CLIENT)
{
    float idleTime = idleTime;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
