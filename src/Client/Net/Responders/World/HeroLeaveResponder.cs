/*
 * Removes the actors of the listed heroes in one call.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HeroLeaveResponder
{
    public static void OnHeroLeave(MSG_ZGC_HERO_LEAVE msg) => CharacterManager.Inst.RemoveActorWithIds(msg.InstanceIdList);
}
