/*
 * Holds when the unit noted as dead is the owner's enemy and carries a buff of a listed type.
 */
namespace ZoneServerLib;

public sealed class DeadEnemyHaveTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    /// <summary>
    /// One match suffices; an empty list never holds.
    /// </summary>
    readonly List<int> buffTypeList = ParamText.Ints(param, '|');

    public override bool Check() =>
        owner != null && trigger.GetParam<FieldObject>(TriggerParamKey.FieldObjectDead) is { } dead && owner.IsEnemy(dead)
        && buffTypeList.Exists(buffType => dead.BuffManager?.GetBuffByType((BuffType)buffType) != null);
}
