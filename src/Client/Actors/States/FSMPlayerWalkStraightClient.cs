/*
 * Walks the owner once to its position plus the offset in the start parameter, and broadcasts both
 * the start and the stop.
 */
using Battle;

namespace BattleClientLib;

/// <summary>Walks by an offset while the character fights by itself.</summary>
public class FSMPlayerWalkStraightClient(Actor owner) : FsmBaseState(owner, FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT)
{
    // Seconds until the fight goes on.
    const float Breath = 0.02f;

    public override void Start(FsmStateType previous)
    {
        // A parameter of another type ends the state before any move; End still runs later and
        // clears what it must.
        if (startParam is not CShapeCustomExtend.Tuple<Vec2, int> way)
        {
            isEnd = true;
            return;
        }
        PLAYER.isFindPathInClient = true;
        owner.SetDestination(owner.Position + way.Item1);
        owner.OnMoveStart();
        owner.BroadCastMove();
    }

    public override void Update(float deltaTime)
    {
        owner.OnMove(deltaTime);
        if (!owner.CheckMoveEnd()) return;
        owner.OnMoveStop();
        owner.BroadCastStop();
        isEnd = true;
    }

    public override void End(FsmStateType nextType)
    {
        // Cleared here and not at the goal, so that a walk cut short by another state lowers the
        // flag too.
        PLAYER.isFindPathInClient = false;
        startParam = null;
        if (owner.IsMyActor && PlayerAutoAttack.Inst.IsUseAutoAllSkill()) PlayerAutoAttack.Inst.SetNextCheckTime(Breath);
    }
}
