using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillStartResponder
{
    [Unbuilt] public static void OnPlayerCastSkillStart(MSG_ZGC_SKILL_START msg) { }
}
