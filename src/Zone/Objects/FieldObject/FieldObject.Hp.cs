namespace ZoneServerLib;

public partial class FieldObject
{
    public long GetHp() => GetNatureValue(NatureType.PRO_HP);

    public long GetMaxHp() => GetNatureValue(NatureType.PRO_MAX_HP);

    /// <summary>Not a number when the maximum is 0.</summary>
    public double GetHpRate() => throw new NotImplementedException();

    public bool FullHp() => throw new NotImplementedException();

    /// <param name="rate">In ten-thousandths of the maximum.</param>
    public bool HpLessThanRate(int rate) => throw new NotImplementedException();

    public bool HpGreaterThanRate(int rate) => throw new NotImplementedException();

    public bool HpEqualOrGreaterThanRate(int rate) => throw new NotImplementedException();

    public virtual void FullUpHp() => throw new NotImplementedException();

    /// <summary>The one way to lose or gain hit points in a fight.</summary>
    /// <param name="change">Below 0 for damage.</param>
    /// <param name="caster">None when nobody is to blame: the loss is then in no statistics.</param>
    public void UpdateHp(DamageType damageType, long change, FieldObject? caster) => throw new NotImplementedException();

    /// <summary>Heals and shows the number.</summary>
    public void AddHp(FieldObject? caster, long amount) => throw new NotImplementedException();

    public void BroadCastHp() => throw new NotImplementedException();
}
