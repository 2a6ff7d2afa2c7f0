/*
 * Passes the rewards of a shovel game on, unless the list is empty.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ShovelRewardsResponder
{
    public static void OnShovelStartRewards(MSG_ZGC_SHOVEL_GAME_START msg)
    {
        if (msg.RewardIdList.Count > 0) ShovelGameManager.Inst().SetShovelGameRewards(msg);
    }
}
