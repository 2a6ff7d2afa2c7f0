namespace ZoneServerLib;

/// <summary>Hits are cancelled with its chance.</summary>
public sealed class IgnoreDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
