using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MonsterEnterResponder
{
    [Unbuilt] public static void OnRecMonsterEnterList(MSG_GC_MONSTER_ENTER_LIST msg) { }

    [Unbuilt] public static void BindMonsterInfo(MSG_ZGC_MONSTER_SIMPLE_INFO msg) { }
}
