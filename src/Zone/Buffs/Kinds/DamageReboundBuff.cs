namespace ZoneServerLib;

/// <summary>The damage rules throw the share C of each attack back at the attacker.</summary>
public sealed class DamageReboundBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
