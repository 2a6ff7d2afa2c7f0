namespace ZoneServerLib;

/// <summary>"type:flag": 1 asks for a target with such a buff, any other flag for one without.</summary>
public sealed class CriticalTargetInTypeBuffStateTriCon : BaseTriCon
{
    readonly BuffType buffType;
    readonly bool IsInBuffState;

    public CriticalTargetInTypeBuffStateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffType = (BuffType)fields.Int();
        IsInBuffState = fields.Int() == 1;
    }

    public override bool Check() =>
        trigger.GetParam<CriticalTriMsg>(TriggerParamKey.Critical)?.Target.InBuffState(buffType) == IsInBuffState;
}
