namespace HomeServer;

/// <summary>The player takes another hero's form, and everybody in town sees it, in stone as well.</summary>
sealed class MainHeroChange(Keepers keepers, Towns towns, Travel travel, Arena arena, Roster roster, HomeClock clock)
    : Deed<MSG_CG_MAIN_HERO_CHANGE, MSG_ZGC_MAIN_HERO_CHANGE>(keepers.Database)
{
    protected override MSG_ZGC_MAIN_HERO_CHANGE Echo(MSG_CG_MAIN_HERO_CHANGE ask) => new() { HeroId = ask.HeroId };

    protected override ErrorCode Do(Player player, MSG_CG_MAIN_HERO_CHANGE ask, MSG_ZGC_MAIN_HERO_CHANGE reply)
    {
        if (keepers.Heroes.Find(player.Uid, ask.HeroId) == null) return ErrorCode.HeroNotExist;
        keepers.Characters.SaveProgress(player.Character with { HeroId = ask.HeroId });
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_MAIN_HERO_CHANGE ask)
    {
        player.Character = player.Character with { HeroId = ask.HeroId };
        player.Town.Renew(player, towns.NextId());
        // The figure that was to tell when it has risen is gone.
        travel.Land(player);
        if (keepers.Ladder.Leaders(keepers.Ladder.CampOf(player.Uid)).Contains(player.Uid) && player.Signs.Add(clock.Now)) arena.Tell(roster);
    }
}
