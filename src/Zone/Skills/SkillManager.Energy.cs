/*
 * Changes, limits and reports the energy of the owner's skills. Gains and losses come for all
 * normal skills at once, for one id or for one type, and a value below 1 is a loss. The Silent
 * buff stops these three in both directions, while the calls that set limits or fill a skill up do
 * not ask for it. The two list methods build messages for the caller to send.
 */
namespace ZoneServerLib;

public partial class SkillManager
{
    /// <summary>Feeds all normal skills at once; the player gets one record for all.</summary>
    public void AddNormalSkillEnergy(int value, bool needSync)
    {
        if (owner.InBuffState(BuffType.Silent)) return;
        var firstRefuses = owner.InBuffState(BuffType.NormalSkill1RefuseAddEnergy);
        MSG_ZGC_ADD_NORMAL_SKILL_ENERGY? msg = null;
        foreach (var skill in SkillList.Values)
        {
            if (!skill.SkillModel.IsNormalSkill()) continue;
            var before = skill.Energy;
            // The skills are told not to sync, because one message below reports them together.
            if (value < 1) skill.ReduceEnergy(-value, false, false);
            else if (!firstRefuses || skill.SkillModel.Type != SkillType.Normal_Skill_1)
                skill.AddEnergy(value, false, false);
            // Compares the energy before and after, so a skill whose energy did not move is left
            // out, and no message is made when none moved.
            if (needSync && skill.Energy != before)
                (msg ??= new()).EnergyInfo.Add(new MSG_ZGC_SKILL_ENERGY_INFO { Energy = skill.Energy, SkillId = skill.Id });
        }
        if (msg == null || owner.GetOwner() is not PlayerChar player) return;
        // This is the amount asked for; what each skill really holds now is in its own record.
        msg.AddEnergy = value;
        msg.InstanceId = owner.InstanceId;
        player.Write(msg);
    }

    public void AddEnergy(int skillId, int value, bool needSync)
    {
        if (!owner.InBuffState(BuffType.Silent) && GetSkill(skillId) is { } skill)
            ChangeEnergy(skill, value, needSync, false);
    }

    public void AddEnergy(SkillType skillType, int value, bool needSync, bool fromOtherSkill)
    {
        if (owner.InBuffState(BuffType.Silent)) return;
        foreach (var skill in OfType(skillType))
            ChangeEnergy(skill, value, needSync, fromOtherSkill);
    }

    /// <summary>
    /// Turns the sign into a direction: -3 becomes a reduction by 3, and 0 a reduction by 0.
    /// </summary>
    static void ChangeEnergy(Skill skill, int value, bool needSync, bool fromOtherSkill)
    {
        if (value < 1) skill.ReduceEnergy(-value, needSync, fromOtherSkill);
        else
            skill.AddEnergy(value, needSync, fromOtherSkill);
    }

    /// <returns>The largest integer when there is no such skill.</returns>
    public int GetEnergy(SkillType skillType)
    {
        // Returns at the first match, so later skills of the same type have no say.
        foreach (var skill in OfType(skillType))
            return skill.Energy;
        return int.MaxValue;
    }

    /// <remarks>What costs energy never becomes free: it would always be ready, and nobody hears again of what is ready already.</remarks>
    public void ReduceEnergyLimit(SkillType skillType, int value)
    {
        foreach (var skill in OfType(skillType))
        {
            var limit = skill.GetEnergyLimit();
            // A limit of 5 less 3 becomes 2; 5 less 9 stops at 1; a limit of 0 stays 0, as the
            // floor is the smaller of limit and 1.
            skill.SetEnergyLimit(Math.Max(limit - value, Math.Min(limit, 1)));
        }
    }

    public void SetEnergyLimit(SkillType skillType, int energyLimit)
    {
        foreach (var skill in OfType(skillType))
            skill.SetEnergyLimit(energyLimit);
    }

    public void SetEnergyEnough(SkillType skillType)
    {
        foreach (var skill in OfType(skillType))
            skill.SetEnergyEnough();
    }

    public MSG_ZGC_SKILL_ENERGY_LIST GetSkillEnergyMsg()
    {
        var msg = new MSG_ZGC_SKILL_ENERGY_LIST();
        foreach (var skill in SkillList.Values)
            if (!skill.SkillModel.IsPassive()) msg.List.Add(skill.GenerateEnergyMsg(0, false));
        return msg;
    }

    /// <summary>The hero's skills that its player can cast by hand right now.</summary>
    public MSG_ZGC_SKILL_ENERGY_LIST GetSkillEnergyForOwner()
    {
        var msg = new MSG_ZGC_SKILL_ENERGY_LIST();
        // Others get an empty list, not null.
        if (!owner.IsHero) return msg;
        foreach (var skill in SkillList.Values)
            if (skill.SkillModel.CastedByOwner && skill.IsEnergyEnough())
                msg.List.Add(skill.GenerateEnergyMsg(0, false));
        return msg;
    }
}
