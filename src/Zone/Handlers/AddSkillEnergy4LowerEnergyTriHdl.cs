namespace ZoneServerLib;

/// <summary>For the hero on the map with the least energy, of whatever side, even a dead one.</summary>
public sealed class AddSkillEnergy4LowerEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : SkillEnergyTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner?.CurrentMap is not { } map) return;
        SkillManager? lowest = null;
        foreach (var hero in map.HeroList.Values)
            if (hero.SkillManager is { } skills && (lowest == null || skills.GetEnergy(skillType) < lowest.GetEnergy(skillType)))
                lowest = skills;
        lowest?.AddEnergy(skillType, energy, true, true);
    }
}
