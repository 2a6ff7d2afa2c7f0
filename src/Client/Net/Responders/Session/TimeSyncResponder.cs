using Message.Gate.Protocol.GateC;

namespace NetWork;

static class TimeSyncResponder
{
    [Unbuilt] public static void OnTimeSync(MSG_GC_TIME_SYNC msg) { }
}
