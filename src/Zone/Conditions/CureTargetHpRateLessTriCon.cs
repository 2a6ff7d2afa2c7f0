/*
 * Holds when the unit noted as cured has hit points at or below a share of its own maximum.
 */
namespace ZoneServerLib;

public sealed class CureTargetHpRateLessTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    /// <summary>
    /// CalcParam may adjust the parsed rate by condition type.
    /// </summary>
    readonly int rate = trigger.CalcParam(type, Parse.Int(param));

    public override bool Check() =>
        trigger.GetParam<FieldObject>(TriggerParamKey.SkillAddCureBuff) is { } cured && cured.GetHp() <= Ratio.Fraction(cured.GetMaxHp(), rate);
}
