using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace NetWork;

/// <summary>Only answers: the client starts no heartbeat itself.</summary>
static class HeartbeatResponder
{
    public static void OnGateHeartbeat(MSG_GC_HEARTBEAT msg) => NET.Send(new MSG_CG_HEARTBEAT());

    public static void OnBarrackHeartbeat(MSG_BC_HEARTBEAT msg) => NET.Send(new MSG_CB_HEARTBEAT());
}
