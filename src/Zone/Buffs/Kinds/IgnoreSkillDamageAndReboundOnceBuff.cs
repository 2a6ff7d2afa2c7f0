namespace ZoneServerLib;

/// <summary>The next skill hit goes back to its caster.</summary>
public sealed class IgnoreSkillDamageAndReboundOnceBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
