using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BroadcastListResponder
{
    [Unbuilt] public static void OnBroadcastList(MSG_GC_BROADCAST_LIST msg) { }
}
