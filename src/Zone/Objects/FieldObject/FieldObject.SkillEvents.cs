/*
 * Reports the steps of a cast to this object's trigger listeners: start, effect, hit and damage.
 * One step can send several messages, from the general to the special, so a listener picks how
 * narrowly it wants to hear. Most payloads that must be built or boxed wait for a subscriber
 * check, which keeps unheard events cheap. The message about an ally's skill goes through the
 * dungeon instead.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    public void DispathCastSkillMsg() => DispatchMessage(TriggerMessageType.CastSkill, null);

    public void DispathCastLastBodyAttackMsg() => DispatchMessage(TriggerMessageType.CastBodySkillLastOne, null);

    public void DispatchTargetsInSkillRange(List<FieldObject> targets, int skillId)
    {
        if (SubcribedMessage(TriggerMessageType.CheckTargetInSkillRange))
            DispatchMessage(TriggerMessageType.CheckTargetInSkillRange, new TargetInSkillRangeMsg(targets, skillId));
    }

    /// <summary>
    /// Carries 0 as damage, so a listener can use only the skill id and the target.
    /// </summary>
    public void DispatchHeroDoDamageBeforeStartFightMsg(int skillId, FieldObject target) =>
        DispatchDoDamage(TriggerMessageType.AnySkillDoDamageBefore, skillId, 0, target);

    public void DispatchAnySkilDoDamageMsg(int skillId, long damage, FieldObject target) =>
        DispatchDoDamage(TriggerMessageType.AnySkillDoDamage, skillId, damage, target);

    /// <param name="damage">The largest of the effect's.</param>
    public void DispatchOneSkilDoDamageMsg(int skillId, long damage)
    {
        // An effect without damage is not reported. No target goes along, because the amount is
        // the maximum over the whole effect.
        if (damage > 0) DispatchDoDamage(TriggerMessageType.OneSkillDamage, skillId, damage, null);
    }

    void DispatchDoDamage(TriggerMessageType type, int skillId, long damage, FieldObject? target)
    {
        if (SubcribedMessage(type)) DispatchMessage(type, new DoDamageTriMsg(damage, skillId, target));
    }

    public void DispatchSkillHitTargetMsg(SkillModel model, List<FieldObject> targets)
    {
        // A skill that hit nobody sends none of the hit messages.
        if (targets.Count == 0) return;
        DispatchSkillHit(TriggerMessageType.AnySkillHit, model, targets);
        DispatchSkillHit(TriggerMessageType.SkillTypeHit, model, targets);
        // The three checks are independent. A model that is both a normal skill and a real body
        // skill sends four messages: AnySkillHit, SkillTypeHit, NormalSkillHit and BodyHit.
        if (model.IsNormalSkill()) DispatchSkillHit(TriggerMessageType.NormalSkillHit, model, targets);
        if (model.IsNormalAttack()) DispatchSkillHit(TriggerMessageType.NormalAtkHit, model, targets);
        if (model.IsRealBodySkill()) DispatchSkillHit(TriggerMessageType.BodyHit, model, targets);
    }

    void DispatchSkillHit(TriggerMessageType type, SkillModel model, List<FieldObject> targets)
    {
        // Each type gets a new SkillHitMsg built from the same list, so a listener that changes
        // the list may affect the messages after it.
        if (SubcribedMessage(type)) DispatchMessage(type, new SkillHitMsg(model, targets));
    }

    public void DispatchAnySkilDoDamageTargetListMsg(int skillId, List<FieldObject> targets)
    {
        if (SubcribedMessage(TriggerMessageType.AnySkillDoDamageTargetList))
            DispatchMessage(TriggerMessageType.AnySkillDoDamageTargetList, new DoDamageTargetListTriMsg(skillId, targets));
    }

    public void DispatchSkillEffMsg(int skillId) => DispatchNumber(TriggerMessageType.SkillEffect, skillId);

    public void DisPatchSkillCastCountMsg(Skill skill) => DispatchMessage(TriggerMessageType.SkillCastCount, skill);

    public void DispatchSkillStartMsg(SkillModel model, int targetId)
    {
        DispatchNumber(TriggerMessageType.SkillStart, model.Id);
        // The numbers differ in meaning: the type goes out here, the skill id in SkillStart and
        // NormalSkillStart, and the target id in NormalAtkStart.
        DispatchNumber(TriggerMessageType.SkillTypeStart, (int)model.Type);
        if (model.IsNormalSkill())
        {
            DispatchNumber(TriggerMessageType.NormalSkillStart, model.Id);
            DispatchAllySkillTypeStartMessage(model);
        }
        if (model.IsNormalAttack()) DispatchNumber(TriggerMessageType.NormalAtkStart, targetId);
    }

    /// <summary>
    /// Outside a dungeon CurDungeon is null and nothing is sent.
    /// </summary>
    public void DispatchAllySkillTypeStartMessage(SkillModel model) =>
        CurDungeon?.DispatchBridgeTriggerMessage(this, TriggerMessageType.AllySkillTypeStart, new SkillStartMsg(model, this));

    // Boxes the number only for a listener.
    void DispatchNumber(TriggerMessageType type, int value)
    {
        if (SubcribedMessage(type)) DispatchMessage(type, value);
    }
}
