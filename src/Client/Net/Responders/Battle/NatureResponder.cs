using Message.Gate.Protocol.GateC;

namespace NetWork;

static class NatureResponder
{
    [Unbuilt] public static void OnBroadcastUpdateNature(MSG_ZGC_UPDATE_BASIC_NATURE msg) { }
}
