namespace ZoneServerLib;

/// <summary>The damage rules add its M to the bleeding that its owner causes.</summary>
public sealed class BleedMoreBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
