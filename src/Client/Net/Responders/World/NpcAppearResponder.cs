/*
 * Binds the listed NPCs one by one, without any movement to follow.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class NpcAppearResponder
{
    public static void OnRecNPCAppera(MSG_ZGC_NPC_APPEAR msg)
    {
        foreach (var npc in msg.NPCList) CharacterManager.Inst.BindNPC(npc);
    }
}
