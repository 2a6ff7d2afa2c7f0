/*
 * Gives access to the object's attribute store, nature, which keeps base values, added values and
 * ratios. Plain calls go straight through, while others cap the hit points, skip a change of 0 or
 * broadcast the change. InitNatures refills the store from a hero record, and InitNature can fill
 * up the hit points afterwards.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    public long GetNatureValue(NatureType type) => nature.GetNatureValue(type);

    public long GetNatureBaseValue(NatureType type) => nature.GetNatureBaseValue(type);

    public void SetNatureBaseValue(NatureType type, long value) => nature.SetNatureBaseValue(type, value);

    public void AddNatureBaseValue(NatureType type, long value) => nature.AddNatureBaseValue(type, value);

    public long GetNatureAddedValue(NatureType type) => nature.GetNatureAddedValue(type);

    public void SetNatureAddedValue(NatureType type, long value) => nature.SetNatureAddedValue(type, value);

    /// <summary>Never lifts the hit points above their maximum, and brings them down to it.</summary>
    public void AddNatureAddedValue(NatureType type, long delta, bool broadcast)
    {
        if (delta == 0) return;
        // At 90 of 100 hit points a gain of 30 becomes 10. At 120 of 100 even a loss of 5 becomes
        // -20. At full a gain becomes 0, which is still broadcast, since the check for 0 came
        // earlier.
        if (type == NatureType.PRO_HP) delta = Math.Min(delta, GetMaxHp() - GetHp());
        nature.AddNatureAddedValue(type, delta);
        if (broadcast) BroadcastUpdateNature(type, delta);
    }

    public void AddNatureRatio(NatureType type, int ratio, bool broadcast)
    {
        if (ratio == 0) return;
        nature.AddNatureRatio(type, ratio);
        // Sends the amount that the ratio makes of the base value, cut to a whole number, not the
        // ratio itself.
        if (broadcast) BroadcastUpdateNature(type, (int)(ratio * Ratio.Unit * nature.GetNatureBaseValue(type)));
    }

    public void AddNatureRatio(NatureType type, int ratio) => nature.AddNatureRatio(type, ratio);

    public void AddRatioLsit(Dictionary<int, int>? ratios)
    {
        if (ratios == null) return;
        foreach (var (type, ratio) in ratios)
            nature.AddNatureRatio((NatureType)type, ratio);
    }

    /// <summary>Drops all attributes and takes the record's final values as the new bases.</summary>
    public void InitNatures(HeroInfo? info)
    {
        if (info == null) return;
        // Comes after the null check, so a missing record leaves the attributes untouched.
        nature.Clear();
        foreach (var type in info.Nature.GetNatureList().Keys)
            nature.SetNatureBaseValue(type, info.Nature.GetNatureValue(type));
    }

    public void InitNature(HeroInfo? info, Dictionary<int, int>? natureRatio, bool setHp)
    {
        InitNatures(info);
        // Has to follow the refill, which may bring a new maximum. Without a record it fills up to
        // the present one.
        if (setHp) SetNatureBaseValue(NatureType.PRO_HP, GetMaxHp());
    }

    public virtual void InitNature() { }

    public void InitBasic9Nature(HeroInfo? info) => InitNatures(info);

    public void InitBasicHeroNature(HeroInfo? info) { }

    public void ResetNature() => nature.Clear();

    public Hero_Nature GetNature(HeroInfo heroInfo) => heroInfo.ToRecord();

    public Int64Type GetInt64Type(long value) => Int64Type.Split(value);

    /// <summary>Takes the speed of that kind (in or out of battle) as the speed to move with.</summary>
    public void UpdateProSpd(NatureType type)
    {
        // Other kinds are ignored. The value is copied, so a later change of the source needs
        // another call.
        if (type is NatureType.PRO_RUN_IN_BATTLE or NatureType.PRO_RUN_OUT_BATTLE)
            SetNatureBaseValue(NatureType.PRO_SPD, GetNatureValue(type));
    }

    /// <summary>
    /// The methods above pass the change as the value, not the new total.
    /// </summary>
    public void BroadcastUpdateNature(NatureType type, long value) => BroadCast(new MSG_ZGC_UPDATE_BASIC_NATURE
    {
        InstanceId = instanceId,
        NatureType = (int)type,
        NatureValue = value,
    });
}
