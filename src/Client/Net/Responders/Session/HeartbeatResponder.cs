using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace NetWork;

/// <summary>Only answers, whatever the heartbeat carries: the client starts none itself.</summary>
static class HeartbeatResponder
{
    public static bool OnGateHeartbeat(BodyReader stream)
    {
        NET.Send(new MSG_CG_HEARTBEAT());
        return true;
    }

    public static bool OnBarrackHeartbeat(BodyReader stream)
    {
        NET.Send(new MSG_CB_HEARTBEAT());
        return true;
    }
}
