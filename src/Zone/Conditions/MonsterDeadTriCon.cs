/*
 * Compares the generator id of the monster noted as dead with the parameter.
 */
namespace ZoneServerLib;

/// <summary>A monster of that generator died.</summary>
public sealed class MonsterDeadTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int zoneMonsterId = ParamText.Int(param, "in monster dead tri con: invalid param {0}");

    /// <summary>
    /// The pattern also fails when the monster has no generator.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<Monster>(TriggerParamKey.Dead) is { Generator.Id: var generator } && generator == zoneMonsterId;
}
