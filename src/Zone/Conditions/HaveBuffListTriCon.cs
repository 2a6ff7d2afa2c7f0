namespace ZoneServerLib;

/// <summary>The owner carries all listed buffs; never holds without any.</summary>
public sealed class HaveBuffListTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly List<int> buffList = ParamText.Ints(param, '|');

    public override bool Check()
    {
        if (owner != null)
            foreach (var id in buffList)
                if (owner.BuffManager?.GetBuff(id) == null) return false;
        return buffList.Count > 0;
    }
}
