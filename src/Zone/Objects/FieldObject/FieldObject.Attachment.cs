/*
 * Hangs marks, halos and triggers on an object and deals the extra damage that depends on a buff
 * or a mark. Most methods pass the call to a manager and do nothing while that manager is null, so
 * InitTrigger or its like has to come before AddTrigger. HeroOwnerAddTrigger differs: it works on
 * the owner of the casting hero.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    public void AddMark(FieldObject caster, int markId, int count)
    {
        // The dead take no new marks, but RemoveMark still works on them.
        if (!isDead) markManager?.AddMark(caster, markId, count);
    }

    public void RemoveMark(int markId) => markManager?.RemoveMark(markId);

    /// <summary>The halo is this object's own, whoever caused it.</summary>
    public void AddtionalHalo(IFightingObject caster, int holaId, int skillLevel) =>
        CurDungeon?.AddHola(this, holaId, skillLevel);

    /// <summary>Lets the halos that are already on the map reach this object.</summary>
    public void InitHolaEffect() => currentMap?.HolaEffect(this);

    public void ReplaceSkill(int newSkillId, int oldSkillId) => skillManager?.ReplaceSkillByType(newSkillId, oldSkillId);

    public void EnhanceSkillEffect(int enhancePolicy, int enhanceSkillLevel) { }

    public void InitTrigger()
    {
        // May run again: an existing trigger manager is kept with what it holds, and an existing
        // dispatcher is started again, since ClearBasicBattleState stops it. The halo manager
        // subscribes last, when the dispatcher is there.
        triggerManager ??= new(this);
        if (messageDispatcher == null) messageDispatcher = new();
        else
            messageDispatcher.Start();
        HolaManager?.Subscribe();
    }

    /// <summary>
    /// A caster that is no FieldObject is passed on as null here, whereas HeroOwnerAddTrigger would
    /// throw on its cast.
    /// </summary>
    public void AddTriggerCreatedBySkill(int triggerId, int skillLevel, IFightingObject caster) =>
        AddTrigger(new TriggerCreatedBySkill(this, triggerId, skillLevel, caster as FieldObject));

    public void AddTrigger(BaseTrigger? trigger)
    {
        if (trigger != null) triggerManager?.Add(trigger);
    }

    public void RemoveTrigger(BaseTrigger? trigger)
    {
        if (trigger != null) triggerManager?.RemoveTrigger(trigger);
    }

    public bool RemoveTrigger(int triggerId) => triggerManager?.RemoveTrigger(triggerId) ?? false;

    /// <summary>The hero gives its owner a trigger that lasts as long as the hero; this object plays no part.</summary>
    public void HeroOwnerAddTrigger(IFightingObject caster, int triggerId, int skillLevel)
    {
        if ((FieldObject)caster is not Hero hero || hero.GetOwner() is not { } owner) return;
        var trigger = new TriggerCreatedBySkill(owner, triggerId, skillLevel, hero);
        // Recorded before the trigger is handed over, so it is complete when the owner's manager
        // gets it under the hero's instance id.
        trigger.RecordFixedParam(TriggerParamKey.HeroId, hero.HeroId);
        owner.TriggerMng?.AddTriggersFromOther(hero.InstanceId, trigger);
    }

    /// <param name="buffType">Any of them will do.</param>
    public void AddtionalDamageInBuffState(IFightingObject caster, List<BuffType> buffType, long damage)
    {
        // An empty list matches nothing, so no damage is dealt.
        if (isDead || !buffType.Exists(InBuffState)) return;
        var dealt = this.OnHit((FieldObject)caster, DamageType.Skill, damage, out var immune, 1);
        BroadCast(Hits.GenerateDamageMsg(instanceId, DamageType.Skill, dealt, immune: immune));
    }

    public void AddtionalDamageInmark(IFightingObject caster, int multiplier, int markId, long damage)
    {
        if (isDead || markManager?.GetMark(markId) is not { } mark) return;
        // Grows with the marks: multiplier 2, damage 100 and a CurCount of 3 ask for 600. Players
        // are shown what OnHit returns, not this product.
        var dealt = this.OnHit((FieldObject)caster, DamageType.Skill, multiplier * damage * mark.CurCount, out _, 1);
        BroadCast(Hits.GenerateDamageMsg(instanceId, DamageType.Skill, dealt));
    }
}
