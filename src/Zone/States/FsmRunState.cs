namespace ZoneServerLib;

/// <summary>Moves to the destination that somebody else sets, and may change on the way.</summary>
public class FsmRunState(FieldObject owner) : FsmBaseState(owner, FsmStateType.RUN)
{
    // Seconds between two announcements of a changed destination.
    const float m_tick = 0.2f;

    float m_syncElapsedTime;

    protected override void Start(FsmStateType prevState)
    {
        owner.OnMoveStart(1);
        owner.BroadCastMove();
        m_syncElapsedTime = 0;
    }

    protected override void Update(float dt)
    {
        m_syncElapsedTime += dt;
        if (owner.CheckDestination())
        {
            owner.OnMoveStart(1);
            if (m_syncElapsedTime >= m_tick)
            {
                m_syncElapsedTime = 0;
                owner.BroadCastMove();
            }
        }
        if (owner.OnMove(dt)) isEnd = true;
    }

    protected override void End(FsmStateType nextState)
    {
        owner.OnMoveStop();
        base.End(nextState);
    }
}
