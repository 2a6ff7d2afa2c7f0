/*
 * Walks an NPC after its follow target until the squared distance is within followDis. While it
 * walks, each update renews the destination, but the target itself is looked up again only at
 * every Interval. Nothing here ends the state, so it lasts until another one is asked for.
 */
namespace BattleClientLib;

/// <summary>Follows the player.</summary>
public class FSMNPCFollowClient(Actor owner, float followDis) : FsmBaseState(owner, FsmStateType.NPC_FOLLOW_CLIENT)
{
    // Seconds between two looks at a target that stood still.
    const float Interval = 0.5f;

    // Squared.
    readonly float followDis = followDis;
    readonly NPCActor? npc = owner as NPCActor;
    Actor? target;
    bool isMoving;

    /// <summary>
    /// Both sides are squared: a followDis of 4 lets the NPC stop two map units away.
    /// </summary>
    bool IsNear => GameUtil.DisPower(target!.Position, owner.Position) <= followDis;

    public override void Start(FsmStateType previous)
    {
        target = npc.OrNull()?.GetFollowTarget();
        isMoving = false;
        if (target != null && !IsNear) StartFollowing(target);
    }

    public override void Update(float deltaTime)
    {
        elapsedTime += deltaTime;
        if (isMoving && target != null)
        {
            if (IsNear)
            {
                StopFollowing();
                return;
            }
            owner.SetDestination(target.Position);
            if (owner.CheckDestination()) owner.OnMoveStart();
            owner.OnMove(deltaTime);
        }
        if (elapsedTime < Interval) return;
        elapsedTime = 0;
        // A target lost between two looks only suspends the movement; a null result here stops it.
        target = npc.OrNull()?.GetFollowTarget();
        if (target != null)
        {
            if (!IsNear) StartFollowing(target);
        }
        else if (isMoving) StopFollowing();
    }

    void StartFollowing(Actor target)
    {
        isMoving = true;
        owner.SetDestination(target.Position);
        owner.OnMoveStart();
    }

    void StopFollowing()
    {
        isMoving = false;
        owner.OnMoveStop();
        owner.PlayIdleAnim(true);
    }
}
