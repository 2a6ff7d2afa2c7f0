using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillAlarmResponder
{
    /// <returns>Whether there is such an actor.</returns>
    [Unbuilt] public static bool OnSkillAlarm(MSG_ZGC_SKILL_ALARM msg) => false;
}
