/*
 * Numbers skill slots in blocks of a hundred: 1 to 3 are normal attacks, 101 to 104 normal skills
 * and 401 to 404 body attacks. Range checks depend on these blocks staying apart.
 */
namespace CommonUtility;

public enum SkillType
{
    Normal_Attack_1 = 1,
    Normal_Attack_2 = 2,
    Normal_Attack_3 = 3,
    Normal_Skill_1 = 101,
    Normal_Skill_2 = 102,
    Normal_Skill_3 = 103,
    Normal_Skill_4 = 104,
    Common_Normal_Skill = 199,
    Common_Passive_Skill = 299,
    Body = 301,
    Body_Attack_1 = 401,
    Body_Attack_2 = 402,
    Body_Attack_3 = 403,
    Body_Attack_4 = 404,
    Captain = 501,
    UnContralableSkill = 601,
}
