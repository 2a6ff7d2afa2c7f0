/*
 * Decides what a hero does next, in a dungeon and outside. FsmUpdate calls FsmAIUpdate only while
 * no next state is pending, and the branch taken then maps the current state to a successor.
 * Several states pick their successor themselves in Next, and the code here only hands it to the
 * machine with the parameters it needs. FindTarget and the distance checks answer questions about
 * enemies and about the owner.
 */
namespace ZoneServerLib;

public partial class Hero
{
    const int MaxCandidates = 10;

    public override void FsmAIUpdate(float dt)
    {
        // Without a map neither branch runs and no successor is chosen.
        if (InDungeon) FightingAIUpdate(dt);
        else if (currentMap != null) PeaceAIUpdate();
    }

    public void FightingAIUpdate(float dt)
    {
        // Both walks come before the switch. One that returns true ends this update, and the
        // second is not tried after the first succeeded.
        if (!InBattle || fsmManager == null || TryWalkStraight(dt) || TryWalkOneSide()) return;
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            case FsmStateType.BASE:
                fsmManager.SetNextFsmStateType(FsmStateType.HERO_IDLE);
                break;
            // These states have their successor fixed here: they run to their end and lead back to
            // HERO_IDLE.
            case FsmStateType.IDLE or FsmStateType.RUN or FsmStateType.SKILL or FsmStateType.DEAD or FsmStateType.HERO_TRANSMIT:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(FsmStateType.HERO_IDLE);
                break;
            case FsmStateType.HERO_WALK or FsmStateType.HERO_FOLLOW or FsmStateType.HERO_IDLE or FsmStateType.HERO_WALK_STRAIGHT:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(state.Next);
                break;
            case FsmStateType.HERO_ATTACK:
                // An attack may lead on to a surround or a skill, which need parameters, so Next
                // alone is not enough.
                if (state.IsEnd) LeaveAttack(fsmManager, (FsmAttackState)state);
                break;
            case FsmStateType.HERO_SURROUND:
                if (state.IsEnd) ((FsmSurroundState)state).Leave(fsmManager, FsmStateType.HERO_IDLE);
                break;
            default:
                Log.Warn("hero fighting fsm ai update failed: cur state {0} not supported", state.FsmStateType);
                break;
        }
    }

    static void LeaveAttack(FsmManager machine, FsmAttackState attack)
    {
        // A Next that is named in neither check is treated as a skill cast, so a new successor of
        // the attack needs its own branch here.
        if (attack.Next is FsmStateType.HERO_IDLE or FsmStateType.HERO_TRANSMIT)
            machine.SetNextFsmStateType(attack.Next);
        else if (attack.Next == FsmStateType.HERO_SURROUND)
            machine.SetNextFsmStateType(FsmStateType.HERO_SURROUND, false, attack.NextParam);
        else
            machine.SetNextFsmStateType(FsmStateType.SKILL, true, attack.Skill);
    }

    public void PeaceAIUpdate()
    {
        if (fsmManager == null) return;
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            // Unlike in a fight, these states do not wait for IsEnd: the walk is requested at
            // once.
            case FsmStateType.BASE or FsmStateType.IDLE or FsmStateType.RUN or FsmStateType.SKILL or FsmStateType.DEAD:
                fsmManager.SetNextFsmStateType(FsmStateType.HERO_WALK);
                break;
            case FsmStateType.HERO_WALK or FsmStateType.HERO_FOLLOW or FsmStateType.HERO_IDLE:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(state.Next);
                break;
            case FsmStateType.HERO_TRANSMIT:
                if (state.IsEnd) fsmManager.SetNextFsmStateType(FsmStateType.HERO_WALK);
                break;
            default:
                Log.Warn("hero fsm ai update failed: cur state {0} not supported", state.FsmStateType);
                break;
        }
    }

    /// <summary>Looks for an enemy near the owner, unless there is a living one already.</summary>
    /// <returns>Whether a ready skill has a target.</returns>
    public bool FindTarget()
    {
        if (hateManager is { Target: null })
        {
            targetList.Clear();
            // The circle lies around the hero, but NearestToOwner then measures from the owner. So
            // the enemy chosen need not be the one nearest to the hero.
            this.GetEnemyInSplash(this, SplashType.Circle, Position, Vec2.zero, HateRange, 0, 0, targetList, MaxCandidates);
            if (NearestToOwner(targetList) is { } enemy) hateManager.SetTarget(enemy);
        }
        // Asked even when no target was found. Only the success counts here, and the fetched
        // values are dropped.
        return skillEngine?.TryFetchOneSkill(out _, out _, out _) ?? false;
    }

    FieldObject? NearestToOwner(List<FieldObject> candidates)
    {
        FieldObject? best = null;
        var bestRange = double.MaxValue;
        foreach (var one in candidates)
        {
            var range = Vec2.GetRangePower(Owner.Position, one.Position);
            // The smaller range wins, and a tie goes to the higher HateRatio. With ranges 9, 4, 4
            // and ratios 1, 1, 2 the second replaces the first and the third the second. If the
            // ratio is equal too, the earlier one stays.
            if (best != null && (range > bestRange || range == bestRange && one.HateRatio <= best.HateRatio)) continue;
            best = one;
            bestRange = range;
        }
        return best;
    }

    public bool InBattleField() => InBattle;

    /// <summary>
    /// This check and the two below differ only in the radius around the owner.
    /// </summary>
    public bool InTransmitDis() => Vec2.InRange(Position, Owner.Position, TransmitDistance);

    public bool InFollowDis() => Vec2.InRange(Position, Owner.Position, FollowDistance);

    public bool InWalkDis() => Vec2.InRange(Position, Owner.Position, WalkRange);
}
