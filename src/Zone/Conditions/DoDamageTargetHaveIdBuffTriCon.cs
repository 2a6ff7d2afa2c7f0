/*
 * Holds when the target of the noted damage, by whichever skill, carries the buff with the given
 * id.
 */
namespace ZoneServerLib;

public sealed class DoDamageTargetHaveIdBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)
            ?.FieldObject?.BuffManager?.GetBuff(buffId) != null;
}
