/*
 * Sets the server's time twice, in the scripts' TimeManager and in ServerManager, from the same
 * stamp.
 */
using System.Globalization;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class TimeSyncResponder
{
    public static void OnTimeSync(MSG_GC_TIME_SYNC msg)
    {
        // The table is released after the call.
        using (var clock = LuaManager.GetMainState()?.Get<object>("TimeManager") as LuaTable)
            LuaManager.Inst.Call("TimeManager.SetServerTime", clock, msg.TimeStamp.ToString(CultureInfo.InvariantCulture));
        ServerManager.Instance.SetServerTime(msg.TimeStamp);
    }
}
