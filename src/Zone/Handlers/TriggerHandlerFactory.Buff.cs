/*
 * Makes the handlers that deal with buffs, and some for marks and triggers, choosing the class by
 * the handler type. Nothing is kept between calls: each one makes a new handler, bound to the
 * trigger it is given. The constructors read the parameter, so a bad one shows when the handler is
 * made, not at its first Handle. CreateDamage, CreateFlow and their like do the same for other
 * groups of types.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// Null means only that the type is not in this group. A bad parameter does not lead to null:
    /// "5" for RangeEnemyAddBuff has one field instead of two, so a warning is logged and a handler
    /// with range and buff id 0 comes back. TargetInSkillRangeAddBuff is stricter, as its Parse.Int
    /// throws through this method on text that is no number.
    /// </summary>
    static BaseTriHdl? CreateBuff(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.OwnerAddBuff => new OwnerAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.OwnerRemoveBuff => new OwnerRemoveBuffTriHdl(trigger, type, param),
        TriggerHandlerType.OwnerAddDelayBuff => new OwnerAddBuffDelayTriHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitTargetAddBuff => new SkillTypeHitTargetAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitCasterAddBuff => new SkillTypeHitCasterAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.RangeEnemyAddBuff => new RangeEnemyAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.NormalAtkHitTargetAddBuff => new NormalAtkHitTargetAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitTargetRemoveDebuff => new SkillTypeHitTargetRemoveDebuffTriHdl(trigger, type, param),
        TriggerHandlerType.RemoveMark => new RemoveMarkTriHdl(trigger, type, param),
        TriggerHandlerType.RemoveRandomDebuff => new RemoveRandomDebuffTriHdl(trigger, type, param),
        TriggerHandlerType.RemoveRandomBuff => new RemoveRandomBuffTriHdl(trigger, type, param),
        TriggerHandlerType.ReduceMarkCount => new ReduceMarkNumTriHdl(trigger, type, param),
        TriggerHandlerType.MoveKilleEnemyTypeBuffToRangeEnemy => new MoveKilledEnemyTypeBuffToRangeEnemyTriHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitTargetLessHpAddBuff => new SkillTypeHitTargetLessHpAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.TriggerTriggeredMsg => new TriggerTriggeredMsgTriHdl(trigger, type, param),
        TriggerHandlerType.OtherAllyRemoveRandomDebuff => new OtherAllyRemoveRandomDebuffTriHdl(trigger, type, param),
        TriggerHandlerType.SkillTypeHitTargetAddTrigger => new SkillTypeHitTargetAddTriggerTriHdl(trigger, type, param),
        TriggerHandlerType.HeroAddBuff => new HeroAddBuffTrlHdl(trigger, type, param),
        TriggerHandlerType.GetDeadlyHurtAddBuff => new GetDeadlyHurtAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.RandomGetBuff => new RandomGetBuffTriHdl(trigger, type, param),
        TriggerHandlerType.AddBuffWithCasterIsKilledEmemy => new AddBuffWithCasterIsKilledEmemy(trigger, type, param),
        TriggerHandlerType.TargetInSkillRangeAddBuff => new TargetInSkillRangeAddBuffTriHdl(trigger, type, param),
        TriggerHandlerType.OwnerReplaceTriggerCreateBySoulRing => new OwnerReplaceTriggerCreateBySoulRingTriHdl(trigger, type, param),
        _ => null,
    };
}
