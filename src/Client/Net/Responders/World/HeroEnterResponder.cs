using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HeroEnterResponder
{
    [Unbuilt] public static void OnRecHeroEnterList(MSG_GC_HERO_ENTER_LIST msg) { }

    [Unbuilt] public static void BindHeroInfo(MSG_ZGC_HERO_SIMPLE_INFO msg) { }
}
