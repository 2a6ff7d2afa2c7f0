namespace ZoneServerLib;

/// <summary>The owner is about to die (0), or an enemy (1), or an ally (2).</summary>
public sealed class OwnerWillDeadTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int IsAlly = ParamText.Int(param);

    public override bool Check() =>
        owner != null && trigger.GetParam<FieldObject>(TriggerParamKey.WillDead) is { } dying && IsAlly switch
        {
            0 => dying.InstanceId == owner.InstanceId,
            1 => owner.IsEnemy(dying),
            2 => owner.IsAlly(dying),
            _ => false,
        };
}
