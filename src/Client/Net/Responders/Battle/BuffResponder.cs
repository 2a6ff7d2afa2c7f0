using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BuffResponder
{
    [Unbuilt] public static void OnBroadcastAddBuff(MSG_ZGC_ADD_BUFF msg) { }

    [Unbuilt] public static void OnBroadcastRemoveBuff(MSG_ZGC_REMOVE_BUFF msg) { }

    /// <returns>Whether there is such an actor.</returns>
    [Unbuilt] public static bool OnBuffSpecEnd(MSG_ZGC_BUFF_SPEC_END msg) => false;
}
