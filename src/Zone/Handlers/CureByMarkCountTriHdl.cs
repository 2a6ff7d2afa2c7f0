/*
 * Heals the owner by a grown amount for each mark of one kind on it.
 */
namespace ZoneServerLib;

public sealed class CureByMarkCountTriHdl : MarkingTriHdl
{
    readonly int markId;
    readonly float growth;
    readonly float baseValue;

    public CureByMarkCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        markId = fields.Int();
        growth = fields.Float();
        baseValue = fields.Float();
        fields.Finish("init CureByMarkCountTriHdl tri hdl failed, invalid handler param {0}");
    }

    protected override bool Act()
    {
        // No such mark, or a count of 0, returns false without healing.
        if (Owner?.MarkManager?.GetMark(markId) is not { CurCount: > 0 and var count }) return false;
        // Truncated after the product: 10.5 for each of 3 marks heals 31, not 30.
        Owner.AddHp(Caster, (int)(Grow(growth, baseValue) * count));
        return true;
    }
}
