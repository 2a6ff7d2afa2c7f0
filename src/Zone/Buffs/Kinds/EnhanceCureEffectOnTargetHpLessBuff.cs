namespace ZoneServerLib;

/// <summary>The caster heals better while the owner is low.</summary>
public sealed class EnhanceCureEffectOnTargetHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : LowHpBuff(by, on, level, row, NatureType.PRO_CURE_ENHANCE)
{
    protected override FieldObject Bearer => caster;
}
