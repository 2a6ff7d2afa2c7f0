namespace ZoneServerLib;

public partial class SkillManager
{
    public void AddNormalSkillEnergy(int value, bool needSync) => throw new NotImplementedException();

    public void AddEnergy(int skillId, int value, bool needSync) => throw new NotImplementedException();

    public void AddEnergy(SkillType skillType, int value, bool needSync, bool fromOtherSkill) => throw new NotImplementedException();

    /// <returns>The largest integer when there is no such skill.</returns>
    public int GetEnergy(SkillType skillType) => throw new NotImplementedException();

    public void AddBodyEnergy() => throw new NotImplementedException();

    public void AddBodyEnergyPerTime() => throw new NotImplementedException();

    public void AddBodyEnergy(int value, bool fromOtherSkill) => throw new NotImplementedException();

    public void AddHitBodyEnergy(long damage, int targetCount) => throw new NotImplementedException();

    public void AddOnHitBodyEnergy(long damage) => throw new NotImplementedException();

    public void AddCureBodyEnergy(long cure) => throw new NotImplementedException();

    public void AddReviveEnergy() => throw new NotImplementedException();

    public void ReduceEnergyLimit(SkillType skillType, int value) => throw new NotImplementedException();

    public void SetEnergyLimit(SkillType skillType, int energyLimit) => throw new NotImplementedException();

    public void SetEnergyEnough(SkillType skillType) => throw new NotImplementedException();

    public MSG_ZGC_SKILL_ENERGY_LIST GetSkillEnergyMsg() => throw new NotImplementedException();

    public MSG_ZGC_SKILL_ENERGY_LIST GetSkillEnergyForOwner() => throw new NotImplementedException();
}
