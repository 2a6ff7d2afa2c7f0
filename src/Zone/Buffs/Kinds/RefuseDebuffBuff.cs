namespace ZoneServerLib;

/// <summary>Debuffs are refused with its chance.</summary>
public sealed class RefuseDebuffBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
