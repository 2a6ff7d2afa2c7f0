/*
 * Tracks how charged a skill is and whether it is frozen; Check needs both to allow a cast.
 * Changes to the energy are sent through SyncSkillEnergy, and reaching the limit also calls
 * CheckNeedNotifyOnwer.
 */
namespace ZoneServerLib;

public partial class Skill
{
    int energyLimit;
    /// <summary>
    /// A count rather than a flag, so that overlapping freezes each have to be lifted. Energy still
    /// builds up meanwhile.
    /// </summary>
    int frozenCount;

    public int Energy { get; private set; }
    public bool InFrozen => frozenCount > 0;

    /// <summary>
    /// With a limit of 100 and energy at 90, adding 20 stores 100 but reports 20.
    /// </summary>
    public void AddEnergy(int value, bool needSync, bool fromOtherSkill)
    {
        if (value <= 0) return;
        // A hit by somebody without attack gives the largest integer.
        Energy = (int)Math.Min(energyLimit, (long)Energy + value);
        if (Energy == energyLimit) CheckNeedNotifyOnwer();
        if (needSync) SyncSkillEnergy(value, fromOtherSkill);
    }

    public void ReduceEnergy(int value, bool needSync, bool fromOtherSkill)
    {
        if (value < 0 || Energy == 0) return;
        Energy = Math.Max(Energy - value, 0);
        if (needSync) SyncSkillEnergy(-value, fromOtherSkill);
    }

    /// <summary>Tells only the player who casts the skill by hand.</summary>
    public void ResetEnergy()
    {
        Energy = 0;
        if (Owner.IsHero && SkillModel.CastedByOwner) SyncSkillEnergy(0, false);
    }

    public void SetEnergyEnough()
    {
        // Taken before the energy is overwritten, since the sync reports the amount that was
        // lacking.
        var missing = energyLimit - Energy;
        Energy = energyLimit;
        SyncSkillEnergy(missing, true);
        CheckNeedNotifyOnwer();
    }

    public int GetEnergyLimit() => energyLimit;

    public void SetEnergyLimit(int value)
    {
        energyLimit = Math.Max(value, 0);
        // Lowering the limit cuts the energy and can make the skill ready at once.
        if (Energy >= energyLimit)
        {
            Energy = energyLimit;
            CheckNeedNotifyOnwer();
        }
        SyncSkillEnergy(0, false);
    }

    /// <summary>
    /// A limit of 0 is met even by empty energy.
    /// </summary>
    public bool IsEnergyEnough() => Energy >= energyLimit;

    /// <summary>Enough energy and not frozen.</summary>
    public bool Check() => IsEnergyEnough() && !InFrozen;

    /// <param name="count">May be negative.</param>
    public void UpdateFrozenCount(int count) => frozenCount += count;
}
