using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MixSkillEffectResponder
{
    /// <returns>Whether there is such an actor.</returns>
    [Unbuilt] public static bool OnMixSkillEffect(MSG_ZGC_MIX_SKILL_EFFECT msg) => false;
}
