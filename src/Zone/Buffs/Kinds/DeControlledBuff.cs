namespace ZoneServerLib;

/// <summary>A chance to refuse new control buffs; the buff manager rolls it.</summary>
public sealed class DeControlledBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
