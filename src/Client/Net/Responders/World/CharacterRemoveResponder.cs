/*
 * Removes the listed instances one by one, without an event for the target display.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterRemoveResponder
{
    public static void OnCharacterRemove(MSG_GC_INSTANCES_REMOVE msg)
    {
        foreach (var id in msg.InstanceIdList) CharacterManager.Inst.RemoveActorAsync(id);
    }
}
