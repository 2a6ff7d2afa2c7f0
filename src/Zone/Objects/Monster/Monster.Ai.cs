/*
 * Drives a monster's behaviour in battle. FsmAIUpdate looks at the current state and, once that
 * has ended, asks the state machine for the next; most roads lead back to MONSTER_SEARCH. States
 * that pass data on, such as the skill to cast, go through LeaveAttack or the state's own Leave.
 * The collision tests serve GetNonCollisionPos, which looks for a free spot around a target.
 */
namespace ZoneServerLib;

public partial class Monster
{
    public override void FsmAIUpdate(float dt)
    {
        if (!InBattle || fsmManager == null) return;
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            // The only state that is left without waiting for its end.
            case FsmStateType.BASE:
                fsmManager.SetNextFsmStateType(FsmStateType.MONSTER_SEARCH);
                break;
            case FsmStateType.IDLE or FsmStateType.SKILL or FsmStateType.MONSTER_BORN or FsmStateType.MONSTER_RETURN:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(FsmStateType.MONSTER_SEARCH);
                break;
            // Goes to IDLE first, which leads on to a search when it ends, provided the monster is
            // still in battle.
            case FsmStateType.DEAD:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(FsmStateType.IDLE);
                break;
            case FsmStateType.MONSTER_ATTACK:
                if (state.IsEnd) LeaveAttack(fsmManager, (FsmAttackState)state);
                break;
            // These two choose their own successor, so Next must be set by the time they end.
            case FsmStateType.MONSTER_SEARCH or FsmStateType.MONSTER_FOLLOW:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(state.Next);
                break;
            case FsmStateType.MONSTER_SURROUND:
                if (state.IsEnd) ((FsmSurroundState)state).Leave(fsmManager, FsmStateType.MONSTER_SEARCH);
                break;
            // A state added in InitFSM needs a case above; otherwise this method never moves the
            // monster out of it.
            default:
                Log.Warn("monster fsm ai update failed: cur state {0} not supported", state.FsmStateType);
                break;
        }
    }

    /// <summary>
    /// Casting needs the chosen skill and surrounding needs NextParam, so both are handed over with
    /// the request. Any Next not named here ends in a search.
    /// </summary>
    static void LeaveAttack(FsmManager machine, FsmAttackState attack)
    {
        if (attack.Next == FsmStateType.MONSTER_RETURN) machine.SetNextFsmStateType(FsmStateType.MONSTER_RETURN);
        else if (attack.Next == FsmStateType.SKILL) machine.SetNextFsmStateType(FsmStateType.SKILL, true, attack.Skill);
        else if (attack.Next == FsmStateType.MONSTER_SURROUND)
            machine.SetNextFsmStateType(FsmStateType.MONSTER_SURROUND, false, attack.NextParam);
        else
            machine.SetNextFsmStateType(FsmStateType.MONSTER_SEARCH);
    }

    /// <summary>Whether it was drawn too far away from where it appeared.</summary>
    public bool CheckReturn() => !Vec2.InRange(Position, GenCenter, SearchRange);

    /// <summary>Whether a larger monster is in the way.</summary>
    public bool CheckCollision(Vec2 pos)
    {
        if (currentMap == null) return false;
        // Sizes come from the models, so SetRadius does not change this test. Only a strictly
        // larger monster blocks, so of two that meet at most one gives way, and equals ignore each
        // other. With radii 1 and 2, the smaller is blocked at a distance below 3.
        var radius = MonsterModel.Radius;
        foreach (var other in currentMap.GetMonsters().Values)
            if (other != this && other.MonsterModel.Radius > radius
                && Vec2.GetDistance(other.Position, pos) < radius + other.MonsterModel.Radius)
                return true;
        return false;
    }

    /// <returns>Whether a free spot around the target was found, and that spot or the own position.</returns>
    public CShapeCustomExtend.Tuple<bool, Vec2> GetNonCollisionPos(
        FieldObject target, Vec2 pos, float skillDis, float deltaLength) =>
        this.FindFreeSpot(target, target.Radius + MonsterModel.Radius + skillDis - deltaLength, CheckCollision);
}
