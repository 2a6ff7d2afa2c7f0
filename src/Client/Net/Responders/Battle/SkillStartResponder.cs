/*
 * Lets the caster perform a skill that the server has accepted; a refused cast or a missing caster
 * changes nothing.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillStartResponder
{
    public static void OnPlayerCastSkillStart(MSG_ZGC_SKILL_START msg)
    {
        if (msg.Success != (int)ErrorCode.Success) return;
        CharacterManager.Inst.GetActorById(msg.CasterId).OrNull()?.CastSkill(msg.SkillId, msg.AngleX, msg.AngleY, msg.SkillPosX, msg.SkillPosY, msg.TargetId);
    }
}
