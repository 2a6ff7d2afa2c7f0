namespace ZoneServerLib;

/// <summary>A skill damaged somebody, or is about to.</summary>
public sealed class DoDamageTriMsg(long damage, int skillId, FieldObject? fieldObject)
{
    public int SkillId { get; set; } = skillId;
    public long Damage { get; set; } = damage;

    /// <summary>The target; none when the damage is that of a whole effect.</summary>
    public FieldObject? FieldObject { get; set; } = fieldObject;
}
