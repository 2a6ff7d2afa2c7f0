using Message.Gate.Protocol.GateC;

namespace NetWork;

static class StartFightingResponder
{
    [Unbuilt] public static void OnStartFighting(MSG_ZGC_STARTFIGHTING msg) { }
}
