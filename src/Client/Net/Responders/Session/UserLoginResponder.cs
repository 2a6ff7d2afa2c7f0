using CustomEventSystem;
using Message.Barrack.Protocol.BarrackC;

namespace NetWork;

static class UserLoginResponder
{
    public static void OnRecUserLogin(MSG_BC_USER_LOGIN msg)
    {
        switch ((ErrorCode)msg.Result)
        {
            case ErrorCode.Success:
                var servers = ServerManager.Instance;
                // A server behind a router doesn't know by which name it was found, and names none.
                servers.curGateServerItem = new(servers.GetCurServerId(), msg.GateIp != "" ? msg.GateIp : NET.Protocol!.IP, msg.GatePort);
                servers.SaveCurServerData();
                // Now, and not once the gate is reached: a refused first try replaces that step.
                PLAYER.loginToken = msg.Token;
                EventManager.Dispatch(EventConst.ON_WAIT_ENTER_GAME);
                NET.Protocol!.ConnectToGate(OnGateConnected);
                break;
            case ErrorCode.BadVersion:
                UI.CloseWait();
                EventManager.Dispatch(EventConst.ON_BAD_VERSION);
                break;
        }
    }

    static void OnGateConnected()
    {
        if (NET.Protocol!.NeedsKey) NET.GAME_REQ.RequestBlowFishKey();
        else NET.GAME_REQ.ReqLogin(PLAYER.loginToken);
    }
}
