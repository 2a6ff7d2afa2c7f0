/*
 * Applies several changes of the line-up as one. They are worked out in a dictionary and checked
 * together, and heroes are saved only after that, so a refused ask moves nobody.
 */
namespace HomeServer;

sealed class UpdateHeroPos(Keepers keepers) : Deed<MSG_CG_UPDATE_HERO_POS, MSG_ZGC_UPDATE_HERO_POS_RESULT>(keepers.Database)
{
    protected override MSG_ZGC_UPDATE_HERO_POS_RESULT Echo(MSG_CG_UPDATE_HERO_POS ask) => new();

    protected override ErrorCode Do(Player player, MSG_CG_UPDATE_HERO_POS ask, MSG_ZGC_UPDATE_HERO_POS_RESULT reply)
    {
        var places = keepers.Heroes.Of(player.Uid).ToDictionary(hero => hero.Id);
        foreach (var change in ask.HeroPos)
        {
            if (!places.TryGetValue(change.HeroId, out var hero)) return ErrorCode.HeroNotExist;
            if (!change.Delete && (change.PosId < 1 || change.PosId > keepers.LineUps.Places)) return ErrorCode.NotAllowed;
            // If a hero is named twice, the last entry counts.
            places[hero.Id] = hero with { Place = change.Delete ? 0 : change.PosId };
        }
        var lineUp = places.Values.Where(hero => hero.Place > 0).ToList();
        // Clashes are looked for only at the end, so two heroes can swap places 1 and 2 in one
        // ask. At least one hero must remain.
        if (lineUp.Count == 0 || lineUp.DistinctBy(hero => hero.Place).Count() < lineUp.Count) return ErrorCode.NotAllowed;
        foreach (var hero in places.Values) keepers.Heroes.Save(player.Uid, hero);
        reply.HeroPos.Add(lineUp.Select(hero => new MSG_ZGC_HERO_POS { HeroId = hero.Id, PosId = hero.Place }));
        return ErrorCode.Success;
    }
}
