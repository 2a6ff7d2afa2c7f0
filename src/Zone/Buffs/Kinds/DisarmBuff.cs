namespace ZoneServerLib;

/// <summary>No normal attacks; whoever casts asks for it.</summary>
public sealed class DisarmBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
