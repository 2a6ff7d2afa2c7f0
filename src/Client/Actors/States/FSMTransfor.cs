namespace BattleClientLib;

/// <summary>A short halt before the walk through a door, whose figure the start parameter names.</summary>
public class FSMTransfor(Actor owner, float delayTime) : FsmBaseState(owner, FsmStateType.PC_TRANFOR)
{
    float delayTime = delayTime;

    [Unbuilt] public override void Start(FsmStateType previous) { }

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }
}
