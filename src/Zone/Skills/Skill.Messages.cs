namespace ZoneServerLib;

public partial class Skill
{
    /// <param name="addValue">The amount asked for, even when the limit cut it.</param>
    public void SyncSkillEnergy(int addValue, bool fromOtherSkill)
    {
        if (Owner.GetOwner() is not PlayerChar player) return;
        if (fromOtherSkill && IsBodySkill()) BroadCastSkillEnergyChange(addValue);
        player.Write(GenerateEnergyMsg(0, false));
    }

    public void BroadCastSkillEnergyChange(int value) =>
        Owner.CurDungeon?.BroadCast(new MSG_ZGC_SKILL_ENERGY_CHANGE { InstanceId = Owner.InstanceId, AddEnergy = value });

    // The arguments are part of the call, not of the record.
    public MSG_ZGC_SKILL_ENERGY GenerateEnergyMsg(int addValue, bool fromOtherSkill) => new()
    {
        SkillId = Id,
        Energy = Energy,
        EnergyLimit = energyLimit,
        HeroId = Owner.GetHeroId(),
    };

    /// <summary>Tells the player that a hero's skill can be cast by hand now.</summary>
    public void CheckNeedNotifyOnwer()
    {
        if (!SkillModel.CastedByOwner || !IsEnergyEnough() || Owner is not Hero hero
            || hero.SkillEngine is { } engine && engine.InReadyList(Id))
            return;
        if (hero.CurDungeon is { } dungeon && dungeon.IsRealSpeedUp()) hero.SkillEngine?.AddSkill(Id, null);
        hero.Owner.Write(new MSG_ZGC_HERO_SKILL_READY { HeroId = hero.HeroId, SkillId = Id, InstanceId = hero.InstanceId });
    }

    public void CheckNotifyRobotEnergy() { }
}
