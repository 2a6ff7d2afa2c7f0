using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillEffectResponder
{
    [Unbuilt] public static void OnCastSkillEffect(MSG_ZGC_SKILL_EFF msg) { }
}
