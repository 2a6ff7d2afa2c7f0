/*
 * Lets DefaultSkillEffectHandler read a fighter's attributes and hand over after-events without
 * knowing its class. The event type decides whether caster or target gets the call.
 */
using System.Collections.Generic;
using CommonUtility;

namespace ServerShared;

/// <summary>What skill effects need of a fighter.</summary>
public interface IFightingObject
{
    int GetInstanceId();
    Natures GetNature();
    void AddBuff(IFightingObject caster, int buffId, int skillLevel);
    void EnhanceSkillEffect(int enhancePolicy, int enhanceSkillLevel);
    void AddTriggerCreatedBySkill(int triggerId, int skillLevel, IFightingObject caster);
    void HeroOwnerAddBuff(IFightingObject caster, int buffId, int skillLevel);
    void HeroOwnerAddTrigger(IFightingObject caster, int triggerId, int skillLevel);
    void AddtionalDamageInBuffState(IFightingObject caster, List<BuffType> buffType, long damage);
    void CleanAllBuff();
    void CleanAllDebuff();
    void FullUpHp();
    void ReplaceSkill(int newSkillId, int oldSkillId);
    /// <summary>
    /// Here the handler passes the level's growth and the damage separately, whereas for
    /// AddtionalDamageInBuffState it multiplies them first.
    /// </summary>
    void AddtionalDamageInmark(IFightingObject caster, int skillLevel, int markId, long damage);
    void AddtionalHalo(IFightingObject caster, int holaId, int skillLevel);
}
