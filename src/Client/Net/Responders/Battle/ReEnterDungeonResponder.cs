using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ReEnterDungeonResponder
{
    [Unbuilt] public static void OnReEnterDungeon(MSG_ZGC_REENTER_DUNGEON msg) { }
}
