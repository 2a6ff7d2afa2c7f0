/*
 * Turns hits, damage taken, healing and single ticks into energy for the owner's body skills.
 * Scaled gains go through AddBodyEnergy with a value, which refuses them while the real body is
 * on; single points skip that test.
 */
namespace ZoneServerLib;

// What feeds the skill that turns the real body on.
public partial class SkillManager
{
    public void AddBodyEnergy()
    {
        if (!owner.InBuffState(BuffType.Silent)) AddOneToBody();
    }

    public void AddBodyEnergyPerTime()
    {
        if (!owner.InBuffState(BuffType.RefuseRealBodyEnemy)) AddOneToBody();
    }

    void AddOneToBody()
    {
        foreach (var skill in OfType(SkillType.Body))
            skill.AddEnergy(1, true, false);
    }

    public void AddBodyEnergy(int value, bool fromOtherSkill)
    {
        if (owner.InRealBody || owner.InBuffState(BuffType.RefuseRealBodyEnemy)) return;
        foreach (var skill in OfType(SkillType.Body))
            ChangeEnergy(skill, value, true, fromOtherSkill);
    }

    /// <summary>For damage dealt; without an attack value it fills the skill.</summary>
    public void AddHitBodyEnergy(long damage, int targetCount)
    {
        // The target count is tested first because it divides: 500 damage, ratio 10, attack 100
        // and 2 targets give 25.
        if (targetCount >= 1 && TeamLibrary.EnergyHitRatio > 0)
            AddBodyEnergy(
                (int)(damage * TeamLibrary.EnergyHitRatio / owner.GetNatureValue(NatureType.PRO_ATK) / targetCount), false);
    }

    /// <summary>For damage taken.</summary>
    public void AddOnHitBodyEnergy(long damage) => AddShareOfMaxHp(damage, TeamLibrary.EnergyOnHitRatio);

    /// <summary>For healing received.</summary>
    public void AddCureBodyEnergy(long cure) => AddShareOfMaxHp(cure, TeamLibrary.EnergyCureRatio);

    void AddShareOfMaxHp(long amount, float ratio)
    {
        var maxHp = owner.GetMaxHp();
        // The cast drops fractions, so with ratio 100 and 1000 maximum hit points, 50 gives 5 but
        // 9 gives 0.
        if (ratio > 0 && maxHp > 0) AddBodyEnergy((int)(amount * ratio / maxHp), false);
    }

    /// <summary>
    /// Feeds the dungeon's revive energy, not a skill, and only for players and heroes.
    /// </summary>
    public void AddReviveEnergy()
    {
        if (owner.IsPlayer || owner.IsHero) owner.CurDungeon?.AddReviveEnergy();
    }
}
