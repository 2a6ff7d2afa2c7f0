using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HpResponder
{
    [Unbuilt] public static void OnBroadcastHp(MSG_ZGC_CHARACTER_HP msg) { }
}
