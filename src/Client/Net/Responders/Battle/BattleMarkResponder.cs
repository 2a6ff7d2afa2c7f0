using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BattleMarkResponder
{
    [Unbuilt] public static void OnGetBattleMark(MSG_ZGC_MARK msg) { }
}
