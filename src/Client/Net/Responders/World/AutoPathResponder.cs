using Message.Gate.Protocol.GateC;

namespace NetWork;

static class AutoPathResponder
{
    [Unbuilt] public static void OnResAutoPath(MSG_ZGC_AUTOPATHFINDING msg) { }
}
