/*
 * Asks for the account's characters, naming the account, the login token and the current channel.
 */
using Message.Client.Protocol.CGate;

namespace NetWork;

static class CharacterListRequest
{
    /// <param name="token">From the login server's answer.</param>
    public static void Send(int token) =>
        NET.Send(new MSG_CG_CHARACTER_LIST { AccountId = PLAYER.accountName, Token = token, ChannelName = SDKUtil.Inst.CurChannelID });
}
