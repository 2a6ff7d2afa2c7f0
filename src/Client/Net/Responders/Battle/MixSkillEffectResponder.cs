/*
 * Starts the effect of a mixed skill through BattleManager, but only if the actor with the first
 * id exists.
 */
using Battle;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MixSkillEffectResponder
{
    /// <returns>Whether there is such an actor.</returns>
    public static bool OnMixSkillEffect(MSG_ZGC_MIX_SKILL_EFFECT msg)
    {
        if (CharacterManager.Inst.GetActorById(msg.InstanceId1) == null) return false;
        BattleManager.Inst.MixSkillEffect(msg.InstanceId1, msg.ComposeId);
        return true;
    }
}
