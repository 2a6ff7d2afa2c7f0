/*
 * Heals the fighter noted under SkillAddCureBuff a second time, in the owner's name.
 */
namespace ZoneServerLib;

public sealed class CureTargetDoExtraCureTriHdl : MarkingTriHdl
{
    /// <summary>
    /// Counts once for each level growth, on top of cureVal: 20 at level growth 4 plus 50.5 heals
    /// 130.
    /// </summary>
    readonly float growth;
    readonly float cureVal;

    public CureTargetDoExtraCureTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        if (fields.Failed) Log.Warn("init CureTargetDoExtraCureTriHdl failed, invalid handler param {0}", param);
        growth = fields.Float();
        cureVal = fields.Float();
    }

    protected override bool Act()
    {
        // Only a missing note returns false; one that is no fighter heals nobody and returns true.
        if (!trigger.TryGetParam(TriggerParamKey.SkillAddCureBuff, out var cured)) return false;
        (cured as FieldObject)?.AddHp(Owner, (int)Grow(growth, cureVal));
        return true;
    }
}
