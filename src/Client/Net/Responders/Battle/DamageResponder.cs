/*
 * Applies a damage record to its target, whether or not the caller knows who caused it.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class DamageResponder
{
    /// <returns>Whether there is such an actor.</returns>
    public static bool OnDamage(MSG_ZGC_DAMAGE msg) => Hit(msg, 0, 0);

    /// <summary>
    /// OnDamage has neither caster nor skill to name and passes 0 for both.
    /// </summary>
    public static bool Hit(MSG_ZGC_DAMAGE damage, int casterId, int skillId)
    {
        var target = CharacterManager.Inst.GetActorById(damage.TargetId);
        if (target == null) return false;
        target.OnHit(damage.Damage, damage.Critical, damage.Dodge, damage.Immune, casterId, skillId, damage.DamageType, damage.ExtraDamage);
        return true;
    }
}
