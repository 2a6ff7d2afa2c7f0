/*
 * Maps another group of buff types to their classes: added attack, defence, flee, critical and
 * damage, in fixed or ratio form, along with the vampire kinds. CreateBuff comes here fourth, once
 * the reduction, enhancement and protection lists have answered null. The object made here goes
 * back through CreateBuff to BuffManager, which queues it and starts it at an update.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// Similar types lead to separate classes, so check the pair and not just the name when
    /// changing an arm. AddDam, AddADam, AddDamageValue, AddDamageFixed and AddDamageRatio make
    /// five different buffs, and AddDamageValue makes an AddADamageValueBuff. The level and the row
    /// are handed on unread except for the type, so a missing or odd number in the row does not
    /// show up here.
    /// </summary>
    static BaseBuff? CreateBonus(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.AddAttack => new AddAttackBuff(by, on, level, row),
            BuffType.AddDefence => new AddDefenceBuff(by, on, level, row),
            BuffType.AddArmour => new AddArmourBuff(by, on, level, row),
            BuffType.AddFlee => new AddFleeBuff(by, on, level, row),
            BuffType.AddCritical => new AddCriticalBuff(by, on, level, row),
            BuffType.AddFinalFleeRatio => new AddFinalFleeRatioBuff(by, on, level, row),
            BuffType.AddBurnMoreDamage => new AddBurnMoreDamageBuff(by, on, level, row),
            BuffType.AddDefSDam => new AddDefSDamBuff(by, on, level, row),
            BuffType.AddDefADam => new AddDefADamBuff(by, on, level, row),
            BuffType.AddDamageRatio => new AddDamageRatioBuff(by, on, level, row),
            BuffType.AddADam => new AddADamBuf(by, on, level, row),
            BuffType.AddDam => new AddDamBuf(by, on, level, row),
            BuffType.BeCuredEnhance => new AddBeCuredEnhanceBuff(by, on, level, row),
            BuffType.AddDamageFixed => new AddDamageFixedBuff(by, on, level, row),
            BuffType.AddBleedMoreDamage => new AddBleedMoreDamageBuff(by, on, level, row),
            BuffType.AddCasterNatureRatioExtraDamage => new AddCasterNatureRatioExtraDamageBuff(by, on, level, row),
            BuffType.AddDamageValue => new AddADamageValueBuff(by, on, level, row),
            BuffType.AddFleeRatio => new AddFleeRatioBuff(by, on, level, row),
            BuffType.AddCriticalRate => new AddCriticalRateBuff(by, on, level, row),
            BuffType.AddAttackRatio => new AddAttackRatioBuff(by, on, level, row),
            BuffType.AddCriticalRatio => new AddCriticalRatioBuff(by, on, level, row),
            BuffType.AddDefenceRatio => new AddDefenceRatioBuff(by, on, level, row),
            BuffType.AddAttackWithBuff => new AddAttackWithBuff(by, on, level, row),
            BuffType.AddFleeSkillOnHpGreat => new AddFleeSkillOnHpGreatBuff(by, on, level, row),
            BuffType.AddBodyEnergyPerTime => new AddBodyEnergyPerTimeBuff(by, on, level, row),
            BuffType.Vampire => new VampireBuff(by, on, level, row),
            BuffType.VampireOnHpLess => new VampireOnHpLessBuff(by, on, level, row),
            _ => null,
        };
}
