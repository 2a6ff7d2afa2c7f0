/*
 * Takes a fighter as start parameter and moves the owner towards it. Start fixes the target and
 * the squared reach, and sets out only if the bodies are apart. Each update checks the reach first
 * and moves only when it is not met; the state ends on contact, or when the movement reports its
 * end, even if the target has gone elsewhere. End stops the movement and lets go of the target.
 */
namespace ZoneServerLib;

/// <summary>Walks up to another fighter until the bodies touch.</summary>
public class FsmChaseState(FieldObject owner) : FsmBaseState(owner, FsmStateType.CHASE)
{
    // Seconds after which a way that began off the fine grid is aimed anew, once on it.
    const float m_switchSmallPathTime = 1;

    bool m_useSmallPath;
    float m_totalDuringTime;

    // Squared.
    float ownerAndChaseTargetRange;
    FieldObject? target;

    protected override void Start(FsmStateType prevState)
    {
        target = owner.CurrentMap == null ? null : startParam as FieldObject;
        if (target == null)
        {
            // Without a map or a target, IDLE is asked for here and starts at the next update.
            owner.FsmManager?.SetNextFsmStateType(FsmStateType.IDLE);
            owner.BroadCastStop();
            return;
        }
        var reach = owner.Radius + target.Radius;
        // Compared with a squared distance: radii 1 and 2 give a reach of 3, kept as 9.
        ownerAndChaseTargetRange = reach * reach;
        if (!InRange(target))
        {
            owner.SetDestination(target.Position, MoveType.COMMON);
            StartMoving();
        }
        m_useSmallPath = owner.IsInSmallGrid();
        m_totalDuringTime = 0;
    }

    protected override void Update(float dt)
    {
        if (target != null && !InRange(target) && !Approach(target, dt)) return;
        isEnd = true;
    }

    protected override void End(FsmStateType nextState)
    {
        owner.OnMoveStop();
        target = null;
        base.End(nextState);
    }

    bool InRange(FieldObject target) => Vec2.DisPower(owner.Position, target.Position) <= ownerAndChaseTargetRange;

    /// <returns>Whether the way ends here.</returns>
    bool Approach(FieldObject target, float dt)
    {
        if (owner.CheckDestination()) StartMoving();
        m_totalDuringTime += dt;
        // Happens at most once in a visit, as the flag is set below; a way that began on the small
        // grid is never aimed anew here.
        if (!m_useSmallPath && m_totalDuringTime >= m_switchSmallPathTime && owner.IsInSmallGrid())
        {
            owner.SetDestination(target.Position, MoveType.COMMON);
            m_useSmallPath = true;
            m_totalDuringTime = 0;
        }
        return owner.OnMove(dt);
    }

    void StartMoving()
    {
        owner.OnMoveStart(1);
        owner.BroadCastMove();
    }
}
