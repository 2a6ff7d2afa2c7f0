using Message.Gate.Protocol.GateC;

namespace NetWork;

static class NpcAppearResponder
{
    [Unbuilt] public static void OnRecNPCAppera(MSG_ZGC_NPC_APPEAR msg) { }
}
