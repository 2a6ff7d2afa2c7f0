using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CastSkillResponder
{
    [Unbuilt] public static void OnCastSkill(MSG_ZGC_CAST_SKILL msg) { }
}
