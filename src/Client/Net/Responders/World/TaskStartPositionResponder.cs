/*
 * Ends the task flight here only if the map stays the same.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class TaskStartPositionResponder
{
    public static void OnTaskStartPos(MSG_ZGC_TASKFLY_POSITION_SETDONE msg)
    {
        if (PLAYER.IsTheSameMap) PLAYER.SetTaskFlying(false, false);
    }
}
