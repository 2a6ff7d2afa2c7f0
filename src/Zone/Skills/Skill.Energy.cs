namespace ZoneServerLib;

public partial class Skill
{
    int energyLimit;
    int frozenCount;

    public int Energy { get; private set; }
    public bool InFrozen => frozenCount > 0;

    public void AddEnergy(int value, bool needSync, bool fromOtherSkill) => throw new NotImplementedException();

    public void ReduceEnergy(int value, bool needSync, bool fromOtherSkill) => throw new NotImplementedException();

    public void ResetEnergy() => throw new NotImplementedException();

    public void SetEnergyEnough() => throw new NotImplementedException();

    public int GetEnergyLimit() => energyLimit;

    public void SetEnergyLimit(int value) => throw new NotImplementedException();

    public bool IsEnergyEnough() => Energy >= energyLimit;

    /// <summary>Enough energy and not frozen.</summary>
    public bool Check() => IsEnergyEnough() && !InFrozen;

    /// <param name="count">May be negative.</param>
    public void UpdateFrozenCount(int count) => frozenCount += count;

    public void SyncSkillEnergy(int addValue, bool fromOtherSkill) => throw new NotImplementedException();

    public void BroadCastSkillEnergyChange(int value) => throw new NotImplementedException();

    public MSG_ZGC_SKILL_ENERGY GenerateEnergyMsg(int addValue, bool fromOtherSkill) => throw new NotImplementedException();

    public void CheckNeedNotifyOnwer() => throw new NotImplementedException();

    public void CheckNotifyRobotEnergy() { }
}
