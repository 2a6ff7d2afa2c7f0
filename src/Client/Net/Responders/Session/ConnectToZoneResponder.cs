using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ConnectToZoneResponder
{
    [Unbuilt] public static void OnConnectToZone(MSG_GC_TO_ZONE msg) { }
}
