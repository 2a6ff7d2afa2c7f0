/*
 * Follows the enemy that HateManager names and stops once it is within FollowRange. Every update
 * moves the monster, but decisions wait for FollowTick. The following flag says whether a way of
 * this state is under way, so StartFollowing and StopFollowing must keep it in step with the
 * movement.
 */
namespace ZoneServerLib;

/// <summary>Keeps near the hated enemy until a skill is ready.</summary>
public class FsmMonsterFollow(Monster monster) : FsmBaseState(monster, FsmStateType.MONSTER_FOLLOW)
{
    const float FollowTick = 0.5f;

    protected new readonly Monster monster = monster;

    // Where the enemy was when the way was chosen.
    Vec2 followPos = Vec2.zero;
    bool following;

    protected override void Start(FsmStateType prevState)
    {
        // Reset before anything else, since GoToNextState would otherwise stop a way left from an
        // earlier visit.
        following = false;
        if (monster.HateManager?.Target is not { } enemy) GoToNextState(FsmStateType.MONSTER_SEARCH);
        else if (!InFollowRange(enemy)) StartFollowing(enemy);
    }

    protected override void Update(float dt)
    {
        if (following && monster.OnMove(dt)) StopFollowing();
        if (!Tick(dt, FollowTick)) return;
        // The order is the priority: a ready skill, then the way home, then the enemy, and a new
        // search when there is none.
        if (monster.SkillEngine?.TryFetchOneSkill(out _, out _, out _) ?? false)
            GoToNextState(FsmStateType.MONSTER_ATTACK);
        else if (monster.CheckReturn()) GoToNextState(FsmStateType.MONSTER_RETURN);
        else if (monster.HateManager?.Target is { } enemy) CheckFollowing(enemy);
        else
            GoToNextState(FsmStateType.MONSTER_SEARCH);
    }

    protected override void GoToNextState(FsmStateType state)
    {
        base.GoToNextState(state);
        if (following) StopFollowing();
    }

    bool InFollowRange(FieldObject enemy) => Vec2.InRange(monster.Position, enemy.Position, monster.FollowRange);

    /// <summary>
    /// An enemy that left followPos gets a new way. Otherwise equal flags mean a change is due:
    /// with a FollowRange of 5, a walking monster stops at distance 4 and a standing one starts at
    /// 6.
    /// </summary>
    void CheckFollowing(FieldObject enemy)
    {
        if (following && !Vec2.VeryClose(followPos, enemy.Position)) RestartFollowing(enemy);
        else if (following == InFollowRange(enemy))
            if (following) StopFollowing();
            else
                StartFollowing(enemy);
    }

    void StartFollowing(FieldObject enemy)
    {
        following = true;
        // A copy, so that a later move of the enemy shows as a difference from followPos.
        followPos = enemy.Position.Clone();
        monster.SetDestination(followPos, MoveType.COMMON);
        monster.OnMoveStart(1);
        monster.BroadCastMove();
    }

    void StopFollowing()
    {
        following = false;
        monster.OnMoveStop();
        monster.BroadCastStop();
    }

    void RestartFollowing(FieldObject enemy)
    {
        StopFollowing();
        StartFollowing(enemy);
    }
}
