/*
 * Holds when the trigger has counted at least count added buffs for id.
 */
namespace ZoneServerLib;

public sealed class BeenAddedTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : IdCountTriCon(trigger, type, param)
{
    public override bool Check() => trigger.GetParam_BeenAddedTypeBuffCount(id) >= count;
}
