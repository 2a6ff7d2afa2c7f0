using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ReviveResponder
{
    [Unbuilt] public static void OnPlayerRevive(MSG_ZGC_REVIVE msg) { }

    [Unbuilt] public static void OnFieldObjectRevive(MSG_ZGC_FIELDOBJECT_REVIVE msg) { }
}
