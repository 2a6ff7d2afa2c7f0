/*
 * Sets the ids of four messages from client to login server; running it again changes nothing.
 */
using Message.IdGenerator;

namespace Message.Client.Protocol.CBarrack;

public static class CBarrackIdGenerator
{
    public static void GenerateId()
    {
        Id<MSG_CB_HEARTBEAT>.Value = 0x1700001;
        Id<MSG_CB_USER_LOGIN>.Value = 0x1700002;
        Id<MSG_CB_LOGIN_SERVERS>.Value = 0x1700003;
        Id<MSG_CB_SERVER_STATE>.Value = 0x1700004;
    }
}
