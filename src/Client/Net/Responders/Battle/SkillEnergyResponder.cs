/*
 * Takes over skill energy from the server. Starting values, single or as a list, run through
 * OnInitHeroSkill, which fills the player's own SkillManager and tells the interface about any
 * hero.
 */
using CustomEventSystem;
using Engine;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class SkillEnergyResponder
{
    public static void OnSkillEnergyList(MSG_ZGC_SKILL_ENERGY_LIST msg)
    {
        foreach (var skill in msg.List) OnInitHeroSkill(skill.HeroId, skill.SkillId, skill.Energy, skill.EnergyLimit);
        // Only after the loop, when each skill of the list has had its own event.
        EventManager.Dispatch(EventConst.UI_SKILL_INIT);
    }

    public static void OnSetEnergyAndEnergyLimit(MSG_ZGC_SKILL_ENERGY msg)
    {
        // Without a current actor the interface isn't told either, whereas the list above still
        // tells it.
        if (PLAYER.CurrentActor != null) OnInitHeroSkill(msg.HeroId, msg.SkillId, msg.Energy, msg.EnergyLimit);
    }

    public static void OnAddNormalSkillEnergy(MSG_ZGC_ADD_NORMAL_SKILL_ENERGY msg)
    {
        var isPlayer = msg.InstanceId == PLAYER.CurrentActorInfo?.id;
        foreach (var skill in msg.EnergyInfo)
        {
            if (isPlayer) PLAYER.CurrentActor.OrNull()?.SkillManager?.SetSkillEnergy(skill.SkillId, skill.Energy);
            // The fields are joined in a fixed order: "7|301|50" means actor 7, skill 301, energy
            // 50.
            EventManager.Dispatch(EventConst.UI_BATTLE_HERO_ADD_SKILL_EMERGY, $"{msg.InstanceId}|{skill.SkillId}|{skill.Energy}");
        }
    }

    public static void OnSkillEnergyChange(MSG_ZGC_SKILL_ENERGY_CHANGE msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor != null) actor.DamageEffect.AddEnergyEffect(actor, msg.AddEnergy, DamageEffectType.UPDATEENERGY);
    }

    /// <summary>
    /// Goes by the hero's id and baseId, not by the instance id as the energy updates do.
    /// </summary>
    public static void OnInitHeroSkill(int heroId, int skillId, int energy, int energyLimit)
    {
        // The player's own skills look there before they are cast.
        if (heroId == PLAYER.CurrentActorInfo?.baseId) PLAYER.CurrentActor.OrNull()?.SkillManager?.InitEnergy(skillId, energy, energyLimit);
        EventManager.Dispatch(EventConst.UI_BATTLE_HERO_INIT_SKILL, $"{heroId}|{skillId}|{energy}|{energyLimit}");
    }
}
