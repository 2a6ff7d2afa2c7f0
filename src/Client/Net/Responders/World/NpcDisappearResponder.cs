using Message.Gate.Protocol.GateC;

namespace NetWork;

static class NpcDisappearResponder
{
    [Unbuilt] public static void OnRecNPCDisappera(MSG_ZGC_NPC_DISAPPEAR msg) { }
}
