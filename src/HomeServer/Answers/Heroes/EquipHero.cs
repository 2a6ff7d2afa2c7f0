/*
 * Puts a hero into the line-up or takes him out of it, where place 0 means that he isn't in it.
 */
namespace HomeServer;

sealed class EquipHero(Keepers keepers) : Deed<MSG_CG_EQUIP_HERO, MSG_ZGC_EQUIP_HERO_RESULT>(keepers.Database)
{
    protected override MSG_ZGC_EQUIP_HERO_RESULT Echo(MSG_CG_EQUIP_HERO ask) => new() { HeroId = ask.HeroId, Equip = ask.Equip };

    protected override ErrorCode Do(Player player, MSG_CG_EQUIP_HERO ask, MSG_ZGC_EQUIP_HERO_RESULT reply)
    {
        var all = keepers.Heroes.Of(player.Uid);
        if (all.Find(hero => hero.Id == ask.HeroId) is not { } chosen) return ErrorCode.HeroNotExist;
        // The line-up may not become empty: if nobody else has a place, the hero can't be taken
        // out.
        if (!ask.Equip && all.TrueForAll(hero => hero.Place == 0 || hero == chosen)) return ErrorCode.NotAllowed;
        var place = 0;
        if (ask.Equip)
        {
            // Who already stands somewhere keeps his place, so asking twice moves nobody.
            place = chosen.Place > 0 ? chosen.Place : keepers.LineUps.PlaceFor(player.Uid, chosen.Id);
            if (place == 0) return ErrorCode.MaxCount;
        }
        keepers.Heroes.Save(player.Uid, chosen with { Place = place });
        return ErrorCode.Success;
    }
}
