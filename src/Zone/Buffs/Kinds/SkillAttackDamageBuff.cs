namespace ZoneServerLib;

/// <summary>Only skills hurt.</summary>
public sealed class SkillAttackDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
