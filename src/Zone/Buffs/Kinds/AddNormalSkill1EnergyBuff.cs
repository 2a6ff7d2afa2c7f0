/*
 * Adds c energy to Normal_Skill_1 through OnceBuff's Act, provided the owner lives and has an
 * active skill.
 */
namespace ZoneServerLib;

public sealed class AddNormalSkill1EnergyBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : OnceBuff(by, on, level, row)
{
    protected override void Act()
    {
        if (owner is { IsDead: false, SkillManager: { HasActiveSkill: true } skills })
            skills.AddEnergy(SkillType.Normal_Skill_1, (int)c, true, true);
    }
}
