/*
 * Turns a ring's spec id and year into one change to the fighter: the year gives the growth, the
 * growth gives the amount, and the type leads to a trigger or to SpecEffect.
 */
namespace ZoneServerLib;

/// <summary>Applies what soul rings bring, once and for the whole battle.</summary>
public static class SoulRingSpecUtil
{
    public static void DoEffect(List<BattleSoulRingInfo> specIdList, FieldObject obj)
    {
        foreach (var info in specIdList)
            DoEffect(info, obj);
    }

    public static void DoEffect(BattleSoulRingInfo info, FieldObject? owner)
    {
        // A ring whose spec is unknown is skipped silently.
        if (owner == null || SoulRingbrary.GetSoulRingSpecModel(info.SpecId) is not { } spec) return;
        var growth = (int)ZoneHost.Inst.GetNatureGrowthFactor(info.Year);
        // With growth 3, key 2.5 and value 10 this is 17.5, cut to 17.
        DoSpecialEffect(owner, spec.Type, growth, spec.Param1, (int)(growth * spec.Param2.Key + spec.Param2.Value));
    }

    /// <param name="growth">The level of a buff or trigger.</param>
    public static void DoSpecialEffect(FieldObject owner, SoulRingSpecType type, int growth, int param1, int value)
    {
        if (type == SoulRingSpecType.AddTrigger) owner.AddTrigger(new TriggerCreatedBySoulRing(owner, param1, growth));
        else
            SpecEffect.Apply(owner, type, param1, value, growth);
    }
}
