using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ShovelFlyResponder
{
    [Unbuilt] public static void OnShovelFly(MSG_ZGC_SHOVEL_TREASURE_FLY msg) { }
}
