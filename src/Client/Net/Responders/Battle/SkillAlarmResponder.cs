/*
 * Hands a skill warning to the actor that casts it, and returns false if the caster's id finds
 * none.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillAlarmResponder
{
    /// <returns>Whether there is such an actor.</returns>
    public static bool OnSkillAlarm(MSG_ZGC_SKILL_ALARM msg)
    {
        var caster = CharacterManager.Inst.GetActorById(msg.CasterId);
        if (caster == null) return false;
        caster.SkillAlarm(msg.CasterId, msg.SkillId, msg.TargetId, msg.SkillPosX, msg.SkillPosY, msg.AngleX, msg.AngleY);
        return true;
    }
}
