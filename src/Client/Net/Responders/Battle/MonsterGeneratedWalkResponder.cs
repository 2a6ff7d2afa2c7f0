using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MonsterGeneratedWalkResponder
{
    [Unbuilt] public static void OnMonsterGenRatedWalk(MSG_ZGC_MONSTER_GENERATED_WALK msg) { }
}
