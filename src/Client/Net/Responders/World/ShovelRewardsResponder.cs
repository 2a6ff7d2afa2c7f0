using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ShovelRewardsResponder
{
    [Unbuilt] public static void OnShovelStartRewards(MSG_ZGC_SHOVEL_GAME_START msg) { }
}
