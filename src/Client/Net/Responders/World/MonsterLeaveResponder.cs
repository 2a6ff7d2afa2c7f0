/*
 * Calls OnDead for listed monsters whose flag is false; flagged ones are left alone.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MonsterLeaveResponder
{
    public static void OnMonsterLeave(MSG_ZGC_MONSTER_LEAVE msg)
    {
        foreach (var (id, isGone) in msg.InstanceIdList)
            if (!isGone) CharacterManager.Inst.GetActorById(id).OrNull()?.OnDead();
    }
}
