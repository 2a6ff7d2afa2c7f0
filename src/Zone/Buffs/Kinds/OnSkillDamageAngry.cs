/*
 * Sums the skill damage its listener hears and turns the running total into a PRO_DAM bonus on the
 * owner; End withdraws both bonus and listener.
 */
namespace ZoneServerLib;

/// <summary>The more skill damage the owner has taken, the more it deals.</summary>
public sealed class OnSkillDamageAngry : BaseBuff
{
    long totalDamage;
    /// <summary>
    /// The bonus now in force, kept so that exactly this much can be taken back.
    /// </summary>
    long addedDam;

    public OnSkillDamageAngry(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.SkillDamage, OnSkillDamage);
    }

    void OnSkillDamage(object? param)
    {
        if (param is not SkillDamageTriMsg hit) return;
        totalDamage += hit.Damage;
        // SpecCalc gets the whole total, so its result replaces the old bonus: from 50 to 80, the
        // owner gets -50, then 80.
        var value = BuffParamCalculator.SpecCalc(Name, skillLevel, totalDamage);
        if (value == addedDam) return;
        owner.AddNatureAddedValue(NatureType.PRO_DAM, -addedDam, buffModel.Notify);
        owner.AddNatureAddedValue(NatureType.PRO_DAM, value, buffModel.Notify);
        addedDam = value;
    }

    protected override void End()
    {
        owner.AddNatureAddedValue(NatureType.PRO_DAM, -addedDam, false);
        RemoveListener(TriggerMessageType.SkillDamage, OnSkillDamage);
    }
}
