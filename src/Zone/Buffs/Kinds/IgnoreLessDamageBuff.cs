namespace ZoneServerLib;

/// <summary>Hits up to M are cancelled.</summary>
public sealed class IgnoreLessDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
