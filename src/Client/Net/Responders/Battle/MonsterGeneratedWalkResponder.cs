/*
 * Sets the player's own actor walking straight, with the id and vector from the message, if there
 * is such an actor.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MonsterGeneratedWalkResponder
{
    public static void OnMonsterGenRatedWalk(MSG_ZGC_MONSTER_GENERATED_WALK msg) =>
        PLAYER.CurrentActor.OrNull()?.SetPlayerWalkStraight(msg.GenId, msg.WalkVecX, msg.WalkVecY);
}
