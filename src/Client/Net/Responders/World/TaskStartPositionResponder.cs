using Message.Gate.Protocol.GateC;

namespace NetWork;

static class TaskStartPositionResponder
{
    [Unbuilt] public static void OnTaskStartPos(MSG_ZGC_TASKFLY_POSITION_SETDONE msg) { }
}
