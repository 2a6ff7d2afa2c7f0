/*
 * Passes the result of the player's own cast to the skill mask of the UI.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CastSkillResponder
{
    /// <summary>Answers the player's own cast.</summary>
    public static void OnCastSkill(MSG_ZGC_CAST_SKILL msg)
    {
        var player = PLAYER.CurrentActor;
        if (player == null) return;
        var skill = player.SkillManager?.GetSkill(msg.SkillId);
        // These kinds leave the mask alone. A skill that isn't found is not among them, so its
        // answer still reaches the mask.
        if (skill != null && (skill.IsNormalAttack() || skill.IsRealBodyAttack() || skill.IsBodySkill())) return;
        player.SetUISkillMask(msg.Result == (int)ErrorCode.Success, PLAYER.CurrentActorInfo.baseId, false);
    }
}
