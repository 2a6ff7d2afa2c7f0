/*
 * Applies the hits of a skill in list order, with one caster and skill.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillEffectResponder
{
    public static void OnCastSkillEffect(MSG_ZGC_SKILL_EFF msg)
    {
        for (var i = 0; i < msg.DamageList.Count; i++) DamageResponder.Hit(msg.DamageList[i], msg.CasterId, msg.SkillId);
    }
}
