namespace ZoneServerLib;

/// <summary>A bonus for each pile of the owner's buffs of one type.</summary>
public sealed class AddNatureRatioByTypeBuffCountBuff : BaseBuff
{
    readonly int ratio;
    readonly BuffType buffType;
    readonly NatureType nature;
    int lastCount;

    public AddNatureRatioByTypeBuffCountBuff(FieldObject by, FieldObject on, int level, BuffModel row) : base(by, on, level, row)
    {
        ratio = (int)c;
        buffType = (BuffType)m;
        nature = (NatureType)n;
    }

    protected override void Start() => Count();

    // From the first interval on at every update: the time is not set back.
    protected override void Update(float dt)
    {
        elapsedTime += dt;
        if (elapsedTime >= deltaTime) Count();
    }

    // Balance rests on it: only a rise is added, but the end takes back the last count alone.
    void Count()
    {
        var count = 0;
        foreach (var buff in owner.BuffManager?.GetBuffList() ?? [])
            if (buff.BuffType == buffType) count += buff.PileNum;
        var added = ratio * (count - lastCount);
        lastCount = count;
        if (added >= 1) owner.AddNatureRatio(nature, added);
    }

    protected override void End()
    {
        if (lastCount >= 1) owner.AddNatureRatio(nature, -(ratio * lastCount));
    }
}
