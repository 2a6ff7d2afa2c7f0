using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HeroLeaveResponder
{
    [Unbuilt] public static void OnHeroLeave(MSG_ZGC_HERO_LEAVE msg) { }
}
