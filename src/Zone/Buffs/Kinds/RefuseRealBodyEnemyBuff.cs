namespace ZoneServerLib;

/// <summary>The body skill gains no energy.</summary>
public sealed class RefuseRealBodyEnemyBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
