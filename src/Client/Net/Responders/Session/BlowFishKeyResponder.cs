using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BlowFishKeyResponder
{
    [Unbuilt] public static void OnGetBlowFishKey(MSG_GC_BLOWFISHKEY msg) { }
}
