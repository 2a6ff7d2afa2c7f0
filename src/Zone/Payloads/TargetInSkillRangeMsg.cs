namespace ZoneServerLib;

/// <summary>A damaging effect of a skill found targets and is about to hit them.</summary>
public sealed class TargetInSkillRangeMsg(List<FieldObject> target, int skillId)
{
    public int SkillId { get; } = skillId;

    /// <summary>The caster's own list, not a copy: it shows later changes.</summary>
    public readonly List<FieldObject> Target = target;
}
