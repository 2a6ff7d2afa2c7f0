/*
 * Without an animation only marks a shovel run; otherwise sets both flight flags before it
 * requests the start.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ShovelFlyResponder
{
    public static void OnShovelFly(MSG_ZGC_SHOVEL_TREASURE_FLY msg)
    {
        if (!msg.HasAnim)
        {
            PLAYER.IsShovelRun = true;
            return;
        }
        PLAYER.SetTaskFlying(true, false);
        PLAYER.IsShovelFly = true;
        NET.GAME_REQ.RequestTreasureFlyStart();
    }
}
