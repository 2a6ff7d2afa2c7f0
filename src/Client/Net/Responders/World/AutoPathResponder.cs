/*
 * Shows a floating tip if path finding is answered with NotOpen; other results are ignored.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class AutoPathResponder
{
    public static void OnResAutoPath(MSG_ZGC_AUTOPATHFINDING msg)
    {
        if (msg.Result == (int)ErrorCode.NotOpen) EventManager.Dispatch(EventConst.FLOATING_TIPS, "map_crosslimit");
    }
}
