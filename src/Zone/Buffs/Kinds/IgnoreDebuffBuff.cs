namespace ZoneServerLib;

/// <summary>Every debuff is refused.</summary>
public sealed class IgnoreDebuffBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
