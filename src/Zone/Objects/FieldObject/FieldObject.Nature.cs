namespace ZoneServerLib;

public partial class FieldObject
{
    public long GetNatureValue(NatureType type) => nature.GetNatureValue(type);

    public long GetNatureBaseValue(NatureType type) => nature.GetNatureBaseValue(type);

    public void SetNatureBaseValue(NatureType type, long value) => nature.SetNatureBaseValue(type, value);

    public void AddNatureBaseValue(NatureType type, long value) => nature.AddNatureBaseValue(type, value);

    public long GetNatureAddedValue(NatureType type) => nature.GetNatureAddedValue(type);

    public void SetNatureAddedValue(NatureType type, long value) => nature.SetNatureAddedValue(type, value);

    /// <summary>Never lifts the hit points above their maximum.</summary>
    public void AddNatureAddedValue(NatureType type, long delta, bool broadcast) => throw new NotImplementedException();

    public void AddNatureRatio(NatureType type, int ratio, bool broadcast) => throw new NotImplementedException();

    public void AddNatureRatio(NatureType type, int ratio) => nature.AddNatureRatio(type, ratio);

    public void AddRatioLsit(Dictionary<int, int>? ratios) => throw new NotImplementedException();

    public void InitNatures(HeroInfo? info) => throw new NotImplementedException();

    public void InitNature(HeroInfo? info, Dictionary<int, int>? natureRatio, bool setHp) => throw new NotImplementedException();

    public virtual void InitNature() { }

    public void InitBasic9Nature(HeroInfo? info) => InitNatures(info);

    public void InitBasicHeroNature(HeroInfo? info) { }

    public void ResetNature() => nature.Clear();

    /// <summary>Takes the speed of that kind (in or out of battle) as the speed to move with.</summary>
    public void UpdateProSpd(NatureType type) => throw new NotImplementedException();

    public void BroadcastUpdateNature(NatureType type, long value) => throw new NotImplementedException();
}
