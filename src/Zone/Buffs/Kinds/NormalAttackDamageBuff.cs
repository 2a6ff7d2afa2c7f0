namespace ZoneServerLib;

/// <summary>Only normal attacks hurt.</summary>
public sealed class NormalAttackDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
