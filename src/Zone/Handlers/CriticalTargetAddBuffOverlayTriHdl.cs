namespace ZoneServerLib;

/// <summary>Each critical hit replaces the buff its target has from the list by the next one; the last one stays.</summary>
public sealed class CriticalTargetAddBuffOverlayTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly List<int> buffList = ParamText.Ints(
        param, ':', "init CriticalTargetAddBuffOverlayTriHdl tri hdl failed, invalid handler param {0}");

    protected override bool Act()
    {
        if (buffList.Count == 0 || CriticalHit is not { Target: { BuffManager: { } buffs } target } hit
            || Owner?.SkillManager?.GetSkill(hit.Model.Id) == null)
            return false;
        var step = buffList.FindIndex(buffs.HaveBuff);
        var next = buffList[Math.Min(step + 1, buffList.Count - 1)];
        if (step >= 0 && buffList[step] != next) buffs.RemoveBuffsById(buffList[step]);
        else if (buffs.GetBuff(next) != null) return true;
        GiveBuff(target, next, Owner);
        return true;
    }
}
