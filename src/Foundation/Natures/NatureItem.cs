namespace CommonUtility;

/// <summary>One attribute of a fighter: (base + bonus on the base) + added.</summary>
public class NatureItem
{
    long value;
    long baseValue;
    long addedValue;
    int baseRatio;

    public long Value => value;
    public long BaseValue => baseValue;
    public long AddedValue => addedValue;

    /// <summary>Bonus on the base in ten-thousandths.</summary>
    public int Ratio => baseRatio;

    public void SetValue(long value, long addValue, int ratio)
    {
        (baseValue, addedValue, baseRatio) = (value, addValue, ratio);
        SetNewValue();
    }

    /// <summary>A ratio below 1 is ignored, and one above adds 1 more; the balance of battles rests on both.</summary>
    /// <remarks>In float, so a value above 2^24 is rounded.</remarks>
    public void SetNewValue()
    {
        float basis = baseValue;
        var bonus = baseRatio >= 1 ? basis * (baseRatio * 0.0001f) + 1 : 0;
        value = (long)(basis + bonus + addedValue);
    }

    public void SetBaseValue(long value) => SetValue(value, addedValue, baseRatio);

    public void SetAddedValue(long value) => SetValue(baseValue, value, baseRatio);

    public void AddBaseValue(long value) => SetBaseValue(baseValue + value);

    public void AddAddedValue(long value) => SetAddedValue(addedValue + value);

    public void AddRatio(int ratio) => SetValue(baseValue, addedValue, baseRatio + ratio);

    public NatureItem Clone() => (NatureItem)MemberwiseClone();

    public override string ToString() => $"baseValue {baseValue} baseRatio {baseRatio} addValue {addedValue}";
}
