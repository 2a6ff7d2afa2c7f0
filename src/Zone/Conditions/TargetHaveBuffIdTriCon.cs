namespace ZoneServerLib;

/// <summary>Finds buffs that are over or about to start, too.</summary>
public sealed class TargetHaveBuffIdTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(param);

    public override bool Check() => Damage?.FieldObject?.BuffManager?.HaveBuff(buffId) ?? false;
}
