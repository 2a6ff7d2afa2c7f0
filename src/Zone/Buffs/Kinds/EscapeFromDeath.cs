namespace ZoneServerLib;

/// <summary>A deadly hit is cancelled with its chance, once.</summary>
public sealed class EscapeFromDeath(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row);
