/*
 * Holds when a FieldObject is stored under the key built from this trigger's own model id; without
 * a model it fails.
 */
namespace ZoneServerLib;

/// <summary>Another trigger called this one.</summary>
public sealed class TriggerTriggeredTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() =>
        trigger.Model is { } model && trigger.GetParam<FieldObject>(TriggerParamKey.BuildTriggerTriggerdKey(model.Id)) != null;
}
