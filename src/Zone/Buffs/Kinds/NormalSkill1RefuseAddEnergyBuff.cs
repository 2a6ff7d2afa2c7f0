namespace ZoneServerLib;

/// <summary>The first normal skill gains no energy.</summary>
public sealed class NormalSkill1RefuseAddEnergyBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row);
