using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ReconnectResponder
{
    [Unbuilt] public static void OnReconectLogin(MSG_GC_RECONNECT_LOGIN msg) { }
}
