using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillEnergyResponder
{
    [Unbuilt] public static void OnSkillEnergyList(MSG_ZGC_SKILL_ENERGY_LIST msg) { }

    [Unbuilt] public static void OnSetEnergyAndEnergyLimit(MSG_ZGC_SKILL_ENERGY msg) { }

    [Unbuilt] public static void OnAddNormalSkillEnergy(MSG_ZGC_ADD_NORMAL_SKILL_ENERGY msg) { }

    [Unbuilt] public static void OnSkillEnergyChange(MSG_ZGC_SKILL_ENERGY_CHANGE msg) { }

    [Unbuilt] public static void OnInitHeroSkill(int heroId, int skillId, int energy, int energyLimit) { }
}
