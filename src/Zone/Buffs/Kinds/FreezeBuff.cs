namespace ZoneServerLib;

/// <summary>Only shown.</summary>
public sealed class FreezeBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
