namespace ZoneServerLib;

/// <summary>For the hero who gave the player this trigger; it may lack a skill of the type drawn.</summary>
public sealed class HeroAddRandomSkillEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int energy = ReadScaledInt(trigger, type, param, "in hero add random skill energy tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Hero is not { } hero || !FirstThisFps()) return;
        var skillType = (SkillType)RAND.Range((int)SkillType.Normal_Skill_1, (int)SkillType.Normal_Skill_4);
        hero.SkillManager?.AddEnergy(skillType, energy, true, true);
    }
}
