namespace ZoneServerLib;

/// <summary>Every control buff is refused.</summary>
public sealed class IgnoreControlBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
