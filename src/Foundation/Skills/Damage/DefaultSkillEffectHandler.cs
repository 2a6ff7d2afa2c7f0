/*
 * Works out a skill hit in two separate calls: CalcDamages fills the one reused result, and After
 * may then start a buff, a trigger or another event on a fighter. CalcDamages gets the attribute
 * part from CalcNatureDamage, which rolls the dodge, subtracts the defence, rolls the critical and
 * spreads the number, and then puts it into the level formula. After chooses between the basic and
 * the enhanced model, asks CheckAfterHappened for the roll and passes on to the overload that
 * switches on the event type. Calls on one instance must not overlap, since they write the same
 * result.
 */
using System;
using CommonUtility;
using ServerModels;

namespace ServerShared;

/// <summary>What a skill effect does to one target: first its damage, then its after-event.</summary>
/// <remarks>
/// Single precision, one product after the other, and the order and number of random draws decide battles:
/// change neither. Chances are in ten-thousandths.
/// </remarks>
public class DefaultSkillEffectHandler
{
    const float attackN = 0.01f;
    const float defenceK = 0.05f;
    const float damageMinRate = 0.9f;
    const float damageMaxRate = 1.1f;

    readonly SkillDamage result = new();

    /// <summary>The result is filled anew by the next call, so copy out what you need.</summary>
    public SkillDamage CalcDamages(IFightingObject caster, IFightingObject target, SkillEffect skillEffect,
        int skillUseCount, bool IsCritical, float skillGrowth, bool isMustHit)
    {
        result.Reset();
        var basic = skillEffect.BasicModel;
        var weight = skillEffect.FixT;
        // With a weight of 0 or less the attribute part is skipped with all its draws, so the hit
        // is neither dodged nor critical, even if IsCritical is passed as true.
        if (weight > 0)
        {
            CalcNatureDamage(caster.GetNature(), target.GetNature(), IsCritical, isMustHit);
            // Damage is still 0 from the reset here, so a dodge also loses the constant and growth
            // parts of the formula.
            if (result.Dodge) return result;
        }

        // The enhanced line counts in hundredths: level 5 with K 4 and B 5 gives 25, so a factor
        // of 1.25.
        var enhancement = skillEffect.EnhanceModel is { } enhanced
            ? (skillEffect.EnhanceLevel * enhanced.K + enhanced.B) * attackN + 1
            : 1;
        // The fraction is cut after the enhancement: B 10, K 20, growth 2, C 0 and attribute
        // damage 100 at weight 1 make 150, and a factor of 1.25 gives 187.5, so 187.
        result.Damage = (int)(enhancement
            * (basic.B + (basic.K + skillUseCount * basic.C) * skillGrowth + result.Damage * weight));
        return result;
    }

    /// <summary>The part of the damage that comes from the fighters' attributes; without a dodge at least 1.</summary>
    public void CalcNatureDamage(Natures caster, Natures target, bool IsCritical, bool isMustHit)
    {
        // A sure hit skips IsDodged altogether, and with it the dodge draws.
        if (!isMustHit && IsDodged(caster, target))
        {
            result.Dodge = true;
            return;
        }

        var attack = caster.GetNatureValue(NatureType.PRO_ATK);
        // The floor is 5% of the attack plus a draw, which is made even when the floor is not
        // needed. Attack 1000 against defence 990 leaves 10, so the floor of 50 plus the draw
        // wins.
        var least = attack * defenceK + NewRAND.Next(45, 55);
        result.Damage = (int)MathF.Max(attack - EffectiveDefence(caster, target), least);

        // A critical decided by the caller skips the roll and its draw.
        if (IsCritical || RollCritical(caster, target))
        {
            result.Critical = true;
            var factor = caster.GetNatureValue(NatureType.PRO_MUL_CRI) * 0.0001f;
            // Only a factor above 1 counts: 15000 multiplies by 1.5, while 10000 or less leaves
            // the damage as it is, though the hit is still marked critical.
            if (factor > 1) result.Damage = (int)(factor * result.Damage);
        }

        // Spreads the damage by a tenth either way, so 200 is drawn between about 180 and 220.
        // Both bounds are held at 1 or more, which keeps a tiny hit from ending at 0.
        result.Damage = RAND.Range(
            Math.Max((int)(result.Damage * damageMinRate), 1),
            Math.Max((int)(result.Damage * damageMaxRate), 1));
    }

    static bool IsDodged(Natures caster, Natures target)
    {
        var hit = caster.GetNatureValue(NatureType.PRO_HIT);
        var flee = target.GetNatureValue(NatureType.PRO_FLEE);
        // Rolls only when flee exceeds hit, which also keeps the divisor above 0. Hit 300 against
        // flee 400 gives a chance of 7500, and a draw at or above it dodges; the chance never
        // falls below 1000.
        if (flee > 0 && hit < flee)
        {
            var hitChance = Math.Max(1000, (int)((float)hit / flee * 10000));
            if (RAND.Range(0, 10000) >= hitChance) return true;
        }
        // A second roll, made when the first did not dodge, even if hit is at least flee. It costs
        // a draw only when the target's ratio is above 0.
        var finalDodge = target.GetNatureValue(NatureType.PRO_FLEE_FIN_RATIO);
        return finalDodge > 0 && RAND.Range(1, 10000) < finalDodge;
    }

    static long EffectiveDefence(Natures caster, Natures target)
    {
        var pierce = caster.GetNatureValue(NatureType.PRO_IMP);
        var armour = target.GetNatureValue(NatureType.PRO_ARM);
        var defence = target.GetNatureValue(NatureType.PRO_DEF);
        // Pierce beyond the armour removes its own share of the defence: pierce 400 against armour
        // 100 removes 300/400, so a defence of 200 counts as 50. Otherwise the whole defence
        // stands.
        return pierce > armour ? (int)(defence * (1 - (float)(pierce - armour) / pierce)) : defence;
    }

    // With no chance at all, a draw of 0 is still critical.
    static bool RollCritical(Natures caster, Natures target)
    {
        var critical = caster.GetNatureValue(NatureType.PRO_CRI);
        // Counts as at least 1. Critical 1000 against resistance 400 leaves 600, and 600/1000
        // gives a chance of 6000.
        var resistance = Math.Max(target.GetNatureValue(NatureType.PRO_RES), 1);
        var difference = Math.Max((int)(critical - resistance), 0);
        // The difference keeps its low 32 bits, so an enormous resistance makes it positive.
        long chance = critical == 0 ? 0 : (int)((float)difference / critical * 10000);
        chance += Math.Max((int)caster.GetNatureValue(NatureType.PRO_CRI_RATE), 0);
        // The cap applies after the flat rate is added, so 6000 plus 1000 counts as 6600.
        return RAND.Range(0, 10000) <= Math.Min(6600, chance);
    }

    /// <summary>Tries the basic after-event, then the enhanced one; at most one of them runs.</summary>
    public void After(IFightingObject caster, IFightingObject target, SkillEffect skillEffect,
        int basicLevelGrowth, int enhanceLevelGrowth)
    {
        // The else branch is also reached when the basic roll fails, so the enhanced event then
        // gets a roll of its own.
        if (skillEffect.DoBasicAfterEvent()
            && CheckAfterHappened(caster, target, skillEffect.BasicModel, skillEffect.BasicLevel))
            After(caster, target, skillEffect.BasicModel, skillEffect.BasicLevel, basicLevelGrowth);
        else if (skillEffect.EnhanceModel is { } enhanced
            && CheckAfterHappened(caster, target, enhanced, skillEffect.EnhanceLevel))
            After(caster, target, enhanced, skillEffect.EnhanceLevel, enhanceLevelGrowth);
    }

    public virtual bool CheckAfterHappened(IFightingObject caster, IFightingObject target,
        SkillEffectModel? skillEffectModel, int skillLevel)
    {
        if (skillEffectModel == null) return false;
        var chance = SkillEffectParamCalculator.CalcAfterProbability(
            skillEffectModel.Name, skillLevel, skillEffectModel.AfterProbability);
        // Below 1 and above 9999 the answer is fixed and no draw is made; a chance of 2500 needs a
        // draw of 2500 or less.
        return chance >= 1 && (chance > 9999 || RAND.Range(1, 10000) <= chance);
    }

    /// <summary>Runs the after-event without a roll. Some events take the level's growth, others the level itself.</summary>
    public void After(IFightingObject caster, IFightingObject target, SkillEffectModel skillEffectModel,
        int skillLevel, int skillLevelGrowth)
    {
        var param = skillEffectModel.AfterEventParam;
        var param2 = skillEffectModel.AfterEventParam_2;
        // An event type without a case here does nothing.
        switch (skillEffectModel.AfterEventType)
        {
            case SkillAfterEventType.TargetAddBuff:
            case SkillAfterEventType.CasterAddBuff:
                // Both types share this call; AddBuff looks at the type again to choose the
                // receiver.
                AddBuff(caster, target, skillEffectModel, skillLevelGrowth);
                break;
            case SkillAfterEventType.TargetAddTrigger:
                target.AddTriggerCreatedBySkill(param, skillLevel, caster);
                break;
            case SkillAfterEventType.CasterAddTrigger:
                caster.AddTriggerCreatedBySkill(param, skillLevel, caster);
                break;
            case SkillAfterEventType.EnhanceSkillEffect:
                caster.EnhanceSkillEffect(param, skillLevel);
                break;
            case SkillAfterEventType.HeroOwnerAddBuff:
                caster.HeroOwnerAddBuff(caster, param, skillLevelGrowth);
                break;
            case SkillAfterEventType.HeroOwnerAddTrigger:
                caster.HeroOwnerAddTrigger(caster, param, skillLevel);
                break;
            case SkillAfterEventType.TargetInBuffAddtionalDamage:
                target.AddtionalDamageInBuffState(caster, skillEffectModel.AfterEventBuffTypes, param2 * skillLevelGrowth);
                break;
            case SkillAfterEventType.CasterCleanAllDebuff:
                caster.CleanAllDebuff();
                break;
            case SkillAfterEventType.FullUpHp:
                caster.FullUpHp();
                break;
            case SkillAfterEventType.ReplaceSkill:
                caster.ReplaceSkill(param, param2);
                break;
            case SkillAfterEventType.TargetCleanAllBuff:
                target.CleanAllBuff();
                break;
            case SkillAfterEventType.TargetCleanAllDeBuff:
                target.CleanAllDebuff();
                break;
            case SkillAfterEventType.TargetInMarkAddtionalDamage:
                target.AddtionalDamageInmark(caster, skillLevelGrowth, param, param2);
                break;
            case SkillAfterEventType.Hola:
                target.AddtionalHalo(caster, param, skillLevelGrowth);
                break;
        }
    }

    public void AddBuff(IFightingObject caster, IFightingObject target, SkillEffectModel skillEffectModel, int skillLevelGrowth)
    {
        var receiver = skillEffectModel.AfterEventType == SkillAfterEventType.CasterAddBuff ? caster : target;
        receiver.AddBuff(caster, skillEffectModel.AfterEventParam, skillLevelGrowth);
    }
}
