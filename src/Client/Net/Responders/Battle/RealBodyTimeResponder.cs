using Message.Gate.Protocol.GateC;

namespace NetWork;

static class RealBodyTimeResponder
{
    [Unbuilt] public static void OnRealBodyTime(MSG_ZGC_REALBODY_TIME msg) { }
}
