namespace ZoneServerLib;

/// <summary>Base of the kinds that count events of one skill or type: "id:count".</summary>
public abstract class IdCountTriCon : BaseTriCon
{
    protected readonly int id;
    protected readonly int count;

    protected IdCountTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        id = fields.Int();
        count = fields.Int();
    }
}
