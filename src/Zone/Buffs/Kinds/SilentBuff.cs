namespace ZoneServerLib;

/// <summary>No skills by hand and no energy.</summary>
public sealed class SilentBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
