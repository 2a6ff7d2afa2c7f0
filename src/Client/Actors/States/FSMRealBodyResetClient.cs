namespace BattleClientLib;

/// <summary>Waits for the seconds of the start parameter while the real body fades.</summary>
public class FSMRealBodyResetClient(Actor owner, float idleTime) : FsmBaseState(owner, FsmStateType.REAL_BODY_RESET_CLIENT)
{
    float idleTime = idleTime;

    public override void Start(FsmStateType previous)
    {
        idleTime = startParam as float? ?? 0;
        isEnd = startParam is not float;
    }

    public override void Update(float deltaTime)
    {
        elapsedTime += deltaTime;
        if (elapsedTime >= idleTime) isEnd = true;
    }
}
