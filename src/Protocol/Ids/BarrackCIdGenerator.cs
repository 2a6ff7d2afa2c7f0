/*
 * Sets the ids of three messages from login server to client, 0 until then.
 */
using Message.IdGenerator;

namespace Message.Barrack.Protocol.BarrackC;

public static class BarrackCIdGenerator
{
    public static void GenerateId()
    {
        Id<MSG_BC_HEARTBEAT>.Value = 0x7100001;
        Id<MSG_BC_USER_LOGIN>.Value = 0x7100002;
        Id<MSG_BC_LOGIN_SERVERS>.Value = 0x7100003;
    }
}
