namespace ZoneServerLib;

public partial class FieldObject
{
    /// <returns>The damage after all adjustments, the part that a shield took included; 0 when the hit was cancelled.</returns>
    public virtual long OnHit(FieldObject? caster, DamageType damageType, long damage, ref bool immune, float multipleParam) => throw new NotImplementedException();

    /// <summary>A hit outside a skill: by a buff or a trigger.</summary>
    /// <param name="param">Travels with the news when the hit kills.</param>
    public void DoSpecDamage(FieldObject? caster, DamageType damageType, long damage, object? param) => throw new NotImplementedException();

    public long DoExtraDamage(FieldObject caster) => throw new NotImplementedException();

    public void AddtionalDamageInBuffState(IFightingObject caster, List<BuffType> buffType, long damage) => throw new NotImplementedException();

    public void AddtionalDamageInmark(IFightingObject caster, int multiplier, int markId, long damage) => throw new NotImplementedException();

    public bool BeControlled() => throw new NotImplementedException();

    public bool InShield() => throw new NotImplementedException();

    public void UpdateShieldHp(long delta) => throw new NotImplementedException();

    public bool InBuffState(BuffType buffType) => buffManager?.InBuffState(buffType) ?? false;

    public int GetBuffTotal_M(BuffType buffType) => buffManager?.GetBuffTotal_M(buffType) ?? 0;
}
