/*
 * Reads the hit points and their maximum from the attributes, compares them with each other or
 * with a rate, and broadcasts them together with the shield.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    public long GetHp() => GetNatureValue(NatureType.PRO_HP);

    public long GetMaxHp() => GetNatureValue(NatureType.PRO_MAX_HP);

    /// <summary>Not a number when the maximum is 0.</summary>
    public double GetHpRate() => (double)GetHp() / GetMaxHp();

    /// <summary>
    /// Also true when both are 0, as after the attributes were cleared.
    /// </summary>
    public bool FullHp() => GetHp() >= GetMaxHp();

    /// <param name="rate">In ten-thousandths of the maximum.</param>
    public bool HpLessThanRate(int rate) => GetHp() < Ratio.Threshold(GetMaxHp(), rate);

    public bool HpGreaterThanRate(int rate) => GetHp() > Ratio.Threshold(GetMaxHp(), rate);

    /// <summary>
    /// Exactly at the threshold this is true and HpLessThanRate false, so the two are opposites.
    /// </summary>
    public bool HpEqualOrGreaterThanRate(int rate) => GetHp() >= Ratio.Threshold(GetMaxHp(), rate);

    public virtual void FullUpHp() => SetNatureBaseValue(NatureType.PRO_HP, GetMaxHp());

    public void BroadCastHp() => BroadCast(new MSG_ZGC_CHARACTER_HP
    {
        InstanceId = instanceId,
        MaxHp = GetMaxHp(),
        Hp = GetHp(),
        ShieldMaxHp = GetNatureValue(NatureType.PRO_SHIELD_MAX_HP),
        ShieldHp = GetNatureValue(NatureType.PRO_SHIELD_HP),
    });
}
