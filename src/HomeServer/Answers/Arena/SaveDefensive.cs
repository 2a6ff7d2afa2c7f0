/*
 * Replaces the player's whole arena defence in one change: the heroes named get the places at the
 * same index, the others get 0.
 */
namespace HomeServer;

sealed class SaveDefensive(Keepers keepers) : Deed<MSG_CG_SAVE_DEFEMSIVE, MSG_ZGC_SAVE_DEFEMSIVE>(keepers.Database)
{
    protected override MSG_ZGC_SAVE_DEFEMSIVE Echo(MSG_CG_SAVE_DEFEMSIVE ask) => new() { DefensiveHeros = { ask.HeroIds }, HeroPoses = { ask.HeroPoses } };

    protected override ErrorCode Do(Player player, MSG_CG_SAVE_DEFEMSIVE ask, MSG_ZGC_SAVE_DEFEMSIVE reply)
    {
        var all = keepers.Heroes.Of(player.Uid);
        // The lists must pair up without repeats: heroes 5, 5 on places 1, 2 have one distinct id
        // out of two and are refused.
        if (ask.HeroIds.Count != ask.HeroPoses.Count || ask.HeroIds.Distinct().Count() < ask.HeroIds.Count || ask.HeroPoses.Distinct().Count() < ask.HeroPoses.Count)
            return ErrorCode.NotAllowed;
        if (ask.HeroPoses.Any(place => place < 1 || place > keepers.LineUps.Places)) return ErrorCode.NotAllowed;
        if (ask.HeroIds.Any(id => all.TrueForAll(hero => hero.Id != id))) return ErrorCode.HeroNotExist;
        foreach (var hero in all)
        {
            // A hero who isn't named has index -1 and gets 0, so an empty request clears the
            // defence.
            var index = ask.HeroIds.IndexOf(hero.Id);
            keepers.Heroes.Save(player.Uid, hero with { Defence = index < 0 ? 0 : ask.HeroPoses[index] });
        }
        return ErrorCode.Success;
    }
}
