/*
 * Holds when one given skill is about to damage a target that has a debuff.
 */
namespace ZoneServerLib;

public sealed class DoDamageTargetInDebuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int sillId = ParamText.Int(param);

    /// <summary>
    /// Reads the message noted before the damage.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore) is { FieldObject: { } target } damage
        && damage.SkillId == sillId && target.HasDebuff();
}
