using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HateTargetResponder
{
    [Unbuilt] public static void OnSetHateTarget(MSG_ZGC_HATE_INFO msg) { }
}
