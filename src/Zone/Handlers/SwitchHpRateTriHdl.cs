/*
 * Evens out nothing but swaps the shares, not the points: each side gets the difference of the two
 * shares, times its own maximum.
 */
namespace ZoneServerLib;

/// <summary>The owner and one of its player's heroes swap their shares of hit points.</summary>
public sealed class SwitchHpRateTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int heroId = ReadInt(param, "in SwitchHpRate tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner is not { } owner || PlayerOf(owner)?.HeroMng.GetHero(heroId) is not { } hero || !FirstThisFps())
            return;
        // Both shares must be taken before either side changes. An owner at 250 of 1000 and a hero
        // at 375 of 500 get +500 and -250, and end at 750 and 125.
        var heroRate = (float)hero.GetHp() / hero.GetMaxHp();
        var ownerRate = (float)owner.GetHp() / owner.GetMaxHp();
        var change = (long)((heroRate - ownerRate) * owner.GetMaxHp());
        owner.AddNatureBaseValue(NatureType.PRO_HP, change);
        hero.AddNatureBaseValue(NatureType.PRO_HP, (long)((ownerRate - heroRate) * hero.GetMaxHp()));
        SettleHp(owner);
        SettleHp(hero);
        owner.CurrentMap?.RecordBattleDataHurt(hero, owner, BattleDataType.Cure, change);
    }

    /// <summary>
    /// An owner that is a player counts even when dead; the player behind another owner must be
    /// alive.
    /// </summary>
    static PlayerChar? PlayerOf(FieldObject owner) =>
        owner as PlayerChar ?? (owner.GetOwner() is PlayerChar { IsDead: false } player ? player : null);
}
