/*
 * Removes the listed NPCs through CharacterManager's separate method for them.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class NpcDisappearResponder
{
    public static void OnRecNPCDisappera(MSG_ZGC_NPC_DISAPPEAR msg) => CharacterManager.Inst.RemoveNPCActorWithIds(msg.NPCList);
}
