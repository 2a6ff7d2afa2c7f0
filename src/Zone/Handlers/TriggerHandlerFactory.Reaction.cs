/*
 * Turns a handler kind from the last of the factory's lists into a new handler.
 * CreateTriggerHandler asks the flow, skill, buff, buff strength, damage and gift lists first, and
 * comes here only when all of them gave null. A kind that is missing here too comes back as null;
 * the caller then logs a warning and uses a plain BaseTriHdl, so an unknown kind still yields a
 * handler. The list keeps no state, and each match constructs a new object.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// The kind alone picks the class; trigger, kind and param are passed on unchanged. Class names
    /// do not always follow the kind: CureByOwnerMarkCount makes a CureByMarkCountTriHdl, so search
    /// by the enum member. A kind that also stands in an earlier list never gets here, as the first
    /// non-null result wins. The default arm must stay null, since an exception would skip the
    /// caller's fallback.
    /// </summary>
    static BaseTriHdl? CreateReaction(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.DeadMsgToMonster => new DeadMsgToMonsterTriHdl(trigger, type, param),
        TriggerHandlerType.CleanAllDebuff => new CleanAllDebuffTriHdl(trigger, type, param),
        TriggerHandlerType.CasterOwnerAddBuff => new CasterOwnerAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.ChangeModelRadius => new ChangeModelRadiusTriHdl(trigger, type, param),
        TriggerHandlerType.DamageCasterAddBuff => new DamageCasterAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.CureBySkillDamage => new CureBySkillDamageTriHdl(trigger, type, param),
        TriggerHandlerType.CriticalTargetAddBuff => new CriticalTargetAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.CastTypeBuffOwnerAddBuff => new CastTypeBuffOwnerAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.DeadFieldObjectRangeEnemyDoDamage => new DeadFieldObjectRangeEnemyDoDamageTriHdl(trigger, type, param),
        TriggerHandlerType.DeadFieldObjectRangeEnemyAddBuff => new DeadFieldObjectRangeEnemyAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.CriticalTargetReduceBodyEnergy => new CriticalTargetReduceBodyEnergyTriHdl(trigger, type, param),
        TriggerHandlerType.CriticalTargetEnhanceTypeBuffTime => new CriticalTargetEnhanceTypeBuffTimeBuff(trigger, type, param),
        TriggerHandlerType.CureByOwnerMarkCount => new CureByMarkCountTriHdl(trigger, type, param),
        TriggerHandlerType.CriticalTargetAddBuffOverlay => new CriticalTargetAddBuffOverlayTriHdl(trigger, type, param),
        TriggerHandlerType.DamageCasterDoDamage => new DamageCasterDoDamageTriHdl(trigger, type, param),
        TriggerHandlerType.CureTargetDoExtraCure => new CureTargetDoExtraCureTriHdl(trigger, type, param),
        TriggerHandlerType.CriticalTargetDoExtraDamage => new CriticalTargetDoExtraDamageTriHdl(trigger, type, param),
        TriggerHandlerType.CureTargetAddBuff => new CureTargetAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.ControlTargetAddBuff => new ControlTargetAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.CriticalDamageCureRatio => new CriticalDamageCureRatioTriHdl(trigger, type, param),
        TriggerHandlerType.ChangeSkillPositionFilterType => new ChangeSkillPositionFilterTypeTriHdl(trigger, type, param),
        TriggerHandlerType.DomainEffect => new DomainEffectTriHdl(trigger, type, param),
        TriggerHandlerType.CureMaxHpRatioByDebuffCount => new CureMaxHpRatioByDebuffCountTriHdl(trigger, type, param),
        TriggerHandlerType.DoExtraDamageRatio2JobTypes => new DoExtraDamageRatio2JobTypesTriHdl(trigger, type, param),
        TriggerHandlerType.ClearCriticalTargetDispelBuff => new ClearCriticalTargetDispelBuffTriHdl(trigger, type, param),
        TriggerHandlerType.ClearCureTargetDebuff => new ClearCureTargetDebuffTriHdl(trigger, type, param),
        TriggerHandlerType.DoExtraDamageByPoisonBuffCountTriHdl => new DoExtraDamageByPoisonBuffCountTriHdl(trigger, type, param),
        _ => null,
    };
}
