/*
 * Removes the actors of the listed pets in one call.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class PetLeaveResponder
{
    public static void OnPetLeave(MSG_ZGC_PET_LEAVE msg) => CharacterManager.Inst.RemoveActorWithIds(msg.InstanceIdList);
}
