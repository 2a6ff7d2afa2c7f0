namespace ZoneServerLib;

/// <summary>The owner goes for the caster.</summary>
public sealed class SneerBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
