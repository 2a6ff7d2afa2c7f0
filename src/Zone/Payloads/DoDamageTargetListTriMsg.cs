namespace ZoneServerLib;

/// <summary>All whom one effect of a skill damaged.</summary>
public sealed class DoDamageTargetListTriMsg(int skillId, List<FieldObject> list)
{
    public int SkillId { get; set; } = skillId;

    // A copy: the caster uses its list again for the next effect.
    public List<FieldObject> TargetList { get; set; } = [.. list];
}
