/*
 * Makes the handlers that mostly add something: energy, hit points, marks, buffs, triggers or
 * damage. The handler type picks the class, and the new handler is bound to the trigger passed in.
 * No state is shared between calls, so two triggers with the same type and parameter get a handler
 * each. A type from another group gives null, as with CreateBuff and CreateDamage.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// Several pairs are easily mixed up, and a swap would compile, since the constructors take the
    /// same arguments: AnySkilDamageCureSelf and AnySkilDoDamageCureSelf differ by "Do" alone, and
    /// AddTrigger, AddTrigger4Ally and AddTrigger4Enemy by their ending. Spelling is no guide
    /// either, as both Skil and Skill occur; copy the names exactly. AllyInRangeAddBuff makes
    /// AllyAddBuffTriHdl, not to be taken for AllAllyAddBuffTriHdl. A new type needs its arm above
    /// the last one, which catches what is left.
    /// </summary>
    static BaseTriHdl? CreateGift(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.AddBodyEnergy => new AddBodyEnergyTrlHdl(trigger, type, param),
        TriggerHandlerType.AddBodyEnergyOnlyForNormalSKill1 => new AddBodyEnergyOnlyForNormalSKill1(trigger, type, param),
        TriggerHandlerType.AddBuffPileCount => new AddBuffPileCountTriHdl(trigger, type, param),
        TriggerHandlerType.AddHpRate => new AddHpRateTriHdl(trigger, type, param),
        TriggerHandlerType.AddHp => new AddHpTriHdl(trigger, type, param),
        TriggerHandlerType.AddHpWithHPRatio => new AddHPWithHPRatioTriHdl(trigger, type, param),
        TriggerHandlerType.AddMark => new AddMarkTriHdl(trigger, type, param),
        TriggerHandlerType.AddRandomSkillEnergy => new AddRandomSkillEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.AddSkillEffect => new AddSkillEffectTriHdl(trigger, type, param),
        TriggerHandlerType.AddSkillEnergy => new AddSkillEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.AddSkillEnergy4LowerEnergy => new AddSkillEnergy4LowerEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.AddTrigger => new AddTriggerTriHdl(trigger, type, param),
        TriggerHandlerType.AddTrigger4Ally => new AddTrigger4AllyTriHdl(trigger, type, param),
        TriggerHandlerType.AddTrigger4Enemy => new AddTrigger4EnemyTriHdl(trigger, type, param),
        TriggerHandlerType.AllAllyAddBuff => new AllAllyAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.AllyInRangeAddBuff => new AllyAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkilDamageCasterAddBuff => new AnySkilDamageCasterAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkilDamageCureSelf => new AnySkilDamageCureSelfTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkilDoDamageCureSelf => new AnySkilDoDamageCureSelfTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkilDamageTargetAddBuff => new AnySkilDamageTargetAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkilDamageTargetAddMark => new AnySkilDamageTargetAddMarkTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkilDoDamageBeforeAddDamageOnec => new AnySkilDoDamageBeforeAddDamageOnecTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkillDoDamageAddExtraDamage => new AnySkillDoDamageAddExtraDamageTriHdl(trigger, type, param),
        TriggerHandlerType.AnySkillDoDamageAddTypeSkillEnergyTargetCount => new AnySkillDoDamageAddTypeSkillEnergyTargetCountTriHdl(trigger, type, param),
        TriggerHandlerType.AtkHightestAllyAddBodyEnergy => new AtkHightestAllyAddBodyEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.BattleStage => new BattleStageTriHdl(trigger, type, param),
        TriggerHandlerType.BodyDamageAddMark => new BodyDamageAddMarkTriHdl(trigger, type, param),
        _ => null,
    };
}
