namespace ZoneServerLib;

/// <summary>"buff type:count".</summary>
public sealed class BeenAddedTypeBuffTriCon : BaseTriCon
{
    readonly int buffType;
    readonly int count;

    public BeenAddedTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffType = fields.Int();
        count = fields.Int();
    }

    public override bool Check() => trigger.GetParam_BeenAddedTypeBuffCount(buffType) >= count;
}
