/*
 * Acts on failure only: AlreadyLogin raises the disconnect notice, and any other error is just
 * logged.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ConnectToZoneResponder
{
    public static void OnConnectToZone(MSG_GC_TO_ZONE msg)
    {
        if (msg.Result == (int)ErrorCode.AlreadyLogin) EventManager.Dispatch(EventConst.DISCONNECT_TIPS, true);
        else if (msg.Result != (int)ErrorCode.Success) EngineLog.Info("[OnConnectToZone] errorCode:" + msg.Result);
    }
}
