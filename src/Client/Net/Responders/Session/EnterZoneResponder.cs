using Message.Gate.Protocol.GateC;

namespace NetWork;

static class EnterZoneResponder
{
    [Unbuilt] public static void OnEnterZone(MSG_GC_ENTER_ZONE msg) { }
}
