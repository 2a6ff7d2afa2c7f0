namespace ZoneServerLib;

/// <summary>An effect of a skill hit somebody.</summary>
public sealed class SkillHitMsg(SkillModel model, List<FieldObject> targetList)
{
    public readonly SkillModel Model = model;

    // A copy: the caster uses its list again for the next effect.
    public readonly List<FieldObject> TargetList = [.. targetList];
}
