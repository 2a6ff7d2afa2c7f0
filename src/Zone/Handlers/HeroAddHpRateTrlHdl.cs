/*
 * Restores a share of maximum hit points, once a frame.
 */
namespace ZoneServerLib;

/// <summary>Heals the hero who gave the player this trigger.</summary>
public sealed class HeroAddHpRateTrlHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int rate = ReadScaledInt(trigger, type, param, "in hero add hp rate tri hdl: invalid param {0}");

    public override void Handle()
    {
        // The hero's maximum sets the amount, while the owner is passed along with it.
        if (Hero is { } hero && FirstThisFps()) hero.AddHp(Owner, Ratio.Share(hero.GetMaxHp(), rate));
    }
}
