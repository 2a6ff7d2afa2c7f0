using Message.Gate.Protocol.GateC;

namespace NetWork;

static class TaskFlyResponder
{
    [Unbuilt] public static void OnTaskFly(MSG_ZGC_USE_TASKFLY_ANSWER msg) { }
}
