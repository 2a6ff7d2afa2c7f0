using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ReconnectResponder
{
    public static void OnReconectLogin(MSG_GC_RECONNECT_LOGIN msg)
    {
        NET.Protocol?.OnReturnAnswered();
        switch ((ErrorCode)msg.Result)
        {
            case ErrorCode.Success:
                EngineLog.Info("[NET]Reconnnect Success");
                // What was walked meanwhile, nobody else knows. First, since the figure itself may be told anew.
                if (!MapManager.Inst.IsDungeonMap() && !PLAYER.mapTransforming && PLAYER.CurrentActor != null) PLAYER.StopMove();
                NET.Protocol?.OnResumed();
                break;
            // The server still holds the old connection.
            case ErrorCode.NotClosed:
                NET.GAME_REQ.ReqReconnectLogin();
                break;
            default:
                EventManager.Dispatch(EventConst.DISCONNECT_TIPS);
                break;
        }
    }
}
