/*
 * Begins a task flight and has the path-finding data cleared; an answer without an animation
 * changes nothing.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class TaskFlyResponder
{
    public static void OnTaskFly(MSG_ZGC_USE_TASKFLY_ANSWER msg)
    {
        if (!msg.HasAnim) return;
        PLAYER.SetTaskFlying(true, false);
        // The last wish counts.
        PLAYER.IsShovelFly = false;
        EventManager.Dispatch(EventConst.TASK_CLEAR_FINDING_DATA);
    }
}
