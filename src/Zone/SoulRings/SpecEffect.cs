namespace ZoneServerLib;

/// <summary>What the specials of rings, bones and hero steps have in common: all but their triggers.</summary>
static class SpecEffect
{
    /// <param name="param1">An attribute, a type of skills or a buff.</param>
    public static void Apply(FieldObject owner, SoulRingSpecType type, int param1, int amount, int buffLevel)
    {
        switch (type)
        {
            case SoulRingSpecType.AddNatureRatio:
                owner.AddNatureRatio((NatureType)param1, amount);
                KeepFullHp(owner, (NatureType)param1);
                break;
            case SoulRingSpecType.AddNatureValue:
                owner.AddNatureBaseValue((NatureType)param1, amount);
                KeepFullHp(owner, (NatureType)param1);
                break;
            case SoulRingSpecType.SkillEnergyLimit:
                owner.SkillManager?.ReduceEnergyLimit((SkillType)param1, amount);
                break;
            case SoulRingSpecType.EnoughSkillEnergy:
                owner.SkillManager?.SetEnergyEnough((SkillType)param1);
                break;
            case SoulRingSpecType.AddBuff:
                owner.AddBuff(owner, param1, buffLevel, 1);
                break;
        }
    }

    // Nobody enters a battle wounded because of a better ring.
    static void KeepFullHp(FieldObject owner, NatureType raised)
    {
        if (raised == NatureType.PRO_MAX_HP) owner.SetNatureBaseValue(NatureType.PRO_HP, owner.GetMaxHp());
    }
}
