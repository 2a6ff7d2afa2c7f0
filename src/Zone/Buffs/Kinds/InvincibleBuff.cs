namespace ZoneServerLib;

/// <summary>Every hit is cancelled, every debuff refused.</summary>
public sealed class InvincibleBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
