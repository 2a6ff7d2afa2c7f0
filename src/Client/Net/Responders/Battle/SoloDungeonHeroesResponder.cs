using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SoloDungeonHeroesResponder
{
    [Unbuilt] public static void OnSetSoloDungeonHeroInfo(MSG_ZGC_DUNGEON_EQUIPED_HERO msg) { }
}
