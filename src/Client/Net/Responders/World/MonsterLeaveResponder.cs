using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MonsterLeaveResponder
{
    [Unbuilt] public static void OnMonsterLeave(MSG_ZGC_MONSTER_LEAVE msg) { }
}
