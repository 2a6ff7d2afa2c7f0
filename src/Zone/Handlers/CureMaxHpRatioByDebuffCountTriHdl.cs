/*
 * Heals the owner by a share of its maximum hit points for each debuff that can be cleaned.
 */
namespace ZoneServerLib;

public sealed class CureMaxHpRatioByDebuffCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int ratio = ReadInt(param);

    protected override bool Act()
    {
        // Either damage note will do, and its content is not used.
        if (Owner?.BuffManager is not { } buffs || !trigger.TryGetParam(TriggerParamKey.AnySkillDoDamage, out _)
            && !trigger.TryGetParam(TriggerParamKey.OnceDamage, out _))
            return false;
        // Ratio 100, 3 debuffs and 5050 maximum hit points heal 151.
        Owner.AddHp(Owner, (int)(ratio * buffs.GetCanCleanUpDebuffCount() * Ratio.Unit * Owner.GetMaxHp()));
        return true;
    }
}
