using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HeroSoulRingResponder
{
    [Unbuilt] public static void OnShowHeroSoulRing(MSG_ZGC_SHOW_HERO_SOULRING msg) { }
}
