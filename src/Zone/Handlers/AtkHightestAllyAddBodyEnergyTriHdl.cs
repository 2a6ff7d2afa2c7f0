/*
 * Searches the owner's current map for its strongest ally at each call and adds a fixed energy for
 * the real body's skill.
 */
using System.Linq;

namespace ZoneServerLib;

/// <summary>For the allied hero with the highest attack, the owner aside.</summary>
public sealed class AtkHightestAllyAddBodyEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int energy = ReadInt(param, "init AttkHightestAllAddEnergyTriHdl failed, invalid handler param {0}");

    public override void Handle()
    {
        // The search comes before the guard, so a frame without a fitting ally stays unmarked.
        if (Owner is { } owner && Strongest(owner) is { } hero && FirstThisFps(hero))
            hero.SkillManager?.AddBodyEnergy(energy, true);
    }

    static Hero? Strongest(FieldObject owner)
    {
        Hero? strongest = null;
        // Starting at 0 with a strict comparison leaves out allies without attack, and keeps the
        // first one found among equals.
        var highest = 0L;
        foreach (var hero in owner.CurrentMap?.HeroList.Values ?? Enumerable.Empty<Hero>())
            if (hero.InstanceId != owner.InstanceId && hero.IsAlly(owner) && hero.GetNatureValue(NatureType.PRO_ATK) > highest)
            {
                strongest = hero;
                highest = hero.GetNatureValue(NatureType.PRO_ATK);
            }
        return strongest;
    }
}
