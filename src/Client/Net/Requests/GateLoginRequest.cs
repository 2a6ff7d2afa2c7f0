/*
 * Logs the account in at the gate with the token from the login server; the optional log line
 * names account and channel but not the token.
 */
using Message.Client.Protocol.CGate;

namespace NetWork;

static class GateLoginRequest
{
    /// <param name="token">From the login server's answer.</param>
    public static void Send(int token)
    {
        MSG_CG_LOGIN login = new() { AccountId = PLAYER.accountName, Token = token, ChannelName = SDKUtil.Inst.CurChannelID };
        if (SDKUtil.Inst.SdkLogEnable) EngineLog.Info($"AccountId:{login.AccountId} ChannelName:{login.ChannelName}");
        NET.Send(login);
    }
}
